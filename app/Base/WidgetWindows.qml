import QtQuick
import TovuKoviUIKit
import Nomivo.Base
import Nomivo.Views

// The user's widgets on the desktop, each a window of its own that outlives the main one.
Instantiator {
    id: root

    required property DesktopWidgets desktop

    // Somebody clicked a widget; the link says where that leads. One without health data shows no figures.
    signal opened(string link, bool missesHealth)

    model: desktop.widgets
    delegate: WidgetWindow {
        onOpened: (link, missesHealth) => root.opened(link, missesHealth)
        onMoved: place => root.desktop.put(widget.id, widget.family, place)
        onReshaped: family => root.desktop.put(widget.id, family, Qt.point(x, y))
        onRemoved: root.desktop.remove(widget.id)
    }
}
