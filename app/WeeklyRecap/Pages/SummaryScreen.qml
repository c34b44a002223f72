import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Views
import Nomivo.WeeklyRecap

// The week in three figures, and what to take into the next one.
RecapPage {
    id: root

    readonly property summaryFigures figures: RecapFigures.summary(store.context)
    readonly property recapChoices choices: store.choices
    readonly property bool celebrates: figures.isGreat && !choices.isReplay

    bottomRoom: 176
    takesKeyboard: true
    onEntered: figures.enter(celebrates)

    SummaryStars {
        parent: root
        page: root
        x: root.columnX
        y: root.columnY - 18
        width: root.columnWidth
    }
    Loader {
        parent: root
        width: root.width
        height: 700
        active: root.celebrates && root.on && !root.isStill
        sourceComponent: FallingConfetti { }
    }

    Arrival {
        Layout.topMargin: 40
        Layout.leftMargin: 44
        Layout.rightMargin: 44
        page: root
        after: 50
        response: 0.55
        damping: 0.7
        from: 0.92
        RecapText { text: root.figures.title; face: "bold"; size: 36; lineHeight: 0.92 }
    }
    Arrival {
        Layout.topMargin: 8
        Layout.leftMargin: 40
        Layout.rightMargin: 40
        page: root
        after: 200
        time: 400
        RecapText { text: root.figures.subtitle; size: 16; color: Theme.text.secondary }
    }
    RowLayout {
        Layout.topMargin: 26
        Layout.leftMargin: 16
        Layout.rightMargin: 16
        spacing: 10
        Repeater {
            model: root.figures.tiles
            Arrival {
                id: tile
                required property int index
                required property summaryTile modelData
                Layout.preferredWidth: 1
                page: root
                after: 300 + 80 * index
                response: 0.45
                damping: 0.7
                from: 0.9
                Rectangle {
                    Layout.fillWidth: true
                    implicitHeight: 70
                    radius: 16
                    color: Theme.background.secondary
                    ColumnLayout {
                        anchors.centerIn: parent
                        width: parent.width - 8
                        spacing: 0
                        CountText {
                            visible: !tile.modelData.text
                            page: root
                            value: tile.modelData.value
                            isChange: tile.modelData.isChange
                            size: 22
                            after: tile.after
                        }
                        RecapText { text: tile.modelData.text; face: "bold"; size: 22 }
                        RecapText {
                            text: tile.modelData.label
                            size: 12.5
                            color: Theme.text.tertiary
                            wrapMode: Text.NoWrap
                            fontSizeMode: Text.HorizontalFit
                            minimumPixelSize: 9
                        }
                    }
                }
            }
        }
    }
    Arrival {
        Layout.topMargin: 12
        visible: root.figures.lastFocus
        page: root
        after: 500
        time: 400
        Row {
            Layout.alignment: Qt.AlignHCenter
            spacing: 6
            AppIcon { name: "checkmark.circle.fill"; size: 16; color: Theme.brand.brand500 }
            Text {
                text: root.figures.lastFocus
                Spoken.text: text
                textFormat: Text.PlainText
                font: Typography.face("medium", 13 + Theme.textGrowth)
                color: Theme.text.tertiary
            }
        }
    }
    RecapAside {
        page: root
        Arrival {
            page: root
            after: 600
            time: 350
            Heading { text: root.figures.focusTitle }
        }
        Repeater {
            model: root.figures.focus
            Arrival {
                id: focusPlace
                required property int index
                required property recapPick modelData
                Layout.leftMargin: 16
                Layout.rightMargin: 16
                Layout.bottomMargin: 8
                page: root
                after: 700 + 80 * index
                time: 350
                from: 0.97
                PickRow {
                    objectName: "focusPick"
                    text: focusPlace.modelData.title
                    detail: focusPlace.modelData.detail
                    picked: root.choices.focus.includes(focusPlace.index)
                    canPick: !root.choices.isReplay
                    onClicked: root.store.toggleFocus(focusPlace.index)
                }
            }
        }
        Arrival {
            Layout.leftMargin: 16
            Layout.rightMargin: 16
            visible: root.figures.recos.length > 0
            page: root
            after: 1000
            time: 350
            from: 0.97
            KoviRecommendations { store: root.store; recos: root.figures.recos }
        }
    }
    Spacer { minimum: 16 }

    component Heading: RecapText {
        Layout.topMargin: 24
        Layout.bottomMargin: 10
        Layout.leftMargin: 20
        Layout.rightMargin: 20
        face: "semiBold"
        size: 17
        horizontalAlignment: Text.AlignLeft
        Accessible.role: Accessible.Heading
    }
}
