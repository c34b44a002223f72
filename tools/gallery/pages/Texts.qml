import QtQuick
import DesignSystem

Column {
    id: root

    readonly property var styles: [
        "title1", "title1Emphasized", "title2", "title2Emphasized", "title3", "title3Emphasized", "title4",
        "title4Emphasized", "headline", "headlineEmphasized", "body", "bodyEmphasized", "bodyLarge",
        "bodyLargeEmphasized", "callout", "calloutEmphasized", "callout2", "callout2Emphasized", "subheadline",
        "subheadlineEmphasized", "subheadline2", "subheadline2Emphasized", "footnote", "footnoteEmphasized",
        "caption", "caption2", "caption2Emphasized"
    ]

    spacing: 16

    Repeater {
        model: root.styles
        Column {
            required property string modelData
            width: root.width
            AppText { text: modelData; style: "footnote"; color: Theme.text.tertiary }
            AppText {
                width: parent.width
                text: "1,840 kcal left, and a breakfast of oats, apple and yoghurt still to come"
                style: modelData
                wrapMode: Text.Wrap
            }
        }
    }
}
