import QtQuick
import DesignSystem
import Nomivo.Views
import "../frame"

Column {
    spacing: 24

    Example {
        label: "Filled"
        AppButton { width: parent.width; text: "Log to journal" }
        AppButton { width: parent.width; text: "Add water"; symbol: "drop.fill"; variant: "primaryBlue" }
        AppButton { width: parent.width; text: "Enable notifications"; variant: "primaryOrange" }
        AppButton { width: parent.width; text: "Log to journal"; enabled: false }
    }
    Example {
        label: "Small, and a text too long for its place"
        AppButton { width: 140; text: "Try again"; small: true }
        AppButton { width: 200; text: "Add the selected foods to breakfast"; small: true }
    }
    Example {
        label: "With the keyboard on them"
        Row {
            x: 5
            spacing: 20
            AppButton { width: 160; small: true; text: "Add (2)"; FocusRing { shown: true } }
            IconButton { symbol: "plus"; text: "Add"; FocusRing { shown: true } }
            AppSwitch { on: true; text: "Reminders"; FocusRing { shown: true } }
        }
    }
    Example {
        label: "Round"
        Row {
            spacing: 12
            Repeater {
                model: ["xmark", "chevron.left", "calendar", "gearshape.fill", "plus"]
                IconButton {
                    required property string modelData
                    symbol: modelData
                    text: modelData
                }
            }
            FavoriteButton { onClicked: isFavorite = !isFavorite }
        }
        Row {
            spacing: 12
            FavoriteButton { isFavorite: true; onClicked: isFavorite = !isFavorite }
            IconButton { symbol: "trash"; text: "Delete"; color: Theme.semantic.status.critical }
            IconButton { symbol: "plus"; text: "Add"; enabled: false }
        }
    }
}
