import QtQuick
import DesignSystem
import TovuKoviUIKit

// Shows the widgets, one after another, and puts them on the desktop.
Column {
    id: root

    signal action()

    topPadding: 25
    bottomPadding: 25
    spacing: 8

    Item {
        id: stage
        // A kind in each of its shapes, then the next kind.
        readonly property var scenes: {
            const all = []
            for (let i = 0; i < WidgetKinds.kinds.length; ++i) {
                const kind = WidgetKinds.kinds[i]
                for (let j = 0; j < kind.families.length; ++j)
                    all.push({ kind: kind.name, family: kind.families[j] })
            }
            return all
        }
        property int current: 0

        function showNext() { current = (current + 1) % scenes.length }

        width: parent.width
        height: 184 + captions.height + 16
        clip: true
        Rectangle {
            anchors { fill: parent; leftMargin: 25; rightMargin: 25 }
            radius: 18
            color: Theme.brand.brand100
        }
        Repeater {
            model: stage.scenes
            GoalWidget {
                required property var modelData
                required property int index
                readonly property bool isShown: index === stage.current
                anchors { horizontalCenter: parent.horizontalCenter; verticalCenter: parent.top; verticalCenterOffset: 96 }
                kind: modelData.kind
                family: modelData.family
                isSample: true
                visible: opacity > 0
                opacity: isShown ? 1 : 0
                scale: isShown ? 1 : 0.9
                Behavior on opacity { EaseMotion { time: 350 } }
                Behavior on scale { EaseMotion { time: 350 } }
            }
        }
        // As high as the longest of them, so that the page stands still.
        Item {
            id: captions
            x: 41
            y: 184
            width: parent.width - 2 * x
            height: childrenRect.height
            Repeater {
                model: WidgetKinds.kinds
                AppText {
                    required property QtObject modelData
                    width: captions.width
                    text: modelData.description
                    style: "callout"
                    color: Theme.text.secondary
                    horizontalAlignment: Text.AlignHCenter
                    wrapMode: Text.Wrap
                    visible: opacity > 0
                    opacity: stage.scenes[stage.current].kind === modelData.name ? 1 : 0
                    Behavior on opacity { EaseMotion { time: 350 } }
                }
            }
        }
        Timer {
            interval: 2200
            running: root.visible && !Motion.reduced
            repeat: true
            onTriggered: stage.showNext()
        }
        // Without motion they come when they are asked for.
        IconButton {
            objectName: "nextWidget"
            anchors { right: parent.right; rightMargin: 33; verticalCenter: parent.verticalCenter }
            visible: Motion.reduced
            symbol: "chevron.right"
            text: qsTrId("calendar.next")
            onClicked: stage.showNext()
        }
    }
    Item { width: 1; height: 5 }
    AppText {
        x: 25
        width: parent.width - 50
        text: qsTrId("KoviBundle.widget.popup.title")
        style: "title3"
        color: Theme.kit.gray9
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
    }
    AppText {
        x: 25
        width: parent.width - 50
        text: qsTrId("KoviBundle.widget.popup.subtitle")
        color: Theme.kit.gray6
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
    }
    Item { width: 1; height: 5 }
    AppButton {
        objectName: "addWidgets"
        x: 25
        width: parent.width - 50
        text: qsTrId("KoviBundle.widget.popup.action")
        onClicked: root.action()
    }
}
