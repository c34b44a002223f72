import DesignSystem

// What menus and popovers stand on.
RoundedBox {
    radius: 16
    color: Theme.background.elevatedSecondary
    borderWidth: 1
    borderColor: Theme.surface.glassRim
    shadowColor: Theme.dark ? "#80000000" : "#29000000"
    shadowBlur: 24
    shadowY: 6
}
