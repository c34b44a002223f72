import QtQuick
import DesignSystem
import Nomivo.Profile
import Nomivo.Views

// This week's figure, and how it stands to the one of the week before.
HomeCard {
    id: root

    required property bundleHighlight highlight

    Accessible.ignored: false
    Spoken.text: [highlight.title, highlight.value, highlight.tendency + " " + highlight.change].join(", ").trim()

    Column {
        width: root.availableWidth
        spacing: 12

        AppIcon { name: root.highlight.symbol; size: 24; color: Theme.text.tertiary }
        Column {
            width: parent.width
            spacing: 4
            AppText { width: parent.width; text: root.highlight.title; style: "callout"; color: Theme.text.secondary; wrapMode: Text.Wrap }
            AppText { width: parent.width; text: root.highlight.value; style: "title2"; fontSizeMode: Text.HorizontalFit; minimumPixelSize: 14 }
        }
        Column {
            width: parent.width
            spacing: 4
            Row {
                spacing: 6
                Rectangle {
                    width: 20
                    height: 20
                    radius: 10
                    visible: root.highlight.tendencySymbol
                    color: Theme.solid.label10
                    AppIcon { anchors.centerIn: parent; name: root.highlight.tendencySymbol; size: 14; color: Theme.text.secondary }
                }
                AppText {
                    anchors.verticalCenter: parent.verticalCenter
                    text: root.highlight.tendency
                    style: "calloutEmphasized"
                    color: Theme.text.primary
                }
            }
            AppText { width: parent.width; text: root.highlight.change; style: "subheadline"; color: Theme.text.secondary; wrapMode: Text.Wrap }
        }
    }
}
