import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.WeeklyRecap

// Shows a recap over the whole window while it is open. It grows out of the card that opened it.
Sheet {
    id: root

    required property RecapStore store
    // Of several pages that show one recap, the one on screen opens it.
    property bool isHere: true

    kind: Sheet.Full
    color: Theme.background.primary
    name: qsTrId("recap.intro.title")

    readonly property Connections following: Connections {
        target: root.store
        function onIsShownChanged() {
            if (root.store.isShown && root.isHere)
                root.open()
        }
        // What it told at the end is still to be read.
        function onTold(text) {
            if (!root.store.isShown && root.isHere)
                ToastQueue.showText(text)
        }
    }

    RecapView { store: root.store }
}
