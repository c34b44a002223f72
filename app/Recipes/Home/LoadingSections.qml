import QtQuick
import DesignSystem
import Nomivo.Recipes
import Nomivo.Views

// The shape of the page while its recipes are on their way.
Item {
    id: root

    required property real margin

    clip: true
    Skeleton.active: true

    Column {
        width: parent.width
        topPadding: 4
        spacing: 28

        BigRecipeCard {
            x: root.margin
            width: root.width - 2 * root.margin
            maxHeight: root.height / 2
            isLoading: true
            text: qsTrId("Loading")
        }
        Repeater {
            model: 2
            Column {
                width: root.width
                spacing: 12
                Accessible.ignored: true
                AppText { x: root.margin; text: "Collection title"; style: "title3"; Accessible.ignored: true }
                Row {
                    x: root.margin
                    spacing: 12
                    Repeater {
                        model: Math.ceil(root.width / 252)
                        SmallRecipeCard { isLoading: true; Accessible.ignored: true }
                    }
                }
            }
        }
    }
}
