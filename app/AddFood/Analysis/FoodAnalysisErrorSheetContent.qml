import QtQuick
import DesignSystem

// What went wrong, in a few words, and one or two ways on.
FocusScope {
    id: root

    property string symbol
    property string title
    property string subtitle
    property string primaryTitle
    // Without a text there is only one button.
    property string secondaryTitle

    // On a dark sheet, whatever the theme.
    property bool isDark: Theme.dark
    readonly property color ink: isDark ? "white" : Theme.text.primary

    signal primaryClicked()
    signal secondaryClicked()

    focus: true
    implicitHeight: column.height
    Accessible.role: Accessible.Notification
    Accessible.name: title
    Accessible.description: subtitle

    Column {
        id: column
        x: 16
        width: parent.width - 32
        topPadding: 32
        bottomPadding: 16
        spacing: 16

        AppIcon {
            anchors.horizontalCenter: parent.horizontalCenter
            name: root.symbol
            size: 40
            color: root.ink
        }
        Column {
            width: parent.width
            spacing: 8
            AppText {
                width: parent.width
                text: root.title
                style: "title3"
                color: root.ink
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
            }
            AppText {
                width: parent.width
                text: root.subtitle
                style: "body"
                color: root.isDark ? "#b3ffffff" : Theme.text.secondary
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
            }
        }
        Item { width: 1; height: 1 }
        AppButton {
            objectName: "primary"
            width: parent.width
            focus: true
            text: root.primaryTitle
            onClicked: root.primaryClicked()
        }
        PlainButton {
            id: secondary
            objectName: "secondary"
            width: parent.width
            height: 44
            visible: text
            text: root.secondaryTitle
            opacity: down ? 0.5 : 1
            onClicked: root.secondaryClicked()
            contentItem: AppText {
                text: secondary.text
                style: "headlineEmphasized"
                color: root.ink
                horizontalAlignment: Text.AlignHCenter
                verticalAlignment: Text.AlignVCenter
                elide: Text.ElideRight
            }
            background: Item { FocusRing { shown: secondary.visualFocus; radius: 12 } }
        }
    }
}
