import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

// Tells which goals a day has and what their rings mean.
IconButton {
    objectName: "goalsHelp"
    diameter: 32
    symbolSize: 18
    symbol: "questionmark"
    text: qsTrId("goals.welcome.open")
    onClicked: welcome.open()

    Sheet {
        id: welcome
        kind: Sheet.Large
        name: qsTrId("daily.goals")
        DailyGoalsWelcome { onFinished: welcome.close() }
    }
}
