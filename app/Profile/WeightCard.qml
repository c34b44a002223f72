import QtQuick
import DesignSystem
import Nomivo.Profile
import Nomivo.Views

// The latest weigh-in, with a button for the next.
CardSurface {
    id: root

    readonly property WeightCardViewModel viewModel: WeightCardViewModel { }

    signal addClicked()

    implicitHeight: column.height + 32

    Column {
        id: column
        x: 16
        y: 16
        width: root.width - 32
        spacing: 8
        Row {
            spacing: 4
            AppIcon { anchors.verticalCenter: parent.verticalCenter; name: "Symbols/weight"; size: 18; color: Theme.text.tertiary }
            AppText {
                anchors.verticalCenter: parent.verticalCenter
                text: qsTrId("Profile.weight.title")
                style: "calloutEmphasized"
                color: Theme.text.secondary
            }
        }
        Item {
            width: parent.width
            height: number.height
            visible: root.viewModel.weight
            RollingNumber { id: number; objectName: "weight"; text: root.viewModel.weight }
            AppText {
                anchors { left: number.right; leftMargin: 4; baseline: number.baseline }
                text: root.viewModel.unit
                style: "headlineEmphasized"
                color: Theme.text.quaternary
            }
        }
        AppText {
            width: parent.width
            text: !root.viewModel.weight ? qsTrId("Profile.weight.empty")
                  : root.viewModel.target ? root.viewModel.date + " · " + root.viewModel.target : root.viewModel.date
            style: "callout"
            color: Theme.text.tertiary
            wrapMode: Text.Wrap
        }
    }
    GlassButton {
        objectName: "addWeight"
        anchors { right: parent.right; top: parent.top; margins: 12 }
        size: GlassButton.Mini
        symbol: "plus"
        text: qsTrId("Trends.add.accessibilityLabel")
        onClicked: root.addClicked()
    }
}
