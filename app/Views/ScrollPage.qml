import QtQuick
import QtQuick.Controls.Basic

// A page that scrolls.
Flickable {
    contentWidth: width
    flickableDirection: Flickable.VerticalFlick
    boundsBehavior: Flickable.DragOverBounds
    ScrollIndicator.vertical: ScrollIndicator { }
}
