import QtQuick
import DesignSystem
import Nomivo.Views

// A recipe that fills its place with its picture; name and figures stand on the picture.
PressScale {
    id: root

    property recipeCard recipe
    property string label
    // Of half the page that it stands on
    property real maxHeight: width
    property bool isLoading: false

    text: [label, recipe.name, recipe.calories, recipe.duration].filter(part => part).join(", ")
    height: Math.min(width, maxHeight)
    enabled: !isLoading

    component Badge: RoundedBox {
        property alias symbol: icon.name
        property alias text: figure.text

        implicitWidth: row.width + 20
        implicitHeight: 28
        radius: 14
        color: "#80171618"
        Row {
            id: row
            anchors.centerIn: parent
            spacing: 4
            AppIcon { id: icon; anchors.verticalCenter: parent.verticalCenter; size: 15; color: "white" }
            AppText {
                id: figure
                anchors.verticalCenter: parent.verticalCenter
                style: "calloutEmphasized"
                color: "white"
                Skeleton.covered: false
            }
        }
    }

    RecipePicture {
        width: root.width
        height: root.height
        imageUrl: root.recipe.imageUrl
        isLoading: root.isLoading
    }
    Rectangle {
        width: root.width
        height: root.height
        radius: 16
        visible: !root.isLoading
        gradient: Gradient {
            GradientStop { position: 0; color: "#00171618" }
            GradientStop { position: Math.max(0, 1 - 190 / Math.max(1, root.height)); color: "#03171618" }
            GradientStop { position: 1; color: "#e6171618" }
        }
    }
    Column {
        x: 16
        y: root.height - height - 16
        width: root.width - 32
        visible: !root.isLoading
        spacing: 0

        AppText {
            visible: text
            text: root.label
            style: "headline"
            color: "#e6ffffff"
            bottomPadding: 2
        }
        AppText {
            width: parent.width
            text: root.recipe.name
            style: "title2"
            color: "white"
            wrapMode: Text.Wrap
            lineHeight: 0.86
        }
        Row {
            topPadding: 10
            spacing: 8
            Badge { symbol: "flame"; text: root.recipe.calories }
            Badge { visible: root.recipe.duration; symbol: "clock"; text: root.recipe.duration }
        }
    }
}
