import QtQuick
import TovuKoviUIKit

// Where a route leads: the file of a screen, and the sheet that it opens in. The file is read when it is needed.
QtObject {
    required property string name
    required property string source // from the folder app/
    readonly property url address: Qt.resolvedUrl("../../" + source)
    property int kind: Sheet.Large
    property real sheetHeight: 0 // of fixed and floating sheets
    property string title        // what a screen reader calls the sheet
}
