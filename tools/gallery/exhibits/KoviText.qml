import QtQuick
import DesignSystem
import Exhibits
import TovuKoviUIKit

// A text with emphasis and links, from its tags or from Markdown.
AppText {
    id: root

    property string markup

    // Rich text has no other way to colour its links.
    text: "<style>a:link { color: " + TovuKoviUIKitConfig.primaryColor + " }</style>" + MarkupText.styled(markup)
    textFormat: Text.RichText
    wrapMode: Text.Wrap
    onLinkActivated: link => MarkupText.open(link)

    HoverHandler { cursorShape: root.hoveredLink ? Qt.PointingHandCursor : Qt.ArrowCursor }
}
