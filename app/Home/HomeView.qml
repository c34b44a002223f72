import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Home
import Nomivo.Views

// One day: its figures and its meals, in one column or in two, below or beside the days of its week.
Item {
    id: root

    required property HomeCoordinator coordinator

    readonly property HomeViewModel viewModel: HomeViewModel { }
    readonly property bool wide: WindowPosture.wide
    readonly property real stripWidth: wide ? 64 : 0
    // The button back to today covers nothing: it stands beyond the end of the page or, where that is wide, in its bar.
    readonly property real endRoom: (wide ? 24 : 80) + bannerInset
    readonly property real bannerInset: adventBanner.item?.inset ?? 0

    Connections {
        target: root.viewModel
        function onDayChanged() { ScreenReader.say(root.viewModel.dateTitle) }
    }

    component Place: Column { width: parent.width }

    // The advent calendar's present in the bar comes to the keyboard with the bar, its banner after the page.
    Item { id: beforePage; anchors.fill: parent; z: 1 }
    NavPage {
        id: screen
        anchors.fill: parent
        title: root.viewModel.dateTitle
        flickable: page
        leftInset: page.columnMargin
        rightInset: page.columnMargin
        largeTitle: true
        trailing: [
            Item { id: giftPlace; visible: adventBanner.item?.isDocked ?? false; width: adventBanner.item?.foldedSize ?? 0; height: width },
            NavigationButton {
                id: calendarButton
                objectName: "openCalendar"
                symbol: "calendar"
                text: qsTrId("Home.calendar.open")
                onClicked: {
                    root.viewModel.reportOpeningCalendar()
                    calendar.openAt(calendarButton)
                }
            }
        ]

        Loader {
            x: page.columnMargin
            y: 8
            z: 1
            width: root.stripWidth
            height: Math.min(536, page.height - 16)
            active: root.wide
            sourceComponent: RouteView { name: "weekStrip"; properties: ({ vertical: true }) }
        }
        AdaptiveColumns {
            id: page

            KeyboardHints.coveredBelow: root.bannerInset + (root.viewModel.showBackToTodayButton && !root.wide ? 56 : 0)

            anchors.fill: parent
            startRoom: root.stripWidth
            columnsLimit: 1200 - startRoom // all tabs begin at one edge
            overlap: 16
            primary: Column {
                topPadding: 8
                bottomPadding: root.wide ? root.endRoom : 24
                spacing: 16

                Loader {
                    width: parent.width
                    active: !root.wide
                    visible: active
                    sourceComponent: RouteView { name: "weekStrip" }
                }
                HomeSection {
                    width: parent.width
                    Place { id: aboveFigures }
                    HomeDashboardView {
                        id: dashboard
                        width: parent.width
                        coordinator: root.coordinator
                    }
                    Place { id: belowFigures }
                    Loader {
                        width: parent.width
                        active: root.wide && frames.areOver
                        visible: active
                        sourceComponent: RouteView {
                            id: week
                            name: "nutritionWeek"
                            properties: ({ coordinator: root.coordinator })
                            Binding { target: week.item; property: "day"; value: root.viewModel.day }
                            Binding { target: week.item; property: "room"; value: page.height - dashboard.height - 20 - root.endRoom }
                        }
                    }
                }
            }
            secondary: HomeSection {
                topPadding: root.wide ? 8 : 0
                bottomPadding: root.endRoom
                // Beside the day's figures, the first cards of both columns stand on one line.
                title: root.wide ? "" : qsTrId("Home.meals.section.title")
                // Where there are two columns, nothing stands above the figure of the day.
                Place { id: aboveMeals }
                Place { id: belowRecap }
                HomeMealsView {
                    width: parent.width
                    coordinator: root.coordinator
                }
            }
        }
    }

    // The figures of the day don't wait for those of its week.
    FirstFrames { id: frames }
    RouteView {
        id: recap
        parent: root.wide ? aboveMeals : aboveFigures
        name: "homeRecap"
        width: parent.width
        visible: item?.hasContent ?? false
    }
    RouteView {
        id: focusCard
        parent: root.wide ? belowRecap : belowFigures
        name: "weekFocus"
        width: parent.width
        visible: item?.active ?? false
        Binding { target: focusCard.item; property: "model"; value: recap.item?.model ?? null }
    }
    RouteView {
        id: adventBanner
        name: "adventBanner"
        parent: item?.isDocked ? beforePage : root
        anchors.fill: parent
        Binding { target: adventBanner.item; property: "isFolded"; value: page.contentY - page.originY > 24 }
        Binding {
            target: adventBanner.item
            property: "dock"
            value: Qt.point(root.width - page.columnMargin - 24 - calendarButton.width - giftPlace.width,
                            screen.barHeight - giftPlace.height - 4) // its bow rises above it
        }
    }
    LazyMenu { id: calendar; source: Routes.find("monthCalendar").address }
    AppButton {
        readonly property bool shown: root.viewModel.showBackToTodayButton
        objectName: "backToToday"
        property real rise: shown ? 1 : 0
        Behavior on rise { SpringMotion { response: 0.4; damping: 0.7 } }

        x: root.wide ? root.width - page.columnMargin - 28 - calendarButton.width - width - (giftPlace.visible ? giftPlace.width + 8 : 0)
                     : (parent.width - width) / 2
        y: root.wide ? (screen.barHeight - height) / 2 : parent.height - (height + 16 + root.bannerInset) * rise
        opacity: root.wide ? Math.min(1, rise) : 1
        width: implicitWidth
        visible: rise > 0
        enabled: shown
        small: true
        text: qsTrId("button_back_to_today")
        onClicked: root.viewModel.backToToday()
    }
}
