import QtQuick
import QtQuick.Controls.Basic
import Qt5Compat.GraphicalEffects
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

// The page of a recipe or of a planned meal: its picture, which the page scrolls over, its figures, and what is
// needed for it. What else belongs to it stands inside, below the ingredients.
NavPage {
    id: root

    required property DishViewModel viewModel
    // The height of the head with the title, in widths of a narrow page
    property real titleFactor: 1.012
    // Between the button that logs the dish and its ingredients
    property Component middle
    default property alias more: moreColumn.data

    readonly property real headWidth: Math.min(width, 430)
    readonly property real headHeight: headWidth * titleFactor
    readonly property color pageColor: Theme.background.elevatedPrimary
    readonly property bool isPushed: StackView.index > 0

    function logFood() {
        const foods = viewModel.foods()
        const properties = { mealType: viewModel.mealType, origin: viewModel.origin }
        if (foods.length === 1)
            coordinator.show("logFood", Object.assign({ food: foods[0] }, properties))
        else if (foods.length > 1)
            coordinator.show("logMeal", Object.assign({ foods: foods }, properties))
    }

    title: header.showsBar ? viewModel.name : ""
    extendsBelowBar: true
    borderColor: "transparent"
    leading: CloseButton { visible: !root.isPushed; fill: Theme.surface.cardBackground }
    trailing: FavoriteButton {
        objectName: "favorite"
        fill: Theme.surface.cardBackground
        isFavorite: root.viewModel.isFavorite
        onClicked: {
            if (Storing.succeeded(root.viewModel.toggleFavorite()) && root.viewModel.isFavorite)
                ToastQueue.showText(qsTrId("Added to Favorites"), "heart.fill", ToastStyle.Dimming)
        }
    }

    ScrollingHeader { id: header; offset: page.contentY; titleHeight: root.headHeight }

    component Line: Rectangle {
        x: 20
        width: parent.width - 40
        height: 1
        color: Theme.border.gray30
    }

    Item {
        anchors.fill: parent

        ScrollPage {
            id: page
            anchors.fill: parent
            focus: true
            contentHeight: content.height
            boundsBehavior: Flickable.DragAndOvershootBounds

            Item {
                id: picture
                y: header.shift
                width: page.width
                height: root.headHeight * 0.92 + header.stretch
                opacity: header.opacity
                visible: opacity > 0

                RecipePicture {
                    id: photo
                    anchors.fill: parent
                    // Of its highest size, so that it isn't loaded anew while the page is pulled
                    anchors.bottomMargin: 0
                    cornerRadius: root.isPushed || root.WindowPosture.wide ? 0 : 24
                    imageUrl: root.viewModel.imageUrl
                }
                Loader {
                    anchors.fill: parent
                    active: header.blur > 0
                    opacity: header.blur
                    sourceComponent: FastBlur { source: photo; radius: 48; cached: true }
                }
                Rectangle {
                    anchors.bottom: parent.bottom
                    width: parent.width
                    height: Math.min(150, parent.height / 2)
                    gradient: Gradient {
                        GradientStop { position: 0; color: Qt.alpha(root.pageColor, 0) }
                        GradientStop { position: 0.55; color: Qt.alpha(root.pageColor, 0.8) }
                        GradientStop { position: 0.85; color: root.pageColor }
                        GradientStop { position: 1; color: root.pageColor }
                    }
                }
            }
            Column {
                id: content
                width: page.width
                bottomPadding: 32

                Item {
                    width: parent.width
                    height: root.headHeight
                    Column {
                        x: 20
                        anchors.bottom: parent.bottom
                        width: parent.width - 40
                        spacing: 10
                        AppText {
                            objectName: "dishName"
                            width: parent.width
                            text: root.viewModel.name
                            style: text.length > 40 ? "title2" : "title1"
                            wrapMode: Text.Wrap
                            lineHeight: 0.86
                            Accessible.role: Accessible.Heading
                            Accessible.name: text
                        }
                        Row {
                            spacing: 16
                            RecipeBadge { symbol: "flame"; text: root.viewModel.calories }
                            RecipeBadge { symbol: "clock"; text: root.viewModel.prepTime }
                            RecipeBadge { symbol: "thermometer.medium"; text: root.viewModel.cookTime }
                        }
                    }
                }
                DishBoostersRow {
                    width: parent.width
                    visible: root.viewModel.boosters.length > 0
                    title: root.viewModel.boostersTitle
                    names: root.viewModel.boostersText
                    onClicked: boosters.open()
                }
                Line { visible: root.viewModel.boosters.length > 0 }
                Item { width: 1; height: 18 }
                DishTrackRow {
                    objectName: "logDish"
                    x: 20
                    width: parent.width - 40
                    title: root.trackTitle
                    figures: root.viewModel.trackText
                    macros: root.viewModel.macros
                    onClicked: root.logFood()
                }
                Item { width: 1; height: 25 }
                Loader {
                    width: parent.width
                    active: root.middle
                    visible: active
                    sourceComponent: root.middle
                }
                DishIngredients { width: parent.width; viewModel: root.viewModel }
                Column { id: moreColumn; width: parent.width }
            }
        }
        // The ground of the bar
        RoundedBox {
            width: parent.width
            height: root.barHeight
            radius: photo.cornerRadius
            bottomLeftRadius: 0
            bottomRightRadius: 0
            color: root.pageColor
            opacity: header.showsBar ? 1 : 0
            Behavior on opacity { EaseMotion { time: 200 } }
            Rectangle { anchors.bottom: parent.bottom; width: parent.width; height: 1; color: Theme.border.gray30 }
        }
    }

    property string trackTitle: qsTrId("track_this_recipe")
    readonly property SheetCoordinator coordinator: SheetCoordinator { }
    RouteSheet { coordinator: root.coordinator }
    Sheet {
        id: boosters
        kind: Sheet.Large
        name: qsTrId("Meals.boosters.title")
        MealBoostersView { rows: root.viewModel.boosters }
    }
}
