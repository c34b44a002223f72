import QtQuick
import DesignSystem
import TovuKoviUIKit
import "../frame"

// A sheet of half the window that can be pulled up, with a list and a second screen inside.
Item {
    implicitHeight: 740

    AppButton { width: parent.width; text: "Activities"; onClicked: sheet.open() }
    Sheet {
        id: sheet

        kind: Sheet.Medium
        name: "Activities"
        NavStack {
            id: stack
            initialItem: NavPage {
                title: "Activities"
                flickable: list
                leading: CloseButton { }
                trailing: NavigationButton {
                    symbol: "plus"
                    text: "Add activity"
                    onClicked: stack.push(details, { title: "New activity" })
                }
                ListView {
                    id: list
                    anchors.fill: parent
                    leftMargin: 20
                    rightMargin: 20
                    spacing: 12
                    model: ["Running", "Cycling", "Swimming", "Yoga", "Hiking", "Tennis", "Rowing", "Climbing", "Dance", "Golf"]
                    delegate: Rectangle {
                        id: row
                        required property string modelData
                        width: ListView.view.width - 40
                        height: 64
                        radius: 16
                        color: Theme.background.elevatedSecondary
                        AppText { x: 16; anchors.verticalCenter: parent.verticalCenter; text: row.modelData; style: "headline" }
                        MouseArea { anchors.fill: parent; onClicked: stack.push(details, { title: row.modelData }) }
                    }
                }
            }
        }
    }
    Component {
        id: details
        NavPage {
            AppText { x: 20; y: 12; text: "45 minutes, 320 kcal" }
        }
    }
    Component.onCompleted: sheet.open()
}
