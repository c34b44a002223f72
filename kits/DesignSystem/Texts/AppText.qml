import QtQuick
import DesignSystem

// A text in one of the named styles. Wrapped lines stand as close as the style says, while the first line's top
// and the last line's foot keep their natural room, so that texts align whatever their style.
Text {
    property string style: "body"
    // Follows the reader's text size in full; the others grow by the same few points whatever their size.
    property bool scalable: false
    // Of a line, in sizes of the typeface
    readonly property real naturalHeight: 1.366
    // The lines of a heading stand closer than those of a text, or it falls apart.
    readonly property real lineStep: wrapMode === Text.NoWrap ? 1
                                     : Math.min(Typography.lineHeight(style), style.startsWith("title") ? 0.9 : Infinity)

    // A wrapped text doesn't end in a single word on a line of its own. One that follows its own implicitWidth sets its
    // paddings to 0, since they are part of that.
    readonly property real spareWidth: wrapMode === Text.NoWrap || fontSizeMode !== Text.FixedSize ? 0
                                       : Typography.spareWidth(text, font, width, maximumLineCount)

    leftPadding: horizontalAlignment === Text.AlignHCenter ? spareWidth / 2 : 0
    rightPadding: horizontalAlignment === Text.AlignHCenter ? spareWidth / 2 : spareWidth
    font: scalable ? Typography.font(style, Theme.textScale) : Typography.font(style, 1, Theme.textGrowth)
    color: Theme.text.primary
    textFormat: Text.PlainText
    Skeleton.covered: true
    Spoken.text: Skeleton.shown ? "" : text
    lineHeight: lineStep
    bottomPadding: lineStep === 1 ? 0 : (1 - lineStep) * naturalHeight * font.pixelSize
}
