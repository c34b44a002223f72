import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood
import Nomivo.Views

// The foods that were found, each with its amount and its meal, before they enter the diary. It ends by logging or
// discarding them all; until then the sheet around it can't be left without a question.
NavPage {
    id: root
    objectName: "review"

    required property AddFoodResultViewModel viewModel

    // Another way to add food was chosen.
    signal addFood(int method)
    // The flow is over.
    signal done()

    readonly property bool isEmpty: viewModel.drafts.count === 0
    property bool isDone: false
    // What came in has been on screen for a moment. Until then a key or click was meant for what was there before.
    property bool isSeen: false
    // Return logs it from now on.
    onIsSeenChanged: if (isSeen && !isEmpty) ScreenReader.read(root)
    property int count: 0
    // The draft whose meal is being chosen
    property foodRow chosen

    Later { id: showingNewest; onTriggered: list.showLast() }
    function finish(action, note) {
        if (isDone || isEmpty)
            return
        isDone = true
        if (Storing.succeeded(action())) {
            if (note)
                ToastQueue.showText(note, "checkmark")
            done()
        } else {
            isDone = false
        }
    }

    function remove(id) { return Storing.succeeded(viewModel.remove(id), qsTrId("food_removed_spoken")) }

    SheetStack.isDismissable: isEmpty || isDone
    SheetStack.onRefused: discarding.open()

    title: qsTrId("Your food")
    KeyboardHints.canGoBack: false
    flickable: list
    leading: [
        CloseButton { visible: root.isEmpty },
        NavigationButton {
            objectName: "discard"
            visible: !root.isEmpty
            symbol: "trash"
            destructive: true
            text: qsTrId("Discard")
            onClicked: discarding.open()
        }
    ]
    trailing: AddFoodButton {
        size: GlassButton.Small
        origin: "add meal"
        onChosen: method => root.addFood(method)
    }
    function log() {
        if (isSeen)
            finish(() => viewModel.saveMeal(), viewModel.loggedText())
    }
    function followFoods() {
        if (viewModel.drafts.count > count) {
            isSeen = false
            if (count > 0)
                showingNewest.start()
        }
        count = viewModel.drafts.count
    }
    Keys.onReturnPressed: event => { if (!event.isAutoRepeat) log() }
    Keys.onEnterPressed: event => { if (!event.isAutoRepeat) log() }
    Component.onCompleted: {
        viewModel.appear()
        followFoods()
    }
    Connections {
        target: root.viewModel.drafts
        function onCountChanged() { root.followFoods() }
    }
    Timer {
        interval: 600
        running: !root.isSeen && root.StackView.status === StackView.Active
        onTriggered: root.isSeen = true
    }

    ListView {
        id: list
        anchors.fill: parent
        implicitHeight: contentHeight + bar.height + (root.isEmpty ? 160 : 0)
        focus: true
        activeFocusOnTab: false
        leftMargin: 16
        bottomMargin: bar.height
        boundsBehavior: Flickable.DragOverBounds
        spacing: 8
        model: root.viewModel.drafts
        keyNavigationEnabled: false

        // Above the bar, which lies over the end.
        function showLast() {
            positionViewAtEnd()
            contentY = Math.max(originY, originY + contentHeight + bottomMargin - height)
        }

        header: Item {
            width: list.width - 32
            height: day.visible ? day.height + 24 : 16
            AppText {
                id: day
                y: 8
                width: parent.width
                visible: text
                text: root.viewModel.dayText
                style: "calloutEmphasized"
                color: Theme.text.secondary
            }
        }
        footer: Item { width: 1; height: 16 }

        remove: Transition { NumberAnimation { property: "opacity"; to: 0; duration: Motion.reduced ? 0 : 200 } }
        displaced: Transition {
            NumberAnimation { property: "y"; duration: Motion.reduced ? 0 : 250; easing.type: Easing.OutCubic }
        }

        delegate: SwipeRow {
            id: swipe

            required property foodRow food

            width: list.width - 32
            group: openRows
            deleteHandler: () => root.remove(food.id)
            onRightClicked: {
                root.chosen = food
                deleting.openAt(swipe)
            }

            AddFoodResultItemView {
                width: swipe.width
                food: swipe.food
                onServingClicked: serving.item = food.id
                onMealClicked: button => {
                    root.chosen = food
                    meals.openAt(button)
                }
            }
        }
    }
    AppText {
        anchors { centerIn: parent; verticalCenterOffset: -bar.height / 2 }
        width: Math.min(parent.width - 64, 320)
        visible: root.isEmpty && !root.isDone
        text: qsTrId("review_empty")
        style: "body"
        color: Theme.text.secondary
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
    }
    Item {
        id: bar
        anchors.bottom: parent.bottom
        width: parent.width
        height: foot.height

        BarSurface {
            anchors.fill: parent
            flickable: list
            edge: Qt.BottomEdge
            color: Theme.background.elevatedPrimary
        }
        Column {
            id: foot
            x: 16
            width: parent.width - 32
            topPadding: 12
            bottomPadding: 16
            spacing: 12

            CardSurface {
                width: parent.width
                height: summary.height + 48
                radius: 24
                borderWidth: 1
                borderColor: Theme.border.gray30
                shadowBlur: 4
                shadowY: 4
                FoodNutritionSummaryView {
                    id: summary
                    x: 16
                    y: 24
                    width: parent.width - 32
                    summary: root.viewModel.totals
                }
            }
            AppButton {
                objectName: "logToJournal"
                width: parent.width
                text: qsTrId("Log to journal")
                enabled: !root.isEmpty
                onClicked: root.log()
            }
        }
    }
    MouseArea {
        anchors.fill: parent
        visible: !root.isSeen && !root.isEmpty
        acceptedButtons: Qt.AllButtons
    }
    QtObject {
        id: openRows
        property Item openRow: null
    }
    readonly property LazyMenu meals: LazyMenu {
        MealTypeMenu {
            mealType: root.chosen.mealType
            onChosen: type => Storing.succeeded(root.viewModel.setMealType(root.chosen.id, type))
        }
    }
    readonly property LazyMenu deleting: LazyMenu {
        AppMenu {
            AppMenuItem {
                text: qsTrId("Delete")
                symbol: "trash"
                destructive: true
                onTriggered: root.remove(root.chosen.id)
            }
        }
    }
    Sheet {
        id: serving
        name: qsTrId("quantity_title")
        onDismissed: item = undefined
        EditServingView {
            draftId: serving.presentedItem
            onCommit: written => {
                if (!Storing.succeeded(written))
                    return
                root.viewModel.reload()
                serving.close()
            }
        }
    }
    DiscardFoodCard {
        id: discarding
        foods: root.viewModel.drafts.count
        onConfirmed: root.finish(() => root.viewModel.discardAll())
    }
}
