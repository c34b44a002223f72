import QtQuick
import DesignSystem

// What the balance is, and what it means for the plan.
Column {
    id: root

    property string text

    spacing: 8

    AppText {
        text: qsTrId("Trends.balance.why.title")
        style: "title3Emphasized"
        Accessible.role: Accessible.Heading
    }
    component Paragraph: AppText {
        width: root.width
        style: "body"
        color: Theme.text.secondary
        wrapMode: Text.Wrap
    }
    Paragraph { text: qsTrId("Trends.balance.why.body") }
    Paragraph { text: root.text }
}
