import QtQuick
import Nomivo.Settings

// A row that only says something.
SettingsRowLabel {
    width: parent ? parent.width : 0
    hasLine: y > 0
    Accessible.role: Accessible.StaticText
    Accessible.name: value ? title + ", " + value : title
}
