import DesignSystem
import TovuKoviUIKit

// The heart in the bar of a page; filled while what the page shows is a favourite.
NavigationButton {
    property bool isFavorite: false

    KeyboardHints.leavesReturn: !visualFocus // after a click it is the page's again
    symbol: isFavorite ? "heart.fill" : "heart"
    color: isFavorite ? Theme.favorite : Theme.text.primary
    text: isFavorite ? qsTrId("favorite_remove") : qsTrId("Save as favorite")
}
