import QtQuick
import DesignSystem

// Why there are no steps, and how there could be.
Column {
    id: root

    signal allowed()

    topPadding: 16
    bottomPadding: 16
    spacing: 8

    Row {
        spacing: 6
        AppIcon { anchors.verticalCenter: parent.verticalCenter; name: "heart.text.square.fill"; size: 22; color: Theme.semantic.steps }
        AppText { anchors.verticalCenter: parent.verticalCenter; text: qsTrId("Trends.health.access.title"); style: "headline" }
    }
    AppText {
        width: parent.width
        text: qsTrId("Trends.health.access.message")
        style: "body"
        color: Theme.text.secondary
        wrapMode: Text.Wrap
    }
    AppButton {
        objectName: "allowAccess"
        small: true
        horizontalPadding: 24
        text: qsTrId("Trends.health.access.button")
        onClicked: root.allowed()
    }
}
