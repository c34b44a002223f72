import QtQuick
import Qt.labs.platform as Platform

// Nomivo's place among the small icons of the desktop.
Platform.SystemTrayIcon {
    id: root

    property bool hasNews: false
    signal opened()

    visible: true
    tooltip: "Nomivo"
    icon.source: hasNews ? "qrc:/pictures/Common/logo-news.svg" : "qrc:/pictures/Common/logo-nutrition.svg"
    onActivated: reason => {
        if (reason !== Platform.SystemTrayIcon.Context)
            root.opened()
    }
    menu: Platform.Menu {
        Platform.MenuItem { text: qsTrId("tray.open"); onTriggered: root.opened() }
        Platform.MenuItem { text: qsTrId("common_action_quit"); onTriggered: Qt.quit() }
    }
}
