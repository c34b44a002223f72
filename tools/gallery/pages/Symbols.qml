import QtQuick
import DesignSystem

Flow {
    spacing: 4

    Repeater {
        model: Symbols.names
        Column {
            required property string modelData
            width: 84
            spacing: 4
            AppIcon { anchors.horizontalCenter: parent.horizontalCenter; name: modelData }
            AppText {
                width: parent.width
                text: modelData
                style: "footnote"
                color: Theme.text.tertiary
                wrapMode: Text.WrapAnywhere
                horizontalAlignment: Text.AlignHCenter
            }
        }
    }
}
