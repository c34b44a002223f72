import QtQuick
import DesignSystem
import TovuKoviUIKit

AdaptiveColumns {
    id: page
    width: parent.width
    height: 560
    clip: true

    component Card: Rectangle {
        property string title
        width: parent.width
        height: 150
        radius: 16
        color: Theme.surface.cardBackground
        AppText { x: 16; y: 16; text: parent.title; style: "headlineEmphasized" }
    }

    primary: Column {
        padding: 8
        spacing: 12
        Repeater {
            model: ["Calories", "Water"]
            Card { required property string modelData; title: modelData; width: parent.width - 16 }
        }
    }
    secondary: Column {
        padding: 8
        spacing: 12
        Repeater {
            model: ["Breakfast", "Lunch", "Dinner", "Snacks", "Activity"]
            Card { required property string modelData; title: modelData; width: parent.width - 16 }
        }
    }
}
