import QtQuick
import DesignSystem
import TovuKoviUIKit
import "../frame"

Column {
    id: root
    spacing: 24

    Repeater {
        model: WidgetKinds.kinds
        Example {
            id: example
            required property var modelData
            label: modelData.title
            Row {
                spacing: 16
                Repeater {
                    model: example.modelData.families
                    GoalWidget { required property int modelData; kind: example.modelData.name; family: modelData; isSample: true }
                }
            }
        }
    }
    Example {
        label: "The way in"
        WidgetsPopupView { width: Math.min(root.width, 393) }
    }
}
