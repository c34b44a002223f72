import QtQuick
import DesignSystem

// The heart that keeps or lets go a favourite. The owner follows toggled() by setting "on".
IconButton {
    id: root

    property bool on: false

    signal toggled(bool on)

    symbol: on ? "heart.fill" : "heart"
    color: on ? Theme.favorite : Theme.text.primary
    checkable: true
    Spoken.checked: on
    onClicked: toggled(!on)
}
