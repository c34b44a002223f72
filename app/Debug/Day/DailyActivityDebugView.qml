import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.Debug
import Nomivo.Views

// How home comes to the figures of the day on screen, and from there what they would be for somebody else.
NavStack {
    id: root

    objectName: "dailyActivity"
    initialItem: NavPage {
        id: page

        readonly property DailyActivityDebugViewModel day: DailyActivityDebugViewModel { }

        title: "Daily Activity"
        flickable: flickable
        leading: CloseButton { }
        trailing: IconButton {
            objectName: "whatIf"
            symbol: "slider.horizontal.3"
            text: "What if"
            onClicked: root.push("DailyActivityWhatIfView.qml")
        }
        Component.onCompleted: day.fetch()
        StackView.onActivated: day.fetch()

        ScrollPage {
            id: flickable
            anchors.fill: parent
            contentHeight: column.height + 32
            Column {
                id: column
                x: 16
                y: 8
                width: parent.width - 32
                spacing: 24
                Rectangle {
                    width: parent.width
                    height: header.height + 32
                    radius: 12
                    color: Theme.surface.cardBackground
                    Column {
                        id: header
                        x: 16
                        y: 16
                        width: parent.width - 32
                        spacing: 8
                        AppText { width: parent.width; text: page.day.title; style: "headline"; wrapMode: Text.Wrap }
                        Row {
                            width: parent.width
                            spacing: 16
                            component Tile: Column {
                                property string title
                                property string value
                                property string subtitle
                                width: (parent.width - 32) / 3
                                spacing: 2
                                AppText { text: parent.title.toUpperCase(); style: "subheadline"; color: Theme.text.secondary }
                                AppText { width: parent.width; text: parent.value; style: "title4"; fontSizeMode: Text.HorizontalFit; minimumPixelSize: 9 }
                                AppText { visible: text; text: parent.subtitle; style: "subheadline"; color: Theme.text.tertiary }
                            }
                            Tile { title: "Eaten"; value: page.day.eaten }
                            Tile { title: "Burned"; value: page.day.burned }
                            Tile { objectName: "remaining"; title: "Remaining"; value: page.day.remaining; subtitle: "target − eaten" }
                        }
                        AppText {
                            width: parent.width
                            text: "Burned is shown alongside the donut but is <b>not</b> subtracted from remaining."
                            textFormat: Text.StyledText
                            style: "subheadline"
                            color: Theme.text.secondary
                            wrapMode: Text.Wrap
                        }
                    }
                }
                Repeater {
                    model: page.day.cards
                    DebugCardView {
                        required property var modelData
                        width: column.width
                        card: modelData
                    }
                }
            }
        }
    }
}
