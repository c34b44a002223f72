import QtQuick
import DesignSystem
import Nomivo.Trends

// Why there are no steps, and how there could be.
Item {
    id: root

    signal allowed()

    implicitHeight: column.height + 32

    Column {
        id: column
        anchors.centerIn: parent
        width: parent.width
        spacing: 8

        Row {
            anchors.horizontalCenter: parent.horizontalCenter
            spacing: 6
            AppIcon { anchors.verticalCenter: parent.verticalCenter; name: "heart.text.square.fill"; size: 22; color: Theme.semantic.steps }
            AppText { anchors.verticalCenter: parent.verticalCenter; text: qsTrId("Trends.health.access.title"); style: "headline" }
        }
        TrendBeginning {
            width: parent.width
            text: qsTrId("Trends.health.access.message")
            buttonText: qsTrId("Trends.health.access.button")
            onBegun: root.allowed()
        }
    }
}
