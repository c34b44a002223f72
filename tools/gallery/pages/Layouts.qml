import QtQuick
import DesignSystem
import "../frame"

Column {
    id: root
    spacing: 24

    Example {
        label: WindowPosture.wide ? "Wide window" : "Narrow window"
        AppText {
            width: parent.width
            wrapMode: Text.Wrap
            text: "Wide windows show two columns; low ones tighten their spaces."
        }
    }
    Example {
        label: "Rows in the middle"
        CenteredFlow {
            width: parent.width
            Repeater {
                model: ["Peanuts", "Milk", "Gluten", "Eggs", "Shellfish", "Soya", "Sesame", "Celery", "Mustard"]
                GlassCapsule { required property string modelData; text: modelData }
            }
        }
    }
    Example {
        label: "A row of cards that rests with one in the middle"
        Carousel {
            id: carousel
            x: -16
            width: root.width + 32
            height: 140
            itemWidth: 240
            spacing: 0
            leftMargin: 8
            rightMargin: 8
            model: ["Porridge with apple", "Lentil soup", "Salmon and greens", "Rice bowl", "Baked potatoes"]
            delegate: Item {
                required property string modelData
                required property int index
                width: 240
                height: 140
                CardSurface { anchors.fill: parent; anchors.margins: 8 }
                AppText {
                    anchors.centerIn: parent
                    text: parent.modelData
                    style: "headline"
                    color: parent.index === carousel.middleIndex ? Theme.brand.brand500 : Theme.text.primary
                }
            }
        }
    }
    Example {
        label: "Emphasis inside a text"
        EmphasizedText {
            width: parent.width
            style: "bodyLarge"
            emphasisStyle: "bodyLargeEmphasized"
            color: Theme.solid.neutral700
            emphasisColor: Theme.text.primary
            markedText: "You drink **2 litres** a day, which is <more> than **most people** do."
        }
    }
}
