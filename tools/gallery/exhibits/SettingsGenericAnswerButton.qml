import QtQuick
import DesignSystem
import TovuKoviUIKit

// A large answer. Alone it fills with colour when it is chosen; as one of several it has a check mark.
PlainButton {
    id: root

    property string subtitle
    property string picto
    property bool selectable: false
    property bool isSelected: false
    readonly property bool isFilled: isSelected && !selectable

    implicitHeight: Math.max(72, texts.height + 24)
    scale: down ? 0.95 : 1
    Accessible.description: subtitle
    checkable: true
    autoExclusive: !selectable
    Spoken.checked: isSelected
    Behavior on scale { SpringMotion { settlesIn: 0.4; damping: 0.6; velocity: 0.6 } }

    component Disc: PathStroke {
        property alias symbol: glyph.name
        property alias ink: glyph.color
        anchors.verticalCenter: parent.verticalCenter
        height: width
        shape: PathStroke.SoftSquare
        lineWidth: 0
        AppIcon { id: glyph; anchors.centerIn: parent; size: parent.width * 0.6 }
    }

    contentItem: Item {
        Disc {
            x: 16
            width: 40
            visible: root.picto
            symbol: root.picto
            fillColor: root.isFilled ? TovuKoviUIKitConfig.secondaryColor : Theme.kit.gray2
            ink: root.isFilled ? Theme.text.contrast : root.isSelected ? TovuKoviUIKitConfig.primaryColor : Theme.kit.gray9
        }
        Column {
            id: texts
            anchors.verticalCenter: parent.verticalCenter
            x: root.picto ? 76 : 30
            width: parent.width - x - (root.selectable ? 60 : 30)
            spacing: 2
            AppText {
                width: parent.width
                text: root.text
                style: "headline"
                color: root.isFilled ? Theme.text.contrast : Theme.kit.gray9
                wrapMode: Text.Wrap
            }
            AppText {
                width: parent.width
                visible: text
                text: root.subtitle
                style: "callout"
                color: root.isFilled ? Theme.text.contrast : Theme.kit.gray6
                wrapMode: Text.Wrap
            }
        }
        Disc {
            x: parent.width - width - 20
            width: 26
            visible: root.selectable
            symbol: "checkmark"
            fillColor: root.isSelected ? TovuKoviUIKitConfig.primaryColor : Theme.kit.gray2
            ink: root.isSelected ? Theme.text.contrast : Theme.kit.gray2
        }
    }
    background: RoundedBox {
        radius: 20
        color: root.isFilled ? TovuKoviUIKitConfig.primaryColor
               : root.hovered ? Qt.tint(Theme.kit.gray1, Theme.surface.hover) : Theme.kit.gray1
        FocusRing { shown: root.visualFocus }
    }
}
