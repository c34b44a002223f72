import QtQuick
import TovuKoviUIKit
import Nomivo.Views

// In a sheet that follows something the user logged: who goes on to the next food needn't close it first.
Item {
    id: root

    Shortcut {
        sequences: [StandardKey.New]
        onActivated: {
            root.SheetStack.dismiss()
            Routes.foodWanted()
        }
    }
}
