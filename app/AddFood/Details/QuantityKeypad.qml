import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// Ten digits, a decimal point and a fraction bar; beside them one key that deletes and one that confirms.
// The keyboard's own keys do the same wherever the focus is, so that a click takes it from nothing.
Row {
    id: root

    property bool isConfirmEnabled: true
    property string decimalPoint: ","
    property real keyHeight: 52

    signal digit(int value)
    signal decimal()
    signal fraction()
    signal deleteLast()
    signal confirm()

    spacing: 8

    // The key below the last finger. Two thumbs overlap, and what they type stands in the order in which they came down.
    property Key held

    component Key: AbstractButton {
        id: key

        signal typed()
        property bool isTyped: false // before its finger has left

        property string symbol
        property real symbolSize: 22
        property color ink: Theme.text.primary
        property color fill: Theme.solid.label5

        focusPolicy: Qt.NoFocus
        opacity: enabled ? 1 : 0.4
        scale: down ? 0.96 : 1
        Accessible.name: text
        onPressed: {
            if (root.held !== key && root.held?.pressed && !root.held.isTyped) {
                root.held.isTyped = true
                root.held.typed()
            }
            root.held = key
        }
        onCanceled: isTyped = false
        onClicked: {
            if (!isTyped)
                typed()
            isTyped = false
        }
        Behavior on scale { EaseMotion { time: 80 } }

        contentItem: Item {
            AppText {
                anchors.centerIn: parent
                visible: !key.symbol
                text: key.text
                font: Typography.face("semiBold", 20 + Theme.textGrowth)
                color: key.ink
            }
            AppIcon {
                anchors.centerIn: parent
                visible: key.symbol
                name: key.symbol
                size: key.symbolSize
                color: key.ink
            }
        }
        background: Rectangle {
            radius: 12
            color: key.fill
            Rectangle {
                anchors.fill: parent
                radius: parent.radius
                color: Theme.solid.label10
                opacity: key.down ? 1 : key.hovered ? 0.5 : 0
                Behavior on opacity { EaseMotion { time: 80 } }
            }
        }
    }

    Grid {
        id: digits

        readonly property real keyWidth: (root.width - 2 * root.padding - actions.width - 3 * root.spacing) / 3

        columns: 3
        spacing: root.spacing

        Repeater {
            model: [1, 2, 3, 4, 5, 6, 7, 8, 9]
            Key {
                required property int modelData
                objectName: "digit" + modelData
                width: digits.keyWidth
                height: root.keyHeight
                text: modelData
                onTyped: root.digit(modelData)
            }
        }
        Key {
            width: digits.keyWidth
            height: root.keyHeight
            text: root.decimalPoint
            Accessible.name: qsTrId("quantity_decimal")
            onTyped: root.decimal()
        }
        Key { width: digits.keyWidth; height: root.keyHeight; text: "0"; onTyped: root.digit(0) }
        Key {
            width: digits.keyWidth
            height: root.keyHeight
            text: "/"
            Accessible.name: qsTrId("quantity_fraction")
            onTyped: root.fraction()
        }
    }
    Column {
        id: actions
        width: 96
        spacing: root.spacing

        Key {
            width: parent.width
            height: 2 * root.keyHeight + root.spacing
            symbol: "delete.left"
            text: qsTrId("quantity_delete")
            objectName: "deleteLast"
            autoRepeat: true
            onTyped: root.deleteLast()
        }
        Key {
            width: parent.width
            height: 2 * root.keyHeight + root.spacing
            symbol: "checkmark"
            symbolSize: 28
            ink: Theme.text.contrast
            fill: Theme.brand.brand500
            enabled: root.isConfirmEnabled
            text: qsTrId("quantity_confirm")
            objectName: "confirmQuantity"
            onTyped: root.confirm()
        }
    }
}
