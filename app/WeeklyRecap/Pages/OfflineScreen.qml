import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Views
import Nomivo.WeeklyRecap

// Stands in for a recap that could not be loaded in advance.
RecapPage {
    id: root

    property bool isLoading: false

    Spacer { }
    Rectangle {
        Layout.alignment: Qt.AlignHCenter
        implicitWidth: 72
        implicitHeight: 72
        radius: 36
        color: Theme.solid.label5
        AppIcon { anchors.centerIn: parent; name: "wifi.slash"; size: 34; color: Theme.text.tertiary }
    }
    RecapText { Layout.topMargin: 12; text: qsTrId("recap.offline.title"); face: "bold"; size: 22 }
    RecapText {
        Layout.topMargin: 8
        Layout.leftMargin: 50
        Layout.rightMargin: 50
        text: qsTrId("recap.offline.body")
        color: Theme.text.tertiary
    }
    AppButton {
        Layout.topMargin: 20
        Layout.fillWidth: false
        Layout.alignment: Qt.AlignHCenter
        enabled: !root.isLoading // one attempt at a time
        busy: root.isLoading
        text: root.isLoading ? qsTrId("recap.offline.loading") : qsTrId("recap.offline.retry")
        onClicked: {
            root.isLoading = true
            attempt.start()
        }
        // Gone with the page, when the recap is closed meanwhile
        Timer { id: attempt; interval: 1100; onTriggered: root.store.resolveOffline() }
    }
    Spacer { }
}
