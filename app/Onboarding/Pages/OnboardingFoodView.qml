import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Onboarding
import Nomivo.Views

// What food has a part in.
OnboardingStep {
    id: root

    lead: hero
    bottomBar: ContinueButton { onClicked: root.next() }

    OnboardingHero {
        id: hero
        size: Qt.size(335, 180)
        minScale: 0.5
        Picture { anchors.fill: parent; name: "Onboarding/food" }
    }
    Spacer { visible: !root.isWide; minimum: 24 }
    CardSurface {
        Layout.fillWidth: true
        Layout.preferredWidth: 1
        implicitHeight: card.height + 32
        radius: 24

        Column {
            id: card
            x: 16
            y: 16
            width: parent.width - 32
            spacing: 16

            AppText {
                width: parent.width
                text: qsTrId("onboarding.food.title")
                style: "title1"
                wrapMode: Text.Wrap
                Accessible.role: Accessible.Heading
            }
            AppText {
                width: parent.width
                text: qsTrId("onboarding.food.affects")
                style: "bodyLarge"
                color: Theme.solid.neutral600
                wrapMode: Text.Wrap
            }
            Repeater {
                model: [
                    { emoji: "⚖️", text: qsTrId("onboarding.food.weight") },
                    { emoji: "🧠", text: qsTrId("onboarding.food.moodFocus") },
                    { emoji: "😴", text: qsTrId("onboarding.food.sleepQuality") },
                    { emoji: "⚡", text: qsTrId("onboarding.food.energyLevels") },
                    { emoji: "🛡️", text: qsTrId("onboarding.food.immuneSystem") },
                    { emoji: "❤️", text: qsTrId("onboarding.food.longTermHealth") }
                ]
                Row {
                    required property var modelData
                    spacing: 12
                    Emoji { text: parent.modelData.emoji; size: 24 }
                    AppText {
                        anchors.verticalCenter: parent.verticalCenter
                        width: card.width - 36
                        text: parent.modelData.text
                        style: "headline"
                        wrapMode: Text.Wrap
                    }
                }
            }
        }
    }
    Spacer { visible: !root.isWide }
}
