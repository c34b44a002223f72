import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views
import Nomivo.WeeklyRecap

// The weekly recap on home, above the day's figures.
Item {
    id: root

    readonly property HomeRecapModel model: HomeRecapModel

    readonly property bool hasContent: slot.active

    implicitHeight: slot.height

    Loader {
        id: slot
        width: parent.width
        active: root.model.store && root.model.available
        sourceComponent: RecapSlot { model: root.model }
    }
    Sheet {
        id: feature
        name: qsTrId("recap.explainer.title")
        RecapFeatureSheet { }
        onClosed: root.model.markFeatureSeen()
    }
    // Who has read one knows what it is.
    Connections {
        target: root.model.store
        function onIsShownChanged() {
            if (root.model.store.isShown && root.model.isFeatureNew)
                root.model.markFeatureSeen()
        }
    }
    Turn {
        wanted: root.visible && root.model.isFeatureNew
        onCame: feature.open()
    }
}
