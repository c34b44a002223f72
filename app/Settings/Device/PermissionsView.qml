import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Settings
import Nomivo.Views

// What Nomivo may do and know on this device. Each switch holds at once.
NavPage {
    id: root

    title: qsTrId("settings_permissions")
    leading: CloseButton { }
    flickable: page

    ScrollPage {
        id: page
        anchors.fill: parent
        implicitHeight: column.height
        contentHeight: column.height

        Column {
            id: column
            x: 16
            width: page.width - 32
            topPadding: 16
            bottomPadding: 24
            spacing: 16

            SettingsSection {
                SettingsToggleRow {
                    objectName: "allowNotifications"
                    symbol: "bell.fill"
                    title: qsTrId("settings_notifications")
                    subtitle: qsTrId("settings_notifications_subtitle")
                    on: notifications.isOn
                    onToggled: on => notifications.isOn = on
                    NotificationSwitch { id: notifications }
                }
            }
            SettingsSection {
                visible: health.items.count > 0
                footnote: qsTrId("settings_healthKit_footnote")
                SettingsToggleRow {
                    objectName: "allowHealth"
                    symbol: "heart.fill"
                    title: qsTrId("settings_healthKit")
                    on: health.isOn
                    onToggled: on => Storing.succeeded(health.allowAll(on))
                    HealthPermissions { id: health }
                }
                Repeater {
                    model: health.items
                    SettingsToggleRow {
                        required property healthItem item
                        objectName: "allowHealth" + item.kind
                        title: item.name
                        subtitle: item.use
                        on: item.isAllowed
                        onToggled: on => Storing.succeeded(health.allow(item.kind, on))
                    }
                }
            }
        }
    }
}
