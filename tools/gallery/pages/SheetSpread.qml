import QtQuick
import DesignSystem
import TovuKoviUIKit

// A sheet with room for two columns, which stand one below the other in a narrow window.
Item {
    implicitHeight: 740

    AppButton { width: parent.width; text: "Recipe"; onClicked: sheet.open() }
    Sheet {
        id: sheet

        kind: Sheet.Spread
        name: "Recipe"
        NavPage {
            title: "Apple pie"
            flickable: page
            leading: CloseButton { }
            AdaptiveColumns {
                id: page
                anchors.fill: parent
                primary: Column {
                    padding: 16
                    spacing: 8
                    AppText { text: "Ingredients"; style: "title3" }
                    Repeater { model: ["6 apples", "200 g flour", "100 g butter"]; AppText { required property string modelData; text: modelData } }
                }
                secondary: Column {
                    padding: 16
                    spacing: 8
                    AppText { text: "Steps"; style: "title3" }
                    Repeater { model: ["Peel", "Knead", "Bake"]; AppText { required property string modelData; text: modelData } }
                }
            }
        }
    }
    Component.onCompleted: sheet.open()
}
