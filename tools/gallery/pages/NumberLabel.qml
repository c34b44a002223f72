import QtQuick
import DesignSystem
import TovuKoviUIKit
import "../frame"

Column {
    spacing: 24

    component Amount: Row {
        id: amount
        property string input
        property string unit
        property bool decimals: false
        property alias focuses: label.focusesOnAppear
        spacing: 4
        EditableNumberLabel {
            id: label
            text: input || "0"
            input: amount.input
            isDimmed: !(parseFloat(input) > 0)
            keyboardType: amount.decimals ? KeyInputField.DecimalPad : KeyInputField.NumberPad
            accessibleName: "Amount"
            onProposed: input => amount.input = input
        }
        AppText {
            y: label.baselineOffset - baselineOffset
            text: amount.unit
            style: "title3"
            color: Theme.text.secondary
        }
    }

    Example {
        label: "An amount of water, type into it"
        Amount { input: "250"; unit: "mL"; focuses: true }
        Amount { input: "8.5"; unit: "fl oz"; decimals: true }
    }
    Example {
        label: "Nothing yet"
        Amount { unit: "mL" }
    }
}
