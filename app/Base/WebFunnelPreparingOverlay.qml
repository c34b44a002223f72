import QtQuick
import DesignSystem

// Over the questionnaire while answers from the web are fetched.
Rectangle {
    id: root

    property bool shown: false

    color: "#73000000"
    opacity: shown ? 1 : 0
    visible: opacity > 0
    Behavior on opacity { EaseMotion { time: 250 } }

    MouseArea { anchors.fill: parent; hoverEnabled: true; onWheel: wheel => wheel.accepted = true }
    Column {
        anchors.centerIn: parent
        spacing: 16
        Spinner { anchors.horizontalCenter: parent.horizontalCenter; width: 40; height: 40; color: "white"; running: root.visible }
        AppText { text: qsTrId("Preparing your plan…"); style: "headline"; color: "white" }
    }
}
