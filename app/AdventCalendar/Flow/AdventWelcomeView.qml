import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AdventCalendar

// What the calendar is, for who opens it for the first time.
AdventFlowScreen {
    id: root

    property bool moves: true

    background: AdventIntroArt { anchors.fill: parent; moves: root.moves }
    art: AdventArtboard {
        anchors.fill: parent
        drawnHeight: 552

        component Piece: Picture {
            property point center
            x: center.x - width / 2
            y: center.y - height / 2
        }
        RoundedBox {
            x: 53
            y: 474
            width: 283
            height: 21
            radius: 10.5
            color: "transparent"
            shadowColor: "#40000000"
            shadowBlur: 12
        }
        RoundedBox {
            x: 200.06 - width / 2
            y: 314.3 - height / 2
            width: mosaic.width + 13
            height: mosaic.height + 13
            radius: 16
            rotation: 1
            color: AdventPalette.card
            AdventMosaic {
                id: mosaic
                x: 6.5
                y: 6.5
                width: 290
                height: implicitHeight
                spacing: 3.4
                radius: 12
                numberSize: 16
                decorative: true
            }
        }
        Piece { name: "AdventCalendar/holly"; center: Qt.point(200, 496); width: 110; height: 71 }
        Piece { name: "AdventCalendar/gift-pink"; center: Qt.point(76, 482); width: 54.88; height: 69.45; rotation: -7.8 }
        Piece { name: "AdventCalendar/gift-pink-large"; center: Qt.point(330, 484); width: 71.76; height: 90.82; rotation: 17.49 }
    }

    Column {
        width: parent.width
        spacing: 16
        FontLoader { id: festive; source: "qrc:/fonts/NomivoFestive.ttf" }
        Text {
            anchors.horizontalCenter: parent.horizontalCenter
            width: Math.min(320, parent.width)
            text: qsTrId("AdventCalendar.title")
            Spoken.text: text
            textFormat: Text.PlainText
            font { family: festive.name; pixelSize: 48 }
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: 30
            color: "white"
            horizontalAlignment: Text.AlignHCenter
            Accessible.role: Accessible.Heading
        }
        AppText {
            width: parent.width
            text: qsTrId("AdventCalendar.welcomeSubtitle")
            style: "headline"
            color: "white"
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
        }
        AdventEndsInLabel { anchors.horizontalCenter: parent.horizontalCenter }
    }
    AppButton {
        objectName: "letsGo"
        width: parent.width
        focus: true
        text: qsTrId("AdventCalendar.letsGo")
        onClicked: Advent.advance()
    }
}
