import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.WeeklyRecap

// Introduces the weekly recap, once.
RecapSheetPage {
    id: root

    property real shown: 0
    SpringMotion on shown { to: 1; response: 0.5; damping: 0.6 }
    Component.onCompleted: RecapFeel.present()

    Item {
        Layout.fillWidth: true
        implicitHeight: 96
        Repeater {
            model: [[-120, 14, 22], [-86, 48, 15], [110, 8, 18], [84, 44, 24], [136, 52, 14], [-146, 60, 14]]
            RecapShape {
                required property var modelData
                x: parent.width / 2 + modelData[0] - width / 2
                y: modelData[1]
                width: modelData[2]
                height: width
                color: Theme.semantic.goal
                opacity: Math.min(1, root.shown) * 0.8
                scale: root.shown
            }
        }
        Picture {
            anchors.horizontalCenter: parent.horizontalCenter
            width: 84
            height: 84
            name: "WeeklyRecap/calendar-icon"
            scale: 0.6 + 0.4 * root.shown
            opacity: Math.min(1, root.shown)
        }
    }
    EmphasizedText {
        Layout.fillWidth: true
        markedText: qsTrId("recap.feature.title").replace("\n", " ")
        style: "title1Emphasized"
        emphasisStyle: "title1Emphasized"
        emphasisColor: Theme.brand.brand500
        horizontalAlignment: Text.AlignHCenter
    }
    RecapText { Layout.topMargin: 8; text: qsTrId("recap.feature.detail"); color: Theme.text.tertiary }
    RecapInsideList { Layout.fillWidth: true; Layout.topMargin: 28; Layout.leftMargin: 8; Layout.rightMargin: 8 }
}
