import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import Nomivo.WeeklyRecap

ApplicationWindow {
    id: root

    property var store

    visible: true
    color: Theme.background.primary
    Loader {
        anchors.fill: parent
        active: !!root.store
        sourceComponent: RecapView { store: root.store }
    }
}
