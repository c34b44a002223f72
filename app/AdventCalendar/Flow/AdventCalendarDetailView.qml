import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AdventCalendar
import Nomivo.Views

// The calendar's main page: the snow globe with today's mission, and all days below.
FocusScope {
    id: root

    required property RecipesCoordinatorViewModel coordinator
    property bool moves: true

    // Beyond both ends the page goes on in the colour that it has there.
    Rectangle { anchors.fill: parent; color: Theme.background.elevatedPrimary }
    Rectangle {
        width: parent.width
        height: Math.max(0, hero.height - page.contentY)
        color: AdventPalette.red
    }

    ScrollPage {
        id: page
        anchors.fill: parent
        focus: true
        contentHeight: column.height
        // Under the sheet with all days only its colour is seen.
        opacity: everything.phase === Sheet.Open && !WindowPosture.wide ? 0 : 1
        bottomMargin: WindowPosture.wide ? 0 : allDays.height + 24

        Column {
            id: column
            width: parent.width

            Item {
                id: hero
                width: parent.width
                height: Math.max(458, mission.y + mission.height + 24)

                // The globe may rise above the page, but never hang below.
                Item {
                    y: -1000
                    width: parent.width
                    height: parent.height + 1000
                    clip: true
                    AdventSnowGlobe {
                        anchors.horizontalCenter: parent.horizontalCenter
                        y: 1000
                        field: root
                        moves: root.moves && !everything.isOpen && page.contentY < hero.height
                    }
                }
                AdventMissionCard {
                    id: mission
                    anchors.horizontalCenter: parent.horizontalCenter
                    // A short card leaves the globe its stand.
                    y: isOver ? 326 : 274
                    width: Math.min(560, parent.width - 32)
                    height: implicitHeight
                    onRecipeWanted: Advent.showRecipe(Advent.progress.today, Advent.FromCalendar, root.coordinator)
                    onFoodWanted: method => root.coordinator.show("addFood", {
                        behavior: AddFoodBehavior.ResultConfirmation, method: method, origin: "main button"
                    })
                }
            }

            Column {
                width: parent.width
                topPadding: 16
                bottomPadding: 8
                spacing: 12

                Column {
                    x: 16
                    width: parent.width - 32
                    spacing: 2
                    AppText {
                        text: qsTrId("AdventCalendar.collectionTitle")
                        style: "calloutEmphasized"
                        color: Theme.text.tertiary
                    }
                    AppText {
                        visible: !mission.isOver
                        text: Advent.progress.collectAll
                        style: "headlineEmphasized"
                    }
                }
                AdventProgressBar {
                    x: 16
                    width: parent.width - 32
                    value: Advent.progress.unlocked
                    total: Advent.progress.days
                }
                Loader {
                    width: parent.width
                    sourceComponent: WindowPosture.wide ? grid : row
                }
            }
        }
    }

    component Day: AdventDayCard {
        onClicked: Advent.showRecipe(day.id, Advent.FromCalendar, root.coordinator)
    }
    Component {
        id: row
        AdventDayRow {
            height: 160 + 56
            itemWidth: 160
            delegate: Day { size: 160 }
        }
    }
    // Where there is room, all of them are seen at once.
    Component {
        id: grid
        Grid {
            id: days
            readonly property real cardWidth: Math.floor((width - 2 * leftPadding - (columns - 1) * columnSpacing) / columns)
            leftPadding: 16
            bottomPadding: 16
            columns: width >= 1700 ? 12 : width >= 1100 ? 8 : 6
            columnSpacing: 12
            rowSpacing: 20
            Accessible.role: Accessible.List
            Repeater {
                model: Advent.days
                Day { size: days.cardWidth; focusPolicy: day.isUnlocked ? Qt.StrongFocus : Qt.ClickFocus }
            }
        }
    }

    AdventHeader { width: parent.width; flickable: page }
    PlainButton {
        id: allDays
        objectName: "allDays"
        // Over the page's foot, or beside its second heading where there is room.
        x: WindowPosture.wide ? parent.width - width - 16 : (parent.width - width) / 2
        y: WindowPosture.wide ? hero.height + 10 - page.contentY : parent.height - height - 16
        // In a low window it waits until the mission has scrolled away.
        visible: y > mission.y + mission.height - page.contentY
        width: label.width + 56
        height: WindowPosture.wide ? 44 : 56
        text: qsTrId("AdventCalendar.viewCalendar")
        scale: down ? 0.97 : 1
        Behavior on scale { EaseMotion { time: 120 } }
        onClicked: everything.open()
        contentItem: Item {
            Row {
                id: label
                anchors.centerIn: parent
                spacing: 8
                AppIcon { anchors.verticalCenter: parent.verticalCenter; name: "calendar"; size: 20; color: "white" }
                AppText { text: allDays.text; style: "headline"; color: "white" }
            }
        }
        background: RoundedBox {
            radius: height / 2
            color: AdventPalette.red
            borderWidth: 1
            borderColor: "#33ffffff"
            shadowColor: "#40000000"
            shadowBlur: 12
            shadowY: 4
            FocusRing { shown: allDays.visualFocus }
        }
    }

    Sheet {
        id: everything
        kind: Sheet.Large
        name: qsTrId("AdventCalendar.title")
        color: AdventPalette.red
        roundsContent: false // nothing reaches into its corners
        AdventFullCalendarSheet { moves: root.moves }
    }
}
