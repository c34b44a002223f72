import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// A row of an AppMenu: a symbol, a text, and a tick when it is the present choice.
MenuItem {
    id: root

    property string symbol
    property bool ticked: false
    // Red: it deletes something.
    property bool destructive: false
    // That do the same without the menu.
    property string keys
    // Replaces the symbol when set.
    property Component leading
    readonly property color ink: destructive ? Theme.semantic.status.critical : Theme.text.primary
    readonly property string shownSymbol: subMenu && subMenu.symbol ? subMenu.symbol : symbol

    objectName: subMenu ? subMenu.objectName : ""
    implicitWidth: row.implicitWidth + leftPadding + rightPadding
    implicitHeight: 44
    leftPadding: 12
    rightPadding: 12
    spacing: 10
    opacity: enabled ? 1 : 0.4
    Accessible.name: text
    Spoken.checked: ticked

    contentItem: Item {
        Row {
            id: row
            anchors.verticalCenter: parent.verticalCenter
            spacing: root.spacing
            Loader {
                anchors.verticalCenter: parent.verticalCenter
                visible: active
                active: root.leading || root.shownSymbol
                sourceComponent: root.leading ? root.leading : symbolView
            }
            AppText {
                id: label
                anchors.verticalCenter: parent.verticalCenter
                width: Math.min(implicitWidth, 250)
                text: root.text
                style: "bodyLarge"
                color: root.ink
                elide: Text.ElideRight
            }
            // Room for what stands at the other side.
            Item { width: root.keys ? keyNames.width + 8 : 28; height: 1 }
        }
        AppText {
            id: keyNames
            anchors { right: parent.right; verticalCenter: parent.verticalCenter }
            visible: x >= label.x + label.width + 8
            text: root.keys
            style: "callout"
            color: Theme.text.tertiary
        }
        AppIcon {
            anchors { right: parent.right; verticalCenter: parent.verticalCenter }
            visible: root.ticked || root.subMenu
            name: root.subMenu ? "chevron.right" : "checkmark"
            size: 20
            color: root.subMenu ? Theme.text.tertiary : Theme.brand.brand500
        }
    }
    arrow: null
    indicator: null
    background: Rectangle {
        radius: 10
        color: root.highlighted || root.down ? Theme.solid.label5 : "transparent"
        FocusRing { shown: root.visualFocus; gap: -2 }
    }

    Component {
        id: symbolView
        AppIcon { name: root.shownSymbol; size: 20; color: root.ink }
    }
}
