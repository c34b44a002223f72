import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import Nomivo.AddFood

// What has been picked so far, as chips. A cross takes one back.
ListView {
    id: root

    required property SearchFoodViewModel viewModel

    implicitHeight: 32
    spacing: 8
    orientation: ListView.Horizontal
    boundsBehavior: Flickable.StopAtBounds
    model: viewModel.selectedResults
    header: Item { width: 16 }
    footer: Item { width: 16 }
    onCountChanged: placing.start()
    Later { id: placing; onTriggered: root.positionViewAtEnd() }

    add: Transition {
        EaseMotion { property: "opacity"; from: 0; to: 1 }
        EaseMotion { property: "scale"; from: 0.8; to: 1 }
    }
    displaced: Transition { EaseMotion { property: "x" } }

    delegate: Rectangle {
        id: chip
        objectName: "chosenFood"
        required property searchFoodRow row
        required property int index

        width: name.implicitWidth + 12 + cross.width
        height: 32
        radius: 8
        color: Theme.background.secondary
        border.width: 1
        border.color: Theme.border.gray40

        AppText {
            id: name
            anchors { left: parent.left; leftMargin: 12; verticalCenter: parent.verticalCenter }
            text: chip.row.shortName
            style: "calloutEmphasized"
        }
        AbstractButton {
            id: cross
            objectName: "deselect"
            anchors.right: parent.right
            width: 34
            height: 32
            text: qsTrId("Deselect")
            focusPolicy: Qt.StrongFocus
            opacity: down ? 0.5 : 1
            Accessible.name: text
            Accessible.description: chip.row.name
            contentItem: AppIcon { name: "xmark"; size: 32; font.pixelSize: 16; color: Theme.text.secondary }
            background: Item {
                Rectangle {
                    anchors { fill: parent; margins: 4 }
                    radius: 6
                    color: "transparent"
                    FocusRing { shown: cross.visualFocus; gap: 0 }
                }
            }
            onClicked: root.viewModel.toggle(root.viewModel.selectedResults, chip.index)
        }
    }
}
