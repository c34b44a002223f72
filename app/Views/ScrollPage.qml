import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// A page that scrolls.
Flickable {
    contentWidth: width
    flickableDirection: Flickable.VerticalFlick
    boundsBehavior: Flickable.DragOverBounds
    ScrollBar.vertical: PageScrollBar { }
}
