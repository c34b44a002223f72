import QtQuick
import DesignSystem

// A text whose passages between two "**" stand out.
AppText {
    property string markedText
    property string emphasisStyle: style
    property color emphasisColor: color

    text: Typography.emphasized(markedText, emphasisStyle, emphasisColor, Theme.textGrowth)
    textFormat: Text.RichText
    wrapMode: Text.Wrap
}
