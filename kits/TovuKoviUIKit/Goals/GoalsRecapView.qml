import QtQuick
import DesignSystem
import TovuKoviUIKit

// How many of the day's goals are reached.
Item {
    id: root

    property int achieved: 0
    property int total: 0

    implicitWidth: texts.x + texts.implicitWidth
    implicitHeight: 40
    Spoken.text: qsTrId("calendar.goals_reached").arg(achieved).arg(total)

    DailyGoalsProgressView {
        achieved: root.achieved
        count: root.total
    }
    GoalTexts {
        id: texts
        x: 52
        width: root.width - x
        title: qsTrId("daily.goals")
        caption: root.achieved + "/" + root.total
    }
}
