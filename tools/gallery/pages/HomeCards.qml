import QtQuick
import DesignSystem
import Nomivo.Activity
import Nomivo.Home
import Nomivo.Views
import "../frame"

Column {
    spacing: 24

    HomeSection {
        x: -16
        width: parent.width + 32
        title: "Meals"
        subtitle: "Today"
        HomeCard {
            width: parent.width
            clickable: true
            text: "Water"
            Column {
                width: parent.width
                spacing: 12
                HomeCardHeader { width: parent.width; symbol: "drop.fill"; title: "Water" }
                HomeMetricRow { value: "1.25"; suffix: " / 2 L" }
            }
        }
        Row {
            width: parent.width
            spacing: 12
            HomeCard {
                width: (parent.width - 12) / 2
                height: 150
                Column {
                    width: parent.width
                    spacing: 12
                    HomeCardHeader { width: parent.width; symbol: "figure.walk"; title: "Steps" }
                    HomeMetricRow { value: "6,412"; suffix: " / 8,000" }
                }
            }
            HomeCard {
                width: (parent.width - 12) / 2
                height: 150
                CardTitle { symbol: "flame.fill"; title: "Burned" }
            }
        }
    }
    Example {
        label: "Badges"
        Row {
            spacing: 12
            HomeActivityBadgeRing { symbol: "figure.walk"; progress: 0.8 }
            HomeActivityBadgeRing { symbol: "figure.run"; progress: 1; tint: Theme.semantic.burnedCalories }
            HomeActivityBadgeRing { progress: 0; tint: Theme.semantic.water }
        }
    }
    Example {
        label: "Glass buttons"
        Row {
            spacing: 12
            GlassButton { size: GlassButton.Mini; symbol: "plus"; text: "Add" }
            GlassButton { size: GlassButton.Small; symbol: "minus"; text: "Less" }
            GlassButton { symbol: "plus"; text: "More" }
            GlassButton { size: GlassButton.Small; round: false; text: "Edit plan" }
            GlassButton { symbol: "plus"; text: "More"; enabled: false }
        }
    }
}
