import QtQuick
import DesignSystem
import Nomivo.Settings

// A row with a switch. The switch shows what it is given and hands out what the user wants.
SettingsRowLabel {
    id: root

    property bool on: false

    signal toggled(bool on)

    width: parent ? parent.width : 0
    hasLine: y > 0
    accessory: AppSwitch {
        objectName: "switch"
        text: root.title
        on: root.on
        onFlipped: now => root.toggled(now)
    }
}
