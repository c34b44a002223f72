import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AdventCalendar
import Nomivo.Views

// All days at once. A recipe that is opened here lies over it.
FocusScope {
    id: root

    property bool moves: true

    clip: true // in a wide window there is something below

    AdventSnowGlobe {
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -196 }
        field: root
        moves: root.moves && !recipe.isOpen
    }
    ScrollPage {
        id: page
        anchors { fill: parent; topMargin: header.height }
        clip: true
        focus: true
        contentHeight: mosaic.height + 16 + 180
        AdventMosaic {
            id: mosaic
            anchors.horizontalCenter: parent.horizontalCenter
            y: 16
            width: Math.min(560, parent.width - 32)
            height: implicitHeight
            onOpened: day => Advent.showRecipe(day, Advent.FromCalendar, recipe.coordinator)
        }
    }
    AdventHeader { id: header; width: parent.width }
    RouteSheet { id: recipe; coordinator: RecipesCoordinatorViewModel { } }
}
