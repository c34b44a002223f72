import QtQuick
import DesignSystem
import TovuKoviUIKit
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
