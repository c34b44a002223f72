import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Onboarding
import Nomivo.Views

// Offers to use the health data of this computer.
OnboardingStep {
    id: root

    readonly property AppleHealthSyncModel model: AppleHealthSyncModel {
        onUnavailable: ToastQueue.showText(qsTrId("onboarding.appleHealth.unavailable"))
        onAnswered: root.next()
    }

    lead: picture
    bottomBar: [
        ContinueButton {
            text: qsTrId("onboarding.appleHealth.sync")
            onClicked: root.model.sync()
        },
        LaterButton {
            text: qsTrId("onboarding.appleHealth.maybeLater")
            onClicked: root.next()
        }
    ]

    Spacer { visible: !root.isWide }
    Item {
        id: picture
        Layout.fillWidth: true
        Layout.preferredWidth: 1
        Layout.bottomMargin: root.isWide ? 0 : 48
        implicitHeight: tiles.height
        Row {
            id: tiles
            anchors.centerIn: parent
            spacing: 16
            Tile { AppIcon { anchors.centerIn: parent; name: "Common/healthkit-ico"; size: 56; color: Theme.favorite } }
            AppIcon {
                anchors.verticalCenter: parent.verticalCenter
                name: "arrow.left.arrow.right"
                size: 28
                color: Theme.brand.brand500
            }
            Tile { Picture { anchors.centerIn: parent; width: 56; height: 56; name: "Common/logo-nutrition" } }
        }
    }
    OnboardingHeader {
        title: qsTrId("onboarding.appleHealth.title")
        subtitle: qsTrId("onboarding.appleHealth.subtitle")
        isBeside: root.isWide
    }
    Spacer { visible: !root.isWide }
    Spacer { visible: !root.isWide }

    component Tile: CardSurface {
        width: 96
        height: 96
        radius: 24
        shadowBlur: 12
        shadowY: 4
    }
}
