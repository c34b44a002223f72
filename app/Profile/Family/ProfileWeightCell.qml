import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Profile
import Nomivo.Views

// The weight from the first day to now, with a button for the next weigh-in.
HomeCard {
    id: root

    required property profileWeight weight

    signal updateWanted()

    Column {
        width: root.availableWidth
        spacing: 12

        Item {
            width: parent.width
            implicitHeight: title.height
            CardTitle { id: title; anchors.verticalCenter: parent.verticalCenter; symbol: "figure.stand"; title: qsTrId("Trends.metric.weight") }
            GlassButton {
                objectName: "updateWeight"
                anchors { right: parent.right; verticalCenter: parent.verticalCenter }
                size: GlassButton.Mini
                symbol: "plus"
                text: qsTrId("Update Weight")
                onClicked: root.updateWanted()
            }
        }
        Row {
            spacing: 4
            AppText { id: number; objectName: "currentWeight"; text: root.weight.current; style: root.weight.unit ? "title1" : "headline" }
            AppText { anchors.baseline: number.baseline; text: root.weight.unit; style: "headline"; color: Theme.text.secondary }
            Item { width: 8; height: 1 }
            AppIcon { anchors.verticalCenter: parent.verticalCenter; visible: name; name: root.weight.tendencySymbol; size: 18; color: Theme.text.secondary }
            AppText { anchors.verticalCenter: parent.verticalCenter; text: root.weight.tendency; style: "calloutEmphasized"; color: Theme.text.secondary }
        }
        LineChartView {
            width: parent.width
            height: 140
            visible: root.weight.values.length > 1
            values: root.weight.values
            labels: root.weight.labels
            maxLabels: 3
            fillColor: Qt.alpha(Theme.brand.brand500, 0.2)
        }
        Item {
            width: parent.width
            implicitHeight: start.height
            visible: root.weight.unit
            AppText { id: start; text: root.weight.start; style: "callout"; color: Theme.text.secondary }
            AppText { anchors.right: parent.right; text: root.weight.goal; style: "callout"; color: Theme.text.secondary }
        }
        AppText { width: parent.width; visible: text; text: root.weight.caution; style: "callout"; color: Theme.semantic.status.warning; horizontalAlignment: Text.AlignRight }
    }
}
