import QtQuick
import QtQuick.Templates as T
import DesignSystem
import TovuKoviUIKit

// An app of the family as a small tile, in the colour of the app when it is the chosen one.
T.RadioButton {
    id: root

    // A value of KoviApp
    required property int app
    property bool isSelected: false
    readonly property var look: KoviAppLooks.look(app)
    readonly property color ink: isSelected ? Theme.text.contrast : Theme.kit.gray9

    visible: look.title
    text: look.title
    focusPolicy: Qt.StrongFocus
    Accessible.name: text
    implicitWidth: title.implicitWidth + 38
    implicitHeight: 29
    Spoken.checked: isSelected

    contentItem: Item {
        AppIcon { x: 8; anchors.verticalCenter: parent.verticalCenter; name: root.look.logo; size: 16; color: root.ink }
        AppText { id: title; x: 28; anchors.verticalCenter: parent.verticalCenter; text: root.text; style: "calloutEmphasized"; color: root.ink }
    }
    background: RoundedBox {
        radius: 14.5
        color: root.isSelected ? Theme.ink[root.look.color] : Theme.background.secondary
        FocusRing { shown: root.visualFocus }
    }
}
