import QtQuick
import Nomivo.Views

// Asks for a file of one kind: in the desktop's own dialog, or in a sheet where there is none. Either is made when it
// is first needed.
Item {
    id: root

    property string title
    property url folder // to begin with
    property string kind // "Pictures"
    property var patterns: [] // "*.png"
    property bool arePictures: false // which can be shown

    signal picked(url file)

    property QtObject dialog: null

    function open() {
        if (!dialog)
            dialog = Qt.createComponent(UserFiles.isDesktopAsking ? "DesktopFileDialog.qml" : "FileSheet.qml").createObject(root, { chooser: root })
        dialog.open()
    }
}
