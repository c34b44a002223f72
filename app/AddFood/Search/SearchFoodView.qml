import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood

// Finds foods to add: a line to search with, what was eaten lately, favourites, and what has been picked so far.
NavPage {
    id: root

    required property SearchFoodViewModel viewModel
    // The meal that the foods are for, and its day.
    property int mealType
    property string mealText
    // Something was picked, but not added yet.
    property bool holdsFood: viewModel.selectedResults.count > 0

    // The user gives up what was picked.
    signal discarded()

    SheetStack.isDismissable: !holdsFood
    SheetStack.onRefused: discarding.open()

    // Nothing was picked for the word in the field yet.
    property bool isWordWaiting: false
    // What happens once there are results for the word.
    property var onceFound: null

    function enterList() {
        if (viewModel.searchTab === SearchFoodTab.Favorites || viewModel.isRecentMode)
            return pager.currentItem.list.enter()
        onceFound = () => results.list.enter()
        viewModel.submit()
    }
    // Return picks the first food that the word finds. What was picked is added when no word is waiting.
    function confirm() {
        if (isWordWaiting) {
            if (viewModel.isRecentMode)
                return enterList()
            viewModel.searchTab = SearchFoodTab.Search
            onceFound = () => viewModel.pickFirst()
            viewModel.submit()
        } else if (viewModel.selectedResults.count > 0) {
            viewModel.add()
        } else {
            enterList()
        }
    }

    title: qsTrId("meal_addFood")
    subtitle: mealText
    leading: CloseButton { asks: true }
    trailing: AppButton {
        objectName: "addSelected"
        small: true
        horizontalPadding: 16
        enabled: root.viewModel.selectedResults.count > 0
        text: qsTrId("Add (%lld)", root.viewModel.selectedResults.count)
        onClicked: root.viewModel.add()
    }

    // Whoever types means the search, wherever the keyboard is.
    Keys.onPressed: event => {
        const isCommand = event.modifiers & (Qt.ControlModifier | Qt.AltModifier | Qt.MetaModifier)
        if (event.matches(StandardKey.SelectAll)) {
            field.selectAll()
        } else if (isCommand || !event.text || event.text < " " || event.text === "\x7f") {
            return
        } else {
            field.remove(field.selectionStart, field.selectionEnd)
            field.insert(field.length, event.text)
        }
        field.forceActiveFocus(Qt.OtherFocusReason)
        event.accepted = true
    }
    Keys.onDownPressed: enterList()
    Keys.onReturnPressed: event => { if (!event.isAutoRepeat) confirm() }
    Keys.onEnterPressed: event => { if (!event.isAutoRepeat) confirm() }

    Item {
        id: body
        anchors.fill: parent

        Column {
            id: top
            width: parent.width
            spacing: 12

            SearchField {
                id: field
                x: 16
                width: parent.width - 32
                focus: true
                placeholderText: qsTrId("Search food & beverage")
                onTextChanged: {
                    root.isWordWaiting = text.length > 0
                    root.viewModel.query = text
                    root.viewModel.searchTab = SearchFoodTab.Search
                }
                // The next word takes the place of one that was picked from or looked into.
                persistentSelection: true
                // Taken here, so that it doesn't come to the page as a second one.
                Keys.onReturnPressed: event => { if (!event.isAutoRepeat) root.confirm() }
                Keys.onEnterPressed: event => { if (!event.isAutoRepeat) root.confirm() }
            }
            Segments {
                objectName: "searchTabs"
                x: 16
                width: parent.width - 32
                stretched: true
                options: [qsTrId("Search"), qsTrId("Favorites")]
                name: root.title
                currentIndex: root.viewModel.searchTab
                onPicked: index => root.viewModel.searchTab = index
            }
            // What is picked stands where the list has its title, so that no row moves when the first one comes.
            Item {
                width: parent.width
                height: 32
                SearchFoodSelectionList {
                    id: picked
                    anchors.fill: parent
                    visible: count > 0
                    viewModel: root.viewModel
                }
                AppText {
                    x: 16
                    width: parent.width - 32
                    anchors.verticalCenter: parent.verticalCenter
                    visible: !picked.visible
                    text: pager.currentItem && pager.currentItem.list.count > 0 ? pager.currentItem.list.title : ""
                    style: "calloutEmphasized"
                    color: Theme.solid.neutral600
                    elide: Text.ElideRight
                    Accessible.role: Accessible.Heading
                }
            }
        }
        Hairline {
            anchors.bottom: pager.top
            width: parent.width
            opacity: pager.currentItem && pager.currentItem.list.contentY > pager.currentItem.list.originY + 1 ? 1 : 0
            Behavior on opacity { EaseMotion { time: 150 } }
        }
        SwipeView {
            id: pager
            activeFocusOnTab: false // its lists are
            anchors { fill: parent; topMargin: top.height + 8 }
            clip: true
            onCurrentIndexChanged: root.viewModel.searchTab = currentIndex
            contentItem: ListView {
                // A finger that comes down meanwhile presses no row.
                readonly property bool glides: currentItem && Math.abs(currentItem.x - contentX) > 8
                model: pager.contentModel
                currentIndex: pager.currentIndex
                interactive: pager.interactive
                orientation: ListView.Horizontal
                snapMode: ListView.SnapOneItem
                boundsBehavior: Flickable.StopAtBounds
                highlightRangeMode: ListView.StrictlyEnforceRange
                highlightMoveDuration: Motion.reduced ? 0 : 250
                maximumFlickVelocity: 4 * width
            }

            function shows(page: Item) : bool { return Math.abs(page.x - contentItem.contentX) < width - 1 }

            // The page beside the one that is shown isn't there for the keyboard either.
            SearchFoodResultsView { id: results; visible: pager.shows(this); viewModel: root.viewModel; field: field }
            FavoriteMealsView { visible: pager.shows(this); viewModel: root.viewModel; field: field }
        }
    }

    Connections {
        target: root.viewModel
        function onPicked(food) {
            root.isWordWaiting = false
            ScreenReader.say(food + ". " + qsTrId("food_picked_spoken", root.viewModel.selectedResults.count))
        }
        function onSearchTabChanged() {
            if (pager.currentIndex === root.viewModel.searchTab)
                return
            pager.interactive = false // another finger on it would hold it back
            pager.currentIndex = root.viewModel.searchTab
            pager.interactive = true
        }
        function onResultsReady() {
            if (root.onceFound)
                root.onceFound()
        }
    }
    Connections {
        target: root.viewModel.searchResults
        function onRenewed() {
            if (root.viewModel.query)
                ScreenReader.say(qsTrId("search_results_spoken", root.viewModel.searchResults.count))
        }
    }
    Connections {
        target: root.viewModel.selectedResults
        function onCountChanged() {
            field.selectAll()
            ScreenReader.say(qsTrId("food_picked_spoken", root.viewModel.selectedResults.count))
        }
    }
    DiscardFoodCard {
        id: discarding
        foods: root.viewModel.selectedResults.count
        onConfirmed: {
            root.discarded()
            root.SheetStack.dismiss()
        }
    }
    QuantityEditorSheet {
        item: root.viewModel.quantityEdit
        foodName: root.viewModel.editedName
        foodText: root.viewModel.editedText
        onChange: (serving, quantity) => root.viewModel.previewQuantity(serving, quantity)
        onConfirm: (serving, quantity) => root.viewModel.confirmQuantity(serving, quantity)
        onDismissed: root.viewModel.closeQuantityEdit()
    }
    Sheet {
        id: details
        kind: Sheet.Spread
        name: qsTrId("Add food")
        item: root.viewModel.presentedFood
        onDismissed: {
            root.viewModel.closePresented()
            field.selectAll()
        }

        ProductDetailsView {
            viewModel: ProductDetailsViewModel { food: details.presentedItem; origin: "home"; mealType: root.mealType }
            // It joins what is picked, and is added with that.
            addText: qsTrId("Select")
            addSymbol: "checkmark"
            addHandler: result => {
                root.viewModel.pickFood(result)
                return true
            }
        }
    }
    Sheet {
        id: mealDetails
        kind: Sheet.Spread
        name: qsTrId("Add food")
        item: root.viewModel.presentedFavoriteMeal
        onDismissed: root.viewModel.closePresented()

        FavoriteMealDetailsView {
            viewModel: FavoriteMealDetailsViewModel { meal: mealDetails.presentedItem }
            onAdd: {
                root.viewModel.pickFavoriteMeal(viewModel.meal)
                root.viewModel.closePresented()
            }
        }
    }
}
