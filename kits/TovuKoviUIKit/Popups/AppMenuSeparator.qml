import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// Parts the groups of an AppMenu.
MenuSeparator {
    padding: 0
    verticalPadding: 6
    horizontalPadding: 12
    contentItem: Rectangle { implicitHeight: 1; color: Theme.border.separator }
}
