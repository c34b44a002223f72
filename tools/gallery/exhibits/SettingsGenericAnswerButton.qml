import QtQuick
import DesignSystem
import TovuKoviUIKit

// A large answer. Alone it fills with colour when it is chosen; as one of several it has a check mark.
PlainButton {
    id: root

    property string subtitle
    property string picto
    // In the place of the icon: "3", "times a week"
    property string iconTitle
    property string iconSubtitle
    property bool selectable: false
    property bool isSelected: false
    readonly property bool isFilled: isSelected && !selectable

    implicitHeight: Math.max(root.iconTitle ? 88 : 72, texts.height + 24)
    scale: down ? 0.95 : 1
    Accessible.description: [iconTitle, iconSubtitle, subtitle].filter(part => part).join(", ")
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
            visible: root.picto && !root.iconTitle
            symbol: root.picto
            fillColor: root.isFilled ? TovuKoviUIKitConfig.secondaryColor : Theme.kit.gray2
            ink: root.isFilled ? Theme.text.contrast
                 : root.isSelected || !root.selectable ? TovuKoviUIKitConfig.primaryColor : Theme.kit.gray9
        }
        Disc {
            x: 16
            width: 64
            visible: root.iconTitle
            fillColor: root.isFilled ? TovuKoviUIKitConfig.secondaryColor : Theme.kit.gray2
            Column {
                anchors.centerIn: parent
                width: parent.width - 8
                component Line: FittingText {
                    width: parent.width
                    visible: text
                    horizontalAlignment: Text.AlignHCenter
                    minimumPixelSize: 9
                }
                Line { text: root.iconTitle; style: "headlineEmphasized"; color: root.isFilled ? Theme.text.contrast : Theme.kit.gray9 }
                Line { text: root.iconSubtitle; style: "subheadline"; color: root.isFilled ? Theme.text.contrast : Theme.kit.gray6 }
            }
        }
        Column {
            id: texts
            anchors.verticalCenter: parent.verticalCenter
            x: root.iconTitle ? 98 : root.picto ? 76 : 30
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
