import QtQuick
import QtQuick.Layouts

// Takes a share of the height that a page leaves free.
Item {
    property real minimum: 0

    Layout.fillHeight: true
    Layout.minimumHeight: minimum
    Layout.preferredHeight: minimum
}
