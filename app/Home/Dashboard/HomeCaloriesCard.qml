import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.Home
import Nomivo.Views

// The figure of the day, large, beside the ring of what was eaten; below it the macronutrients.
HomeCard {
    id: root

    required property HomeDashboardViewModel viewModel
    property bool isRoomy: false

    signal addFood(int method)

    // Whoever comes here from the questionnaire, or starts the program, has the keyboard nowhere yet.
    Turn {
        property bool isSaid: false
        wanted: enabled && !isSaid // It waits behind the questionnaire.
        isWelcome: true
        rest: 2000
        onCame: {
            isSaid = true
            ScreenReader.enter(mode.Accessible.name)
        }
    }

    Column {
        width: root.availableWidth
        spacing: 20

        Item {
            width: parent.width
            height: Math.max(figure.height, ring.height)

            Column {
                id: figure
                anchors.verticalCenter: parent.verticalCenter

                AbstractButton {
                    id: mode
                    padding: 0
                    verticalPadding: 4
                    text: root.viewModel.calories.title
                    focusPolicy: Qt.StrongFocus
                    Accessible.name: text + ", " + root.viewModel.calories.value + " " + root.viewModel.calories.goal
                    onClicked: modes.openAt(mode)

                    contentItem: Row {
                        spacing: 4
                        Item {
                            width: title.contentWidth
                            height: title.height
                            AppText {
                                id: title
                                width: ring.x - 12 - 20
                                text: mode.text
                                style: root.isRoomy ? "headline" : "calloutEmphasized"
                                wrapMode: Text.Wrap
                                Accessible.ignored: true
                            }
                        }
                        AppIcon {
                            anchors.verticalCenter: parent.verticalCenter
                            name: "chevron.up.chevron.down"
                            size: 16
                            color: Theme.text.tertiary
                        }
                    }
                    background: Item { FocusRing { shown: mode.visualFocus; radius: 8 } }
                }
                RollingNumber {
                    id: calories
                    // Its ink begins where the texts begin.
                    x: -firstDigit.tightBoundingRect.x * scale
                    transformOrigin: Item.Left
                    scale: Math.min(1, (ring.x - 16) / Math.max(1, implicitWidth))
                    text: root.viewModel.calories.value
                    font: Typography.face("bold", root.isRoomy ? 76 : 52, root.isRoomy ? -2 : -1.5)
                    Behavior on x { EaseMotion { time: calories.duration } }
                    TextMetrics { id: firstDigit; font: calories.font; text: calories.text.charAt(0) }
                }
                AppText {
                    text: root.viewModel.calories.goal
                    style: root.isRoomy ? "bodyLarge" : "callout"
                    color: Theme.text.tertiary
                }
            }
            Item {
                id: ring
                anchors.right: parent.right
                width: root.isRoomy ? 168 : 112
                height: width

                Ring {
                    anchors.fill: parent
                    to: root.viewModel.calories.progress
                    lineWidth: root.isRoomy ? 14 : 10
                    color: root.viewModel.calories.isOverTarget ? Theme.semantic.status.warning : Theme.semantic.goal
                    trackColor: Theme.solid.neutral300
                    Behavior on to { NumberAnimation { duration: Motion.reduced ? 0 : 250; easing.type: Easing.OutCubic } }
                }
                AddFoodButton {
                    origin: "home"
                    anchors.centerIn: parent
                    size: root.isRoomy ? GlassButton.ExtraLarge : GlassButton.Large
                    onChosen: method => root.addFood(method)
                }
            }
        }
        Row {
            id: macros
            width: parent.width
            spacing: 16

            HomeMacroColumn {
                isRoomy: root.isRoomy
                width: (macros.width - 32) / 3
                title: qsTrId("Pellixscore.protein")
                value: root.viewModel.macros.proteinGrams
                progress: root.viewModel.macros.proteinProgress
                color: Theme.semantic.protein
            }
            HomeMacroColumn {
                isRoomy: root.isRoomy
                width: (macros.width - 32) / 3
                title: qsTrId("Pellixscore.carbs")
                value: root.viewModel.macros.carbsGrams
                progress: root.viewModel.macros.carbsProgress
                color: Theme.semantic.carbs
            }
            HomeMacroColumn {
                isRoomy: root.isRoomy
                width: (macros.width - 32) / 3
                title: qsTrId("Pellixscore.fat")
                value: root.viewModel.macros.fatGrams
                progress: root.viewModel.macros.fatProgress
                color: Theme.semantic.fat
            }
        }
    }

    readonly property LazyMenu modes: LazyMenu {
        AppMenu {
            id: menu
            Instantiator {
                model: [HomeDashboardViewModel.Left, HomeDashboardViewModel.Eaten]
                delegate: AppMenuItem {
                    required property int modelData
                    text: root.viewModel.title(modelData)
                    ticked: root.viewModel.caloriesMode === modelData
                    onTriggered: root.viewModel.caloriesMode = modelData
                }
                onObjectAdded: (index, object) => menu.insertItem(index, object)
                onObjectRemoved: (index, object) => menu.removeItem(object)
            }
        }
    }
}
