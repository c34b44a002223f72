import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.Program
import Nomivo.Views

// The meal plan: the program that it follows, and the meals of seven days.
NavPage {
    id: root
    objectName: "mealPlan"

    required property SheetCoordinator coordinator

    readonly property ProgramViewModel viewModel: ProgramViewModel { }
    readonly property bool wide: WindowPosture.wide
    readonly property real margin: Math.max(16, (width - (wide ? 1168 : 640)) / 2)
    readonly property real innerWidth: width - 2 * margin
    // In a wide window a day's meals take the whole row.
    readonly property real tileWidth: wide ? (innerWidth - 24) / 3 : Math.min(width, 430) * 0.6
    readonly property real pictureHeight: wide ? 220 : tileWidth * 0.85

    function open(meal) {
        if (meal.recipeIds.length > 1)
            coordinator.show("meal", { recipeIds: meal.recipeIds, mealType: meal.mealType, origin: "schedule" })
        else if (meal.recipeIds.length === 1)
            coordinator.show("recipe", { recipeId: meal.recipeIds[0], mealType: meal.mealType, origin: "schedule" })
    }

    title: qsTrId("program_tabbar_item_title")
    flickable: days

    component SectionTitle: Item {
        property alias text: label.text
        property alias subtitle: note.text
        property alias button: holder.data
        width: days.width
        height: Math.max(subtitle ? 48 : 40, texts.height + 4)
        Column {
            id: texts
            x: root.margin
            anchors.verticalCenter: parent.verticalCenter
            width: holder.x - x - 8
            spacing: 2
            FittingText {
                id: label
                width: parent.width
                style: "title3"
                Accessible.role: Accessible.Heading
            }
            FittingText {
                id: note
                width: parent.width
                visible: text
                style: "callout"
                color: Theme.text.secondary
            }
        }
        Row { id: holder; anchors { right: parent.right; rightMargin: root.margin; verticalCenter: parent.verticalCenter } }
    }

    TabsCell {
        id: weekdays
        objectName: "weekdays"

        // The day that was asked for, as long as the page stays there: the last ones don't reach its top.
        property int chosen: -1

        x: root.margin - 21
        y: 4
        width: parent.width - 2 * x
        spacing: root.wide ? 24 : 18
        elements: root.viewModel.weekdays
        spokenElements: root.viewModel.spokenDays
        index: chosen >= 0 ? chosen : Math.round(days.place)
        offsetPercent: chosen >= 0 ? 0 : days.place - index
        leadsIn: chosen > 0 // above the first day stands the program
        onEntered: days.itemAtIndex(chosen)?.nextItemInFocusChain().forceActiveFocus(Qt.TabFocusReason)
        onPicked: index => {
            days.show(index)
            chosen = index
        }
    }
    ListView {
        id: days

        // The day at the top, and how much of it is gone.
        property real place: 0
        // A finger that comes down meanwhile opens no meal.
        readonly property bool glides: glide.running && Math.abs(glide.to - contentY) > 8

        function findPlace() {
            const row = indexAt(1, contentY)
            const item = row < 0 ? null : itemAtIndex(row)
            place = item ? Math.min(count - 1, row + (contentY - item.y) / item.height) : 0
        }
        // Glides to where the day stands at the top.
        function show(row) {
            const from = contentY
            glide.stop()
            positionViewAtIndex(row, ListView.Beginning)
            glide.to = contentY
            contentY = from
            glide.start()
        }

        y: weekdays.y + weekdays.height
        width: parent.width
        height: Math.max(0, parent.height - y) // below 0 it would begin further down
        focus: true
        clip: true
        model: root.viewModel.days
        onContentYChanged: {
            findPlace()
            if (!glide.running)
                weekdays.chosen = -1
        }
        NumberAnimation { id: glide; target: days; property: "contentY"; duration: Motion.reduced ? 0 : 350; easing.type: Easing.OutCubic }
        keyNavigationEnabled: false
        boundsBehavior: Flickable.DragOverBounds
        cacheBuffer: 400
        ScrollBar.vertical: PageScrollBar { }

        header: ListHead {
            list: days
            height: head.height + 24
            Column {
                id: head
                width: parent.width
                topPadding: 8
                spacing: 8
                SectionTitle {
                    text: qsTrId("planning_mealPlan")
                    button: GlassButton {
                        objectName: "changeProgram"
                        size: GlassButton.Small
                        round: false
                        fill: Theme.surface.cardBackground
                        text: qsTrId("planning_changePlan")
                        onClicked: root.coordinator.show("changeProgram")
                    }
                }
                ProgramTile {
                    objectName: "currentProgram"
                    x: root.margin
                    width: root.innerWidth
                    showsDescription: root.wide
                    program: root.viewModel.program
                    onClicked: root.coordinator.show("program", { program: program })
                }
            }
        }
        delegate: Column {
            id: row

            required property plannedDay day
            // As the longest of the day's captions needs it, also while its tile isn't there yet
            readonly property real captionHeight: {
                let height = 0
                for (let i = 0; i < captions.count; ++i)
                    height = Math.max(height, captions.itemAt(i)?.height ?? 0)
                return height
            }

            objectName: "plannedDay"
            width: days.width
            bottomPadding: 24
            spacing: 6

            Repeater {
                id: captions
                model: row.day.meals
                MealCaption {
                    required property plannedMeal modelData
                    visible: false
                    width: root.tileWidth
                    meal: modelData
                }
            }
            SectionTitle { text: row.day.title; subtitle: row.day.energy }
            CarouselCell {
                width: parent.width
                height: root.pictureHeight + 8 + row.captionHeight
                margin: root.margin
                itemWidth: root.tileWidth
                model: row.day.meals
                delegate: MealTile {
                    required property plannedMeal modelData
                    objectName: "plannedMeal"
                    width: root.tileWidth
                    height: parent?.height ?? 0
                    pictureHeight: root.pictureHeight
                    meal: modelData
                    onClicked: root.open(meal)
                }
            }
        }
    }
}
