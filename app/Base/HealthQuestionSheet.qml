import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Base
import Nomivo.Views

// Asks which health data the application may use, whenever the health store wants to know.
Sheet {
    id: root

    readonly property HealthQuestionViewModel viewModel: HealthQuestionViewModel { }

    kind: Sheet.Fitted
    name: qsTrId("health.question.title")
    item: viewModel.isAsked
    onDismissed: viewModel.dismiss()

    Flickable {
        id: page
        implicitHeight: column.height
        contentHeight: column.height
        boundsBehavior: Flickable.DragOverBounds

        Column {
            id: column
            x: 16
            width: page.width - 32
            topPadding: 24
            bottomPadding: 16
            spacing: 24

            Column {
                width: parent.width
                spacing: 8
                AppIcon {
                    anchors.horizontalCenter: parent.horizontalCenter
                    name: "Common/healthkit-ico"
                    size: 48
                    color: Theme.favorite
                }
                AppText {
                    width: parent.width
                    text: qsTrId("health.question.title")
                    style: "title2"
                    horizontalAlignment: Text.AlignHCenter
                    wrapMode: Text.Wrap
                }
                AppText {
                    width: parent.width
                    text: qsTrId("health.question.text")
                    color: Theme.text.secondary
                    horizontalAlignment: Text.AlignHCenter
                    wrapMode: Text.Wrap
                }
            }
            CardSurface {
                width: parent.width
                height: rows.height
                Column {
                    id: rows
                    width: parent.width
                    Repeater {
                        model: root.viewModel.items
                        Item {
                            id: row
                            required property healthItem modelData
                            required property int index
                            width: rows.width
                            height: 52
                            Hairline {
                                visible: row.index > 0
                                x: 16
                                width: parent.width - 32
                            }
                            Column {
                                x: 16
                                anchors.verticalCenter: parent.verticalCenter
                                AppText { text: row.modelData.name; style: "body" }
                                AppText { text: row.modelData.use; style: "subheadline"; color: Theme.text.tertiary }
                            }
                            AppSwitch {
                                anchors { right: parent.right; rightMargin: 16; verticalCenter: parent.verticalCenter }
                                text: row.modelData.name
                                on: true
                                onFlipped: now => {
                                    on = now
                                    root.viewModel.setAllowed(row.modelData.kind, now)
                                }
                            }
                        }
                    }
                }
            }
            Column {
                width: parent.width
                spacing: 8
                AppButton {
                    objectName: "allow"
                    width: parent.width
                    text: qsTrId("health.question.allow")
                    Component.onCompleted: forceActiveFocus(Qt.PopupFocusReason)
                    onClicked: root.viewModel.allow()
                }
                PopupButton {
                    width: parent.width
                    text: qsTrId("health.question.deny")
                    ink: Theme.text.secondary
                    onClicked: root.viewModel.deny()
                }
            }
        }
    }
}
