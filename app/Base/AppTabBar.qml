import QtQuick
import QtQuick.Controls.Basic
import QtQuick.Templates as T
import DesignSystem
import Nomivo.Base
import Nomivo.Views

// The tabs and the button that adds food: a bar at the bottom, or a rail at the side of a wide window.
Rectangle {
    id: root

    required property TabCoordinatorViewModel viewModel
    property bool rail: false

    // The tab that is shown already.
    signal selectedAgain(int tab)

    function offerFood() {
        plus.forceActiveFocus(Qt.ShortcutFocusReason)
        plus.focusReason = Qt.ShortcutFocusReason // also when it had the focus already
        menu.openAt(plus)
    }

    implicitWidth: 88
    implicitHeight: 64
    color: Theme.kit.gray1

    Rectangle {
        width: root.rail ? 1 : parent.width
        height: root.rail ? parent.height : 1
        x: root.rail ? parent.width - width : 0
        color: Theme.kit.gray3
        opacity: 0.5
    }

    component Tab: TabButton {
        id: tab
        property string symbol
        property int value
        readonly property bool current: root.viewModel.selectedTab === value
        // The profile is not the user's own.
        readonly property bool isMarked: value === TabCoordinatorViewModel.Profile && TesterTools.mockProfile

        width: root.rail ? root.width : (root.width - 24) / 4
        height: 56
        focusPolicy: Qt.StrongFocus
        checkable: false
        padding: 0
        Accessible.name: text
        Spoken.selected: current
        scale: down ? 0.95 : 1
        Behavior on scale { SpringMotion { response: 0.15; damping: 0.85 } }
        onClicked: {
            if (current && value === TabCoordinatorViewModel.Home)
                TesterTools.presentDebugMenu()
            if (current)
                root.selectedAgain(value)
            root.viewModel.select(value)
        }

        contentItem: Item {
            Column {
                anchors.centerIn: parent
                spacing: 2
                AppIcon {
                    anchors.horizontalCenter: parent.horizontalCenter
                    name: tab.symbol
                    size: 24
                    color: tab.isMarked ? "#8b3fc4" : tab.current ? Theme.brand.brand500 : Theme.text.tertiary
                    layer.enabled: tab.isMarked && GraphicsCard.draws
                    layer.effect: layer.enabled ? Qt.createComponent("qrc:/qt/qml/Nomivo/Views/MockGradient.qml", Component.PreferSynchronous, tab) : null
                }
                AppText {
                    anchors.horizontalCenter: parent.horizontalCenter
                    text: tab.text
                    style: tab.current ? "subheadline2" : "subheadline"
                    color: tab.current ? Theme.brand.brand500 : Theme.text.tertiary
                }
            }
        }
        background: Item {
            Rectangle {
                anchors { fill: parent; margins: 4 }
                radius: 12
                color: tab.hovered ? Theme.surface.hover : "transparent"
                FocusRing { shown: tab.visualFocus; gap: 0 }
            }
        }
    }

    Grid {
        anchors {
            horizontalCenter: parent.horizontalCenter
            top: parent.top
            topMargin: root.rail ? 20 : 4
        }
        columns: root.rail ? 1 : 4
        spacing: root.rail ? 12 : 0

        Tab { objectName: "homeTab"; value: TabCoordinatorViewModel.Home; symbol: "TabBar/home-ico"; text: qsTrId("home_tabbar_item_title") }
        Tab { objectName: "recipesTab"; value: TabCoordinatorViewModel.Recipes; symbol: "TabBar/recipes-ico"; text: qsTrId("recipes_tabbar_item_title") }
        Tab { objectName: "profileTab"; value: TabCoordinatorViewModel.Profile; symbol: "TabBar/user-ico"; text: qsTrId("profile_tabbar_item_title") }
        Item {
            width: root.rail ? root.width : (root.width - 24) / 4
            height: 56
            AbstractButton {
                id: plus
                objectName: "plus"

                anchors.centerIn: parent
                width: 44
                height: 44
                text: qsTrId("meal_addFood")
                focusPolicy: Qt.StrongFocus
                Accessible.name: text
                scale: down ? 0.95 : 1
                Behavior on scale { SpringMotion { settlesIn: 0.4; damping: 0.6; velocity: 0.6 } }
                // The menu opens as the finger lands and stays open when it leaves.
                onPressed: menu.openAt(plus)
                onHoveredChanged: Hints.follow(plus, "Ctrl+N")
                Keys.onSpacePressed: menu.openAt(plus)
                Keys.onReturnPressed: menu.openAt(plus)

                contentItem: AppIcon {
                    name: "plus"
                    size: 44
                    font.pixelSize: 26
                    color: Theme.text.contrast
                    rotation: menu.visible ? 45 : 0
                    Behavior on rotation { EaseMotion { time: 300 } }
                }
                background: Rectangle {
                    radius: height / 2
                    color: plus.hovered ? Qt.tint(Theme.brand.brand500, Theme.surface.hover) : Theme.brand.brand500
                    FocusRing { shown: plus.visualFocus }
                }
            }
        }
    }

    AddFoodMenu {
        id: menu
        origin: "main button"
        isMain: true
        // The page steps back while the ways are offered.
        dim: true
        T.Overlay.modal: Rectangle {
            color: "#26000000"
            Behavior on opacity { SpringMotion { response: 0.5; damping: 1 } }
        }
        onChosen: method => root.viewModel.addFood(method)
    }
}
