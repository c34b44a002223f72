import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Onboarding
import Nomivo.Views

// What the application does, on three cards.
OnboardingStep {
    id: root

    lead: header
    bottomBar: ContinueButton { onClicked: root.next() }

    OnboardingHeader { id: header; title: qsTrId("onboarding.nomivoInfos.title"); style: "title1"; isBeside: root.isWide }
    Spacer { visible: !root.isWide; minimum: 24 }
    ColumnLayout {
        Layout.fillWidth: true
        Layout.preferredWidth: 1
        spacing: 12
        RowLayout {
            Layout.fillWidth: true
            spacing: 12
            Feature {
                picture: "Onboarding/pellix-scan"
                title: qsTrId("onboarding.nomivoInfos.scan")
                GlassCapsule { x: 35 - width / 2; y: 35 - height / 2; fontSize: 11; text: qsTrId("onboarding.nomivoInfos.chicken") }
                GlassCapsule { x: 125 - width / 2; y: 45 - height / 2; fontSize: 11; text: qsTrId("onboarding.nomivoInfos.lettuce") }
                GlassCapsule { x: 25 - width / 2; y: 85 - height / 2; fontSize: 11; text: qsTrId("onboarding.nomivoInfos.broccoli") }
                GlassCapsule { x: 120 - width / 2; y: 105 - height / 2; fontSize: 11; text: qsTrId("onboarding.nomivoInfos.bulgur") }
                GlassCapsule { x: 75 - width / 2; y: 132 - height / 2; fontSize: 12; bold: true; text: root.coordinator.energyText(432) }
            }
            Feature {
                picture: "Onboarding/pellix-track"
                title: qsTrId("onboarding.nomivoInfos.track")
            }
        }
        Feature {
            pictureSize: Qt.size(320, 130)
            picture: "Onboarding/pellix-meals"
            title: qsTrId("onboarding.nomivoInfos.cook")
        }
    }
    Spacer { visible: !root.isWide }

    component Feature: CardSurface {
        id: card

        property string picture
        property size pictureSize: Qt.size(150, 150)
        property string title
        // On the picture
        default property alias labels: stage.data

        Layout.fillWidth: true
        Layout.preferredWidth: 1
        implicitHeight: caption.y + caption.height + 16
        radius: 24

        Item {
            id: stage
            width: card.pictureSize.width
            height: card.pictureSize.height
            scale: (card.width - 32) / width
            transformOrigin: Item.TopLeft
            x: 16
            y: 16
            Picture { anchors.fill: parent; name: card.picture }
        }
        AppText {
            id: caption
            y: stage.y + stage.height * stage.scale + 12
            width: parent.width
            text: card.title
            style: "title4"
            horizontalAlignment: Text.AlignHCenter
        }
    }
}
