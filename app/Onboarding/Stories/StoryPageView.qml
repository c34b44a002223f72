import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Onboarding

// What one page of a story says, from its drawing or emoji down to its last remark.
Column {
    id: root

    required property onboardingStoryPage page

    spacing: 24

    component Paragraph: AppText {
        width: parent.width
        visible: text
        style: "bodyLarge"
        color: Theme.solid.neutral700
        wrapMode: Text.Wrap
    }

    Picture {
        anchors.horizontalCenter: parent.horizontalCenter
        width: Math.min(parent.width, 320)
        height: visible ? width * 0.66 : 0
        visible: name
        name: root.page.picture
    }
    Emoji { visible: !root.page.picture; text: root.page.emoji; size: 56 }
    Column {
        width: parent.width
        spacing: 16

        Column {
            width: parent.width
            spacing: 8
            AppText {
                width: parent.width
                text: root.page.kicker
                style: "headline"
                color: root.page.isWarning ? Theme.semantic.status.critical : Theme.solid.neutral700
                wrapMode: Text.Wrap
            }
            AppText {
                width: parent.width
                text: root.page.title
                style: "title2"
                wrapMode: Text.Wrap
                Accessible.role: Accessible.Heading
            }
        }
        Paragraph { text: root.page.body }
        Loader {
            width: parent.width
            active: root.page.hasScale
            visible: active
            sourceComponent: BMIScaleCard { }
        }
        Column {
            width: parent.width
            visible: root.page.bullets.length
            spacing: 8
            Repeater {
                model: root.page.bullets
                StoryBulletRow {
                    required property var modelData
                    width: parent.width
                    bullet: modelData
                }
            }
        }
        StoryCalloutCard {
            width: parent.width
            visible: root.page.callout
            emoji: root.page.calloutEmoji
            text: root.page.callout
        }
        Paragraph { text: root.page.bodyFooter }
    }
}
