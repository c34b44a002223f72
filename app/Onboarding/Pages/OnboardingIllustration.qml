import QtQuick
import QtQuick.Layouts
import TovuKoviUIKit
import Nomivo.Onboarding
import Nomivo.Views

// A page that tells one thing: a picture, and a sentence or two below it.
OnboardingStep {
    id: root

    property string picture
    property size pictureSize: Qt.size(335, 232)
    property string title
    property string subtitle
    property string variant: "primary"
    // On the picture, from its upper left corner
    property alias labels: hero.content

    lead: hero
    bottomBar: ContinueButton { variant: root.variant; onClicked: root.next() }

    Spacer { visible: !root.isWide }
    OnboardingHero {
        id: hero
        size: root.pictureSize
        Picture { width: root.pictureSize.width; height: root.pictureSize.height; name: root.picture }
    }
    Spacer { visible: !root.isWide; minimum: 16; Layout.maximumHeight: 40 }
    OnboardingHeader { title: root.title; subtitle: root.subtitle; style: "title1"; spacing: 16; isBeside: root.isWide }
    Spacer { visible: !root.isWide }
}
