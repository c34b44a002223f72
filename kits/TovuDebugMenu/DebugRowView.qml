import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import TovuDebugMenu

// How a row of the debug menu looks and is used, by its kind.
PlainButton {
    id: root

    required property DebugRow row
    readonly property bool opens: row.kind === DebugRow.Page || row.kind === DebugRow.Choice && row.choices.length > 0

    objectName: row.title
    text: row.title
    enabled: row.kind === DebugRow.Action || opens || row.isEditable || row.kind === DebugRow.Value
    focusPolicy: row.kind === DebugRow.Action || opens ? Qt.StrongFocus : Qt.NoFocus
    Accessible.description: row.kind === DebugRow.Action ? "" : row.text
    implicitHeight: row.kind === DebugRow.Spacing ? 16 : Math.max(48, content.height + 20)
    Component.onCompleted: row.shown()
    onClicked: {
        if (row.kind === DebugRow.Action)
            row.run()
        else if (row.kind === DebugRow.Page)
            stack().push("DebugPageView.qml", { page: row.page() })
        else if (opens)
            stack().push("DebugChoiceView.qml", { row: row })
    }

    component Step: IconButton {
        objectName: symbol
        anchors.verticalCenter: parent.verticalCenter
        visible: root.row.kind === DebugRow.Number
        diameter: 32
        text: symbol
    }
    component Bound: PlainButton {
        readonly property bool isNumber: root.row.kind === DebugRow.Number
        objectName: text
        anchors.verticalCenter: parent.verticalCenter
        contentItem: AppText { text: parent.text; style: "callout"; color: Theme.brand.brand500 }
        background: Item { FocusRing { shown: parent.parent.visualFocus; radius: 6 } }
    }

    // The navigation around the page that this row stands on.
    function stack() {
        for (let item = parent; item; item = item.parent) {
            if (item.StackView.view)
                return item.StackView.view
        }
        return null
    }

    contentItem: Item {
        Column {
            id: content
            readonly property bool below: root.row.kind === DebugRow.Choice || root.row.kind === DebugRow.Text
                || root.row.kind === DebugRow.Value && title.implicitWidth + value.implicitWidth > root.width - 48
            x: 16
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - 32 - end.width - (end.width ? 8 : 0)
            spacing: 4
            AppText {
                id: title
                width: parent.width
                text: root.row.title
                style: "body"
                color: root.row.kind === DebugRow.Action ? Theme.brand.brand500 : Theme.text.primary
                wrapMode: Text.Wrap
            }
            AppText {
                width: parent.width
                visible: content.below && root.row.kind !== DebugRow.Text
                text: root.row.text
                style: "callout"
                color: Theme.text.tertiary
                wrapMode: Text.Wrap
            }
            Loader {
                width: parent.width
                active: root.row.kind === DebugRow.Text
                visible: active
                sourceComponent: TextField {
                    objectName: "text"
                    text: root.row.text
                    color: Theme.text.primary
                    font: title.font
                    selectByMouse: true
                    Accessible.name: root.row.title
                    background: Rectangle {
                        radius: 8
                        color: Theme.surface.neutral100
                        FocusRing { shown: parent.parent.activeFocus; radius: 8; gap: 0 }
                    }
                    onEditingFinished: root.row.set(text)
                }
            }
        }
        Row {
            id: end
            anchors { right: parent.right; rightMargin: 16; verticalCenter: parent.verticalCenter }
            spacing: 8
            AppText {
                id: value
                anchors.verticalCenter: parent.verticalCenter
                visible: root.row.kind === DebugRow.Value && !content.below || root.row.kind === DebugRow.Number
                text: root.row.text
                style: "callout"
                color: Theme.text.secondary
            }
            AppSwitch {
                objectName: "switch"
                visible: root.row.kind === DebugRow.Switch
                enabled: root.row.isEditable
                text: root.row.title
                on: root.row.value === true
                onFlipped: on => root.row.set(on)
            }
            Bound { text: "min"; visible: isNumber && root.row.isAboveMin; onClicked: root.row.jump(false) }
            Step { symbol: "minus"; onClicked: root.row.step(false) }
            Step { symbol: "plus"; onClicked: root.row.step(true) }
            Bound { text: "max"; visible: isNumber && root.row.isBelowMax; onClicked: root.row.jump(true) }
            IconButton {
                objectName: "clear"
                visible: root.row.kind === DebugRow.Choice && root.row.isClearable && root.row.hasSelection
                diameter: 32
                symbol: "trash"
                color: Theme.semantic.status.critical
                text: "Clear Selection"
                onClicked: root.row.clear()
            }
            AppIcon {
                anchors.verticalCenter: parent.verticalCenter
                visible: root.opens
                name: "chevron.right"
                size: 20
                color: Theme.text.tertiary
            }
        }
    }
    background: Item {
        Hairline {
            x: 16
            width: parent.width - 16
            visible: root.y > 0
            color: Theme.border.separator
        }
        Rectangle {
            anchors { fill: parent; margins: 4 }
            radius: 12
            color: Theme.solid.label5
            opacity: root.focusPolicy && (root.down || root.hovered) ? 1 : 0
        }
        FocusRing { anchors.margins: 4; shown: root.visualFocus; radius: 12 }
    }
}
