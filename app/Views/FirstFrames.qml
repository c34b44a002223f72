import QtQuick

// Says when a page has been seen. What nobody looks at first is made then:
//
//     FirstFrames { id: frames }
//     Loader { active: frames.areOver }
FrameAnimation {
    property bool areOver: false
    running: !areOver
    onTriggered: areOver = currentFrame > 1
}
