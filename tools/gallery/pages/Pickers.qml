import QtQuick
import DesignSystem
import TovuKoviUIKit
import "../frame"

Column {
    spacing: 32

    Example {
        label: "Weight, reached by Tab, and the way from the present to the wanted one"
        RulerPicker {
            width: parent.width
            config: Selectors.weight(true, 70.4)
            Component.onCompleted: forceActiveFocus(Qt.TabFocusReason)
            mainColor: Theme.default.orange
        }
        RulerPicker {
            width: parent.width
            config: Selectors.weight(true, 70, 71.5, "Current")
            mainColor: Theme.default.orange
        }
    }
    Example {
        label: "At the end of the ruler, in pounds"
        RulerPicker {
            width: parent.width
            config: Selectors.weight(false, 20)
            mainColor: Theme.default.orange
        }
    }
    Example {
        label: "Height in centimetres, and in feet and inches"
        RulerPicker { width: parent.width; config: Selectors.height(true, 175); mainColor: Theme.default.orange }
        RulerPicker { width: parent.width; config: Selectors.height(false, 175); mainColor: Theme.default.orange }
    }
    Example {
        label: "Age, and a number of weeks at the start of its range"
        StripPicker { width: parent.width; height: 220; config: Selectors.wholeNumbers("years old", 34, 10, 99) }
        StripPicker { width: parent.width; config: Selectors.wholeNumbers("weeks", 1, 1, 52) }
    }
}
