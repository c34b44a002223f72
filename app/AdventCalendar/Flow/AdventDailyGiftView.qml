import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AdventCalendar
import Nomivo.Views

// The present of a day. Nobody leaves before it is open; then it shows its recipe.
FocusScope {
    id: root

    required property int number
    required property RecipesCoordinatorViewModel coordinator
    property bool moves: true
    property bool isRevealed: false
    property string description
    readonly property adventDay day: {
        Advent.progress // follows the calendar
        return Advent.day(number)
    }

    SheetStack.isDismissable: isRevealed
    Component.onCompleted: Advent.describe(number)
    Connections {
        target: Advent
        function onDescribed(day, text) {
            if (day === root.number)
                root.description = text
        }
    }

    AdventGiftArt {
        anchors.fill: parent
        moves: root.moves
        isRevealed: root.isRevealed
        recipeImage: root.day.plate
        isCutOut: root.day.plate !== root.day.picture
        stage: card.y
    }

    // A tap beside the present opens it, too.
    MouseArea {
        anchors.fill: parent
        enabled: !root.isRevealed
        onClicked: gift.open()
    }
    AdventOpeningGift {
        id: gift
        objectName: "gift"
        anchors.centerIn: parent
        width: 168
        height: 168
        visible: !root.isRevealed
        focus: true
        moves: root.moves
        onOpened: {
            root.isRevealed = true
            Haptics.success()
            openRecipe.forceActiveFocus()
        }
        picture: Item {
            AdventGiftPatternTile { number: root.number; animated: root.moves && !Motion.reduced }
            Picture { x: 18; y: -66; width: 132; height: 120; name: "AdventCalendar/gift-bow" }
        }
    }
    PlainButton {
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 16 }
        width: Math.min(480, parent.width) - 48
        height: 56
        visible: !root.isRevealed
        opacity: gift.isOpen ? 0 : 1
        focusPolicy: Qt.NoFocus
        text: qsTrId("AdventCalendar.tapToOpen")
        Accessible.ignored: true
        onClicked: gift.open()
        contentItem: AppText {
            text: parent.text
            style: "headline"
            color: "#ccffffff"
            horizontalAlignment: Text.AlignHCenter
            verticalAlignment: Text.AlignVCenter
        }
    }

    Column {
        id: card

        property real shown: root.isRevealed ? 1 : 0
        Behavior on shown { SpringMotion { response: 0.5; damping: 0.7 } }

        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 8 }
        width: Math.min(480, parent.width) - 48
        visible: root.isRevealed
        spacing: root.WindowPosture.small ? 12 : 32
        opacity: Math.min(1, shown)
        scale: 0.8 + 0.2 * shown

        Column {
            width: parent.width
            spacing: root.WindowPosture.small ? 8 : 16
            AppText {
                anchors.horizontalCenter: parent.horizontalCenter
                text: root.day.date
                style: "headline"
                color: AdventPalette.gold
            }
            AdventFlowText {
                objectName: "giftRecipe"
                width: parent.width
                title: root.day.name
                subtitle: root.description || qsTrId("AdventCalendar.dailyGiftRevealSubtitle")
            }
        }
        Column {
            width: parent.width
            spacing: 8
            AppButton {
                id: openRecipe
                objectName: "openRecipe"
                width: parent.width
                visible: root.day.isUnlocked && root.day.name
                text: qsTrId("AdventCalendar.openRecipe")
                onClicked: Advent.showRecipe(root.number, Advent.FromGift, root.coordinator)
            }
            PlainButton {
                objectName: "done"
                width: parent.width
                height: 56
                text: qsTrId("AdventCalendar.done")
                onClicked: Advent.close()
                contentItem: AppText {
                    text: parent.text
                    style: "headline"
                    color: "white"
                    horizontalAlignment: Text.AlignHCenter
                    verticalAlignment: Text.AlignVCenter
                }
                background: FocusRing { shown: parent.visualFocus; border.color: "white" }
            }
        }
    }
    AdventCloseButton {
        x: 16
        y: 10
        visible: root.isRevealed
    }
}
