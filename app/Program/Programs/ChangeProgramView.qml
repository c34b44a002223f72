import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Program
import Nomivo.Views

// All programs; a click follows another one.
NavPage {
    id: root
    objectName: "programs"

    readonly property ProgramChoices choices: ProgramChoices { }

    title: qsTrId("planning_selectPlan")
    flickable: page
    leading: CloseButton { }

    ScrollPage {
        id: page
        anchors.fill: parent
        focus: true
        contentHeight: list.height

        Column {
            id: list
            x: 16
            width: page.width - 32
            topPadding: 12
            bottomPadding: 24
            spacing: 15
            Repeater {
                model: root.choices.programs
                ProgramTile {
                    required property programCard modelData
                    objectName: "program"
                    width: list.width
                    program: modelData
                    isCurrent: root.choices.current === modelData.id
                    Spoken.selected: isCurrent
                    onClicked: if (Storing.succeeded(root.choices.start(modelData.id))) root.SheetStack.dismiss()
                }
            }
        }
    }
}
