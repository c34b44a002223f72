import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views
import Nomivo.WeeklyRecap

// The week's recap while there is one to open, else how this week is coming along; with all that opens from there.
Item {
    id: root

    required property HomeRecapModel model
    readonly property RecapStore store: model.store
    property bool roomy: false

    implicitHeight: store.hasRecapToOpen ? card.implicitHeight : progress.implicitHeight
    Behavior on implicitHeight { enabled: root.visible; SpringMotion { response: 0.5 } }

    component Swap: EaseMotion { time: 250 }
    WeeklyRecapCard {
        id: card
        width: parent.width
        store: root.store
        roomy: root.roomy
        opacity: root.store.hasRecapToOpen ? 1 : 0
        visible: opacity > 0
        enabled: root.store.hasRecapToOpen
        Behavior on opacity { Swap { } }
    }
    WeeklyProgressCard {
        id: progress
        width: parent.width
        store: root.store
        opacity: root.store.hasRecapToOpen ? 0 : 1
        visible: opacity > 0
        enabled: !root.store.hasRecapToOpen
        Behavior on opacity { Swap { } }
        onExplained: explainer.open()
    }

    Loader {
        id: banner
        parent: root.Window.contentItem
        x: 10
        z: 10
        width: parent ? Math.min(parent.width - 20, 480) : 0
        active: false
        sourceComponent: InAppBanner { store: root.store; Component.onCompleted: shown = true }
    }
    Connections {
        target: root.model
        function onReleased() {
            banner.active = false // last week's
            news.isUntold = root.visible && !root.model.isFeatureNew // that tells it already
        }
    }
    Turn {
        id: news
        property bool isUntold: false
        wanted: isUntold && root.visible && root.store.hasRecapToOpen && !root.store.isCompleted
        onCame: {
            isUntold = false
            banner.active = true
        }
    }
    RecapPresentation { store: root.store; origin: card; isHere: root.visible }
    Sheet {
        id: explainer
        name: qsTrId("recap.explainer.title")
        RecapExplainerSheet { store: root.store }
    }
}
