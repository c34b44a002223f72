import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.Recipes
import Nomivo.Views

// Large cards of recipes, in one column or, in a wide window, in several. Fills its parent but for the margin.
GridView {
    id: root

    required property real margin
    property real gap: 16
    // Of a card, in widths
    property real ratio: 1
    property real maxHeight: Infinity
    property string cardName

    readonly property real innerWidth: parent ? parent.width - 2 * margin : 0
    readonly property int columns: ResultsColumns.count(innerWidth, Math.max(leastHeight, maxHeight), WindowPosture.wide)
    readonly property real cardWidth: (innerWidth - (columns - 1) * gap) / columns
    // However low the page is, the dish can be seen above a name of two lines.
    readonly property real leastHeight: 260 + 5 * Theme.textGrowth
    readonly property real cardHeight: Math.min(cardWidth, Math.max(leastHeight, Math.min(cardWidth * ratio, maxHeight)))

    signal recipeClicked(int id)

    // The last card of a row has its gap, too.
    anchors { fill: parent; leftMargin: margin; rightMargin: margin - gap }
    topMargin: 4
    bottomMargin: 24
    cellWidth: cardWidth + gap - 0.01
    cellHeight: cardHeight + gap
    keyNavigationEnabled: false
    boundsBehavior: Flickable.DragOverBounds
    ScrollBar.vertical: PageScrollBar { }

    delegate: Item {
        id: cell
        required property recipeCard recipe
        width: root.cellWidth
        height: root.cellHeight
        BigRecipeCard {
            objectName: root.cardName
            width: root.cardWidth
            height: root.cardHeight
            isSmall: Math.min(width, height) < 300
            recipe: cell.recipe
            onClicked: root.recipeClicked(recipe.id)
        }
    }
}
