import QtQuick
import DesignSystem

// The button that leaves a page.
AppButton {
    objectName: "continue"
    anchors.horizontalCenter: parent ? parent.horizontalCenter : undefined
    width: parent ? parent.width : implicitWidth
    text: qsTrId("onboarding.common.continue")
    // The second click of a double one may already meet the next page's button. Who takes double clicks gets no
    // click for it.
    onDoubleClicked: { }
}
