import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Profile
import Nomivo.Views

// All cards of the family's profile, one below the other.
NavPage {
    id: root

    readonly property BundleProfileViewModel viewModel: BundleProfileViewModel { }
    readonly property SheetCoordinator coordinator: SheetCoordinator { }

    signal detailsWanted()
    signal balanceWanted()

    title: qsTrId("profile.title")
    backgroundColor: Theme.background.primary
    leading: CloseButton { }
    flickable: page

    Rectangle { anchors.fill: parent; color: Theme.background.primary }
    ScrollPage {
        id: page
        objectName: "familyCards"
        anchors.fill: parent
        contentHeight: cards.height

        Column {
            id: cards
            width: page.width
            topPadding: 16
            bottomPadding: 24
            spacing: 24

            HomeSection {
                width: parent.width
                ProfileHeaderCell { objectName: "aboutYou"; width: parent.width; onClicked: root.detailsWanted() }
            }
            HomeSection {
                width: parent.width
                title: qsTrId("profile.weeklyRecap")
                subtitle: root.viewModel.weekLabel

                RouteView { name: "dailyGoalsRecap"; width: parent.width }
                HomeCard {
                    id: balance
                    objectName: "caloriesBalance"
                    width: parent.width
                    clickable: true
                    text: qsTrId("Trends.metric.calorieBalance")
                    onClicked: root.balanceWanted()
                    Column {
                        width: balance.availableWidth
                        spacing: 16
                        Item {
                            width: parent.width
                            implicitHeight: title.height
                            CardTitle { id: title; symbol: "flame.fill"; title: balance.text }
                            AppIcon { anchors { right: parent.right; verticalCenter: parent.verticalCenter } name: "chevron.right"; size: 20; color: Theme.text.tertiary }
                        }
                        CaloriesBalanceView { width: parent.width; isLastSevenDays: true }
                    }
                }
                ProfileWeightCell {
                    objectName: "weight"
                    width: parent.width
                    weight: root.viewModel.weight
                    onUpdateWanted: root.coordinator.show("updateWeight")
                }
                ProfileBarsCell {
                    objectName: "steps"
                    width: parent.width
                    series: root.viewModel.steps
                    symbol: "figure.walk"
                    title: qsTrId("steps.title")
                    barColor: Theme.semantic.steps
                    hint: Column {
                        spacing: 12
                        AppText { width: parent.width; text: qsTrId("Trends.health.access.message"); style: "body"; color: Theme.text.secondary; wrapMode: Text.Wrap }
                        AppButton { objectName: "connectHealth"; small: true; text: qsTrId("Trends.health.access.button"); onClicked: root.viewModel.requestAccess() }
                    }
                }
                ProfileBarsCell {
                    objectName: "water"
                    width: parent.width
                    series: root.viewModel.water
                    symbol: "drop.fill"
                    title: qsTrId("water.title")
                    barColor: Theme.semantic.water
                }
            }
            HomeSection {
                width: parent.width
                Flow {
                    width: parent.width
                    spacing: 8
                    Repeater {
                        model: 5
                        KoviAppCell {
                            required property int index
                            objectName: "app" + index
                            app: index
                            isSelected: root.viewModel.selectedApp === index
                            onClicked: {
                                tiles.leastHeight = tiles.height
                                root.viewModel.showHighlights(index)
                            }
                        }
                    }
                }
                RowLayout {
                    id: tiles
                    // Lower ones would end the page sooner, and move what was just clicked.
                    property real leastHeight: 0
                    onWidthChanged: leastHeight = 0
                    width: parent.width
                    height: Math.max(implicitHeight, leastHeight)
                    spacing: 12
                    Repeater {
                        model: root.viewModel.highlights
                        BundleHighlightCell {
                            required property bundleHighlight modelData
                            required property int index
                            objectName: "highlight" + index
                            Layout.fillWidth: true
                            Layout.fillHeight: true
                            Layout.preferredWidth: 1
                            Layout.minimumHeight: Math.max(implicitHeight, Math.min(width * 1.113, 180))
                            highlight: modelData
                        }
                    }
                }
            }
        }
    }
    RouteSheet { coordinator: root.coordinator }
}
