import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Profile
import Nomivo.Views

// The profile that all apps of the family share, with the pages behind its cards.
NavStack {
    id: root

    readonly property string title: qsTrId("profile.title")

    initialItem: BundleProfilePage {
        onBalanceWanted: root.push(balance)
        onDetailsWanted: root.push(details)
    }

    Component { id: balance; CaloriesBalancePage { } }
    Component {
        id: details
        NavPage {
            title: qsTrId("profile.header.title")
            backgroundColor: Theme.background.primary
            flickable: page
            Rectangle { anchors.fill: parent; color: Theme.background.primary }
            ScrollPage {
                id: page
                anchors.fill: parent
                contentHeight: person.height + 32
                RouteView { id: person; name: "profileDetails"; x: 16; y: 16; width: parent.width - 32 }
            }
        }
    }
}
