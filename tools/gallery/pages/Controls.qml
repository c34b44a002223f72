import QtQuick
import DesignSystem
import "../frame"

Column {
    spacing: 24

    Example {
        label: "Units"
        UnitToggle { id: units; metricLabel: "cm"; imperialLabel: "ft"; name: "Unit"; onToggled: metric => isMetric = metric }
    }
    Example {
        label: "Segments over the whole width"
        Segments {
            width: parent.width
            stretched: true
            options: ["Recent", "Favourites", "Meals"]
            currentIndex: 1
            onPicked: index => currentIndex = index
        }
    }
    Example {
        label: "Switches"
        Row {
            spacing: 16
            AppSwitch { on: true; text: "Water reminders"; onFlipped: value => on = value }
            AppSwitch { text: "Meal reminders"; onFlipped: value => on = value }
            AppSwitch { on: true; enabled: false; text: "Not available" }
        }
    }
    Example {
        label: "Busy"
        Row {
            spacing: 16
            Spinner {}
            Spinner { width: 36; height: 36; color: Theme.brand.brand500 }
        }
    }
}
