import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Activity
import Nomivo.Views

// Everything that the user did on the selected day, for a sheet. A workout opens to be looked at and corrected.
NavStack {
    id: root

    readonly property ActivityListViewModel viewModel: ActivityListViewModel { }

    initialItem: NavPage {
        title: qsTrId("Home.activities.section.title")
        flickable: list
        leading: CloseButton { }
        trailing: NavigationButton {
            objectName: "addActivity"
            symbol: "plus"
            text: qsTrId("Home.activities.add")
            onClicked: adding.open()
        }

        Flickable {
            id: list
            anchors.fill: parent
            implicitHeight: cards.height
            contentHeight: cards.height
            boundsBehavior: Flickable.DragOverBounds

            Column {
                id: cards
                x: 16
                width: parent.width - 32
                topPadding: 16
                bottomPadding: 16
                spacing: 12

                ActivityStepsRow {
                    width: parent.width
                    viewModel: root.viewModel
                }
                Repeater {
                    model: root.viewModel.items
                    ActivityRow {
                        objectName: "workout"
                        required property activityListItem modelData
                        width: cards.width
                        item: modelData
                        energyUnit: root.viewModel.energyUnit
                        onClicked: root.push(editor, { workoutId: item.editableId })
                    }
                }
                EmptyState {
                    width: parent.width
                    visible: root.viewModel.items.length === 0
                    symbol: "figure.run"
                    title: qsTrId("Home.activities.none")
                    buttonTitle: qsTrId("Home.activities.add")
                    onButtonClicked: adding.open()
                }
            }
        }
    }

    Component { id: editor; EditActivityView { } }
    Sheet {
        id: adding
        kind: Sheet.Medium
        name: qsTrId("Home.activities.add")
        AddActivityView { }
    }
}
