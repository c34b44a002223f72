import QtQuick
import DesignSystem
import Nomivo.Views

// Says which made-up person this run shows, and opens the debug menu.
PlainButton {
    id: root

    objectName: "debugMenuButton"
    text: "Debug · " + TesterTools.mockProfile
    Accessible.name: "Debug menu, mock profile " + TesterTools.mockProfile
    onClicked: TesterTools.presentDebugMenu()

    contentItem: Row {
        spacing: 4
        layer.enabled: GraphicsCard.draws
        layer.effect: MockGradient { }
        AppIcon { anchors.verticalCenter: parent.verticalCenter; name: "ladybug.fill"; size: 18; color: "#4338ca" }
        AppText { anchors.verticalCenter: parent.verticalCenter; text: root.text; style: "subheadline2"; color: "#8b3fc4" }
    }
    background: Item { FocusRing { shown: root.visualFocus; radius: 8 } }
}
