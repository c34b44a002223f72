import QtQuick
import DesignSystem
import TovuCalendarUI
import Nomivo.Calendar

// The week strip of home: a week a page, its days beside or under each other. A click asks for a day; the selection
// moves once the health bridge has selected it.
Item {
    id: root

    property bool vertical: false
    // The weekdays stand before the numbers, not above them. So a whole week also fits into a low window.
    property bool isInline: vertical && height < 480
    // What the weeks fade into at both ends of the vertical strip
    property color backgroundColor: Theme.background.primary

    implicitWidth: 64
    implicitHeight: vertical ? 536 : 62
    Accessible.role: Accessible.Pane
    Accessible.name: qsTrId("calendar.week")

    HomeTopCalendarViewModel { id: viewModel }

    // The selected day reaches out of the strip; the neighbour weeks must not be seen.
    Item {
        x: root.vertical ? -8 : 0
        y: root.vertical ? 0 : -8
        width: root.width - 2 * x
        height: root.height - 2 * y
        clip: true

        CalendarWeekView {
            x: -parent.x
            y: -parent.y
            width: root.width
            height: root.height
            pager: viewModel.pager
            vertical: root.vertical
            spacing: 0
            dayDelegate: SelectableDay {
                calendar: viewModel
                showWeekday: true
                isInline: root.isInline
                onClicked: viewModel.select(day.date)
            }
        }
        Fade { visible: root.vertical }
        Fade { visible: root.vertical; isAtFoot: true }
    }

    component Fade: Rectangle {
        property bool isAtFoot: false
        readonly property color clear: Qt.alpha(root.backgroundColor, 0)

        width: parent.width
        height: 16
        y: isAtFoot ? parent.height - height : 0
        gradient: Gradient {
            GradientStop { position: 0; color: isAtFoot ? clear : root.backgroundColor }
            GradientStop { position: 1; color: isAtFoot ? root.backgroundColor : clear }
        }
    }
}
