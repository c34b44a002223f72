import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// What all buttons have in common: they are reached with Tab, pressed with Space and Enter, and their text
// is the accessible name. They have no look of their own.
AbstractButton {
    padding: 0
    focusPolicy: Qt.StrongFocus
    Accessible.name: text
}
