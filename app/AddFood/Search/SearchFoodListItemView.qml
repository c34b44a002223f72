import QtQuick
import DesignSystem
import Nomivo.AddFood
import Nomivo.Views

// A food or favourite meal to pick: its face, name and amount, and a round button that picks it.
Item {
    id: root
    objectName: "foodRow"

    required property searchFoodRow row
    property bool showsDivider: false

    signal clicked()
    signal toggled()

    implicitHeight: Math.max(56, texts.height) + 24
    // Readers tell of a row, not of a button, that it's ticked.
    Accessible.role: Accessible.ListItem
    Accessible.name: row.name
    Accessible.description: Typography.spoken(row.subtitle)
    Accessible.checkable: true
    Accessible.checked: row.isSelected
    Accessible.onPressAction: root.clicked()

    Rectangle {
        anchors { fill: parent; leftMargin: -8; rightMargin: -8; topMargin: 4; bottomMargin: 4 }
        radius: 14
        color: Theme.solid.label5
        visible: area.containsPress || root.activeFocus
        FocusRing { shown: root.activeFocus; gap: 0 }
    }
    MouseArea {
        id: area
        anchors.fill: parent
        onClicked: root.clicked()
    }
    FoodImageView {
        id: picture
        anchors.verticalCenter: parent.verticalCenter
        cornerRadius: 8
        imageUrl: root.row.imageUrl
        emoji: root.row.emoji
        categoryColor: root.row.categoryColor
    }
    Column {
        id: texts
        anchors {
            left: picture.right
            leftMargin: 12
            right: tick.left
            rightMargin: 12
            verticalCenter: parent.verticalCenter
        }
        spacing: 2
        AppText {
            width: parent.width
            text: root.row.name
            style: "calloutEmphasized"
            wrapMode: Text.Wrap
            maximumLineCount: 5
            elide: Text.ElideRight
        }
        AppText {
            width: parent.width
            visible: text
            text: Typography.bulletLines(root.row.subtitle, font, width)
            style: "subheadline"
            color: Theme.text.secondary
            wrapMode: Text.Wrap
            maximumLineCount: 3
            elide: Text.ElideRight
        }
    }
    IconButton {
        id: tick
        objectName: "select"
        anchors { right: parent.right; verticalCenter: parent.verticalCenter }
        diameter: 36
        symbol: root.row.isSelected ? "checkmark" : "plus"
        color: root.row.isSelected ? Theme.text.contrast : Theme.text.primary
        fill: root.row.isSelected ? Theme.brand.brand500 : Theme.solid.label5
        // The keyboard stands on the row.
        focusPolicy: Qt.NoFocus
        text: root.row.isSelected ? qsTrId("Deselect") : qsTrId("Select")
        Accessible.description: root.row.name
        onClicked: root.toggled()
        onDoubleClicked: { } // which picks once, and doesn't drop it again
    }
    Hairline {
        anchors.bottom: parent.bottom
        width: parent.width
        visible: root.showsDivider
    }
}
