import DesignSystem

// A round button of a bar. Red when it deletes. Its text is the accessible name.
IconButton {
    property bool destructive: false

    color: destructive ? Theme.semantic.status.critical : Theme.text.primary
    opacity: down ? 0.5 : enabled ? 1 : 0.4
}
