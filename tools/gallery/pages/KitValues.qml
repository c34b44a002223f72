import QtQuick
import DesignSystem
import TovuKoviUIKit
import "../frame"

Column {
    spacing: 24

    Example {
        label: "Backgrounds of workouts"
        Grid {
            columns: Math.floor(parent.width / 176)
            spacing: 12
            Repeater {
                model: ["running", "cycling", "walking", "swimming", "tennis", "hiking", "soccer", "americanFootball",
                    "basketball", "baseball", "other", "fitness"]
                KitImage {
                    required property string modelData
                    name: "Activity/Background/" + modelData
                    AppText { x: 12; y: 12; text: parent.modelData; style: "headlineEmphasized"; color: "white" }
                }
            }
        }
    }
    Example {
        label: "The family"
        Row {
            spacing: 12
            Repeater {
                model: ["fitness-logo", "nutrition-logo", "running-logo", "yoga-logo-color", "mental-logo"]
                KitImage { required property string modelData; name: "Kovi/" + modelData }
            }
        }
    }
}
