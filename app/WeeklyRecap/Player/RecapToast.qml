import QtQuick
import DesignSystem
import Nomivo.WeeklyRecap

// What the recap just did, for a moment. It takes the place of the page's number, so that it hides no text.
Item {
    id: root

    required property RecapStore store

    Connections {
        target: root.store
        function onTold(text) {
            if (!root.store.isShown) // home tells it
                return
            label.text = text
            ScreenReader.say(text)
            label.shown = true
            leaving.restart()
        }
    }
    Timer { id: leaving; interval: 1800; onTriggered: label.shown = false }

    Rectangle {
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 42 }
        width: Math.min(root.width - 40, label.implicitWidth + 32)
        height: label.height + 10
        radius: Math.min(height / 2, 22)
        color: "#d1000000"
        opacity: label.shown ? 1 : 0
        visible: opacity > 0
        Behavior on opacity { EaseMotion { time: 250 } }
        Text {
            id: label
            property bool shown: false
            anchors.centerIn: parent
            width: Math.min(root.width - 72, implicitWidth)
            textFormat: Text.PlainText
            font: Typography.face("semiBold", 14 + Theme.textGrowth)
            color: "white"
            wrapMode: Text.Wrap
            horizontalAlignment: Text.AlignHCenter
        }
    }
}
