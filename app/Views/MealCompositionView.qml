import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// A food of a meal, with a button for what can be done with it.
Item {
    id: root

    property string title
    property string description
    property alias imageUrl: picture.imageUrl
    property alias emoji: picture.emoji
    property alias categoryColor: picture.categoryColor
    // Nothing else on the row has the keyboard, so its button says what the food is.
    property bool speaksByButton: false

    signal moreClicked(Item button)

    function openMenu() { moreClicked(more) }

    implicitHeight: Math.max(picture.height, texts.height)

    FoodImageView { id: picture; anchors.verticalCenter: parent.verticalCenter }
    Column {
        id: texts
        anchors {
            left: picture.right
            leftMargin: 12
            right: more.left
            verticalCenter: parent.verticalCenter
        }
        spacing: 2
        AppText {
            width: parent.width
            text: root.title
            style: "calloutEmphasized"
            wrapMode: Text.Wrap
            maximumLineCount: 5
            elide: Text.ElideRight
        }
        AppText {
            width: parent.width
            text: Typography.bulletLines(root.description, font, width)
            style: "subheadline"
            color: Theme.text.secondary
            wrapMode: Text.Wrap
            maximumLineCount: 5
            elide: Text.ElideRight
        }
    }
    AbstractButton {
        id: more
        objectName: "more"
        anchors { right: parent.right; rightMargin: -12; verticalCenter: parent.verticalCenter }
        width: 44
        height: 44
        text: qsTrId("meal_action_more").arg(root.title)
        focusPolicy: Qt.StrongFocus
        opacity: down ? 0.5 : 1
        Accessible.name: root.speaksByButton ? [root.title, Typography.spoken(root.description), qsTrId("meal_options")].join(", ") : text
        contentItem: AppIcon { name: "Common/more-actions-ico"; size: 44; font.pixelSize: 22; color: Theme.text.tertiary }
        onHoveredChanged: Hints.follow(more)
        background: Rectangle {
            radius: height / 2
            color: more.hovered ? Theme.surface.hover : "transparent"
            FocusRing { shown: more.visualFocus; gap: -6 }
        }
        onClicked: root.moreClicked(more)
    }
}
