import QtQuick

// What is done once the event at hand is through, unless its owner is gone by then:
//
//     Later { id: settling; onTriggered: root.settle() }
//     onDragEnded: settling.start()
//
// Qt.callLater() would call a function of what is gone, which ends the program where QML is compiled.
Timer { interval: 0 }
