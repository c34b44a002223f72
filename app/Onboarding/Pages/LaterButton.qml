import QtQuick
import DesignSystem

// The quiet way on, below a page's button.
PressScale {
    id: root

    objectName: "later"
    width: parent ? parent.width : implicitWidth
    implicitHeight: 44
    // As for ContinueButton
    onDoubleClicked: { }

    AppText {
        anchors.centerIn: parent
        text: root.text
        style: "headline"
    }
}
