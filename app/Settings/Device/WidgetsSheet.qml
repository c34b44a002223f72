import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Settings
import Nomivo.Views

// Shows what the widgets look like, and lays those that are missing on the desktop, each at its place at the right
// edge.
WidgetsPopupView {
    id: root

    DesktopWidgets { id: desktop }

    onAction: {
        let y = 48
        for (let i = 0; i < WidgetKinds.kinds.length; ++i) {
            const kind = WidgetKinds.kinds[i]
            const size = WidgetKinds.size(kind.families[0])
            if (!desktop.has(kind.name))
                desktop.put(kind.name, kind.families[0], Qt.point(Screen.virtualX + Screen.width - size.width - 24, y))
            y += size.height + 16
        }
        if ([Window.Maximized, Window.FullScreen].includes(root.Window.visibility))
            ToastQueue.showText(qsTrId("widget_behind"))
        SheetStack.dismiss()
    }
}
