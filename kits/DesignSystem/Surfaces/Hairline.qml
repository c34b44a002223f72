import QtQuick
import DesignSystem

// A line between two things. Smoothed, since one that comes to lie between two rows of pixels would break or vanish.
Rectangle {
    implicitWidth: 1
    implicitHeight: 1
    antialiasing: true
    color: Theme.border.gray30
}
