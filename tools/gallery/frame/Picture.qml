import QtQuick
import DesignSystem

// The window that pictures are taken of: nothing but the page, at its full height.
Window {
    id: root

    property alias page: view.page
    property alias appearance: theme.appearance

    visible: true
    width: 393
    height: Math.max(200, view.implicitHeight)
    color: Theme.background.primary

    QtObject {
        id: theme
        property string appearance: "light"
        onAppearanceChanged: Theme.appearance = appearance
    }
    PageView {
        id: view
        width: root.width
        height: Math.max(root.height, implicitHeight)
    }
}
