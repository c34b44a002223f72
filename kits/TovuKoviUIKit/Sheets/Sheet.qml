import QtQuick
import DesignSystem
import TovuKoviUIKit

// The one sheet of the application. Its content is made afresh each time it opens:
//
//     Sheet {
//         id: waterSheet
//         WaterView { onLogged: waterSheet.close() }
//     }
//
// Open it with open(), or bind `item` to an optional value of a view model. Anything inside may call
// SheetStack.dismiss(). In a wide window every kind stands in the middle.
//
// A page of two columns opens as `kind: Sheet.Spread`, which in a narrow window is the same as Sheet.Large. What it
// holds stands side by side by itself, and the shorter column stays in view:
//
//     NavPage {
//         flickable: page
//         AdaptiveColumns {
//             id: page
//             anchors.fill: parent
//             primary: Column { … }
//             secondary: Column { … }
//         }
//     }
SheetPresenter {
    id: root

    default property Component content
    // Of fixed and floating sheets.
    property real sheetHeight: 0
    property color color: Theme.background.elevatedPrimary
    // What a screen reader calls it.
    property string name
    // Without this, the screen behind stays in use.
    property bool isBlocking: true
    property bool showCloseButton: false
    property color closeButtonBackgroundColor: Theme.kit["dark-8"]
    // Asked by the round close button alone; false keeps the sheet open.
    property var closeHandler: null
    readonly property bool wide: WindowPosture.wide
    // For content that reaches into the corners, as a picture at the top does.
    property bool roundsContent: wide && (kind === Sheet.Large || kind === Sheet.Page || kind === Sheet.Spread || kind === Sheet.Medium)

    // What a full sheet grows out of, and shrinks back into; without it, it comes from below.
    property Item origin: null

    property QtObject view: null

    onPhaseChanged: {
        if (phase === SheetPresenter.Opening) {
            // By its file: what only an open sheet needs is not loaded with every screen that has one.
            view = Qt.createComponent(kind === Sheet.Full ? "FullSheetView.qml" : "SheetView.qml")
                     .createObject(root, { sheet: root })
            panel = view.panel
            view.appear()
            ScreenReader.enter(name)
        } else if (phase === SheetPresenter.Closing) {
            view.leave()
        } else if (phase === SheetPresenter.Closed) {
            view.end()
            view = null
        }
    }
}
