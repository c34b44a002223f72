import QtQuick
import QtQuick.Layouts
import Nomivo.WeeklyRecap

// What a page draws or offers: among its texts, or beside them in a wide window.
ColumnLayout {
    id: root

    required property RecapPage page
    default property alias content: holder.data

    visible: !page.isWide
    spacing: 0

    ColumnLayout {
        id: holder
        parent: root.page.isWide ? root.page.side : root
        spacing: 0
    }
}
