import QtQuick
import DesignSystem

// The ground that cards stand on, with its soft shadow.
RoundedBox {
    radius: 16
    color: Theme.background.secondary
    shadowColor: Theme.surface.shadow
    shadowBlur: 6
    shadowY: 2
}
