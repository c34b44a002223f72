import QtQuick
import DesignSystem
import Nomivo.Settings

// A row that only says something.
SettingsRowLabel {
    width: parent ? parent.width : 0
    hasLine: y > 0
    Spoken.text: [title, value, subtitle].filter(text => text).join(", ")
}
