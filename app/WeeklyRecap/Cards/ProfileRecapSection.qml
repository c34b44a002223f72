import QtQuick
import DesignSystem
import Nomivo.Views
import Nomivo.WeeklyRecap

// The weekly recap on the profile, with the way to earlier ones.
Loader {
    id: root

    required property SheetCoordinator coordinator
    readonly property HomeRecapModel model: HomeRecapModel

    active: model.store && model.available
    visible: active
    sourceComponent: HomeSection {
        title: qsTrId("recap.section.title")
        RecapSlot { width: parent.width; model: root.model; roomy: true }
        PlainButton {
            id: all
            objectName: "allRecaps"
            visible: root.model.store.hasRecap || root.model.earlier.count > 0
            anchors { right: parent.right; rightMargin: -8 } // the arrow ends where the card does
            padding: 4
            text: qsTrId("recap.all.link")
            onClicked: root.coordinator.show("allRecaps", { model: root.model })
            contentItem: Row {
                spacing: 2
                AppText { text: all.text; style: "calloutEmphasized"; color: Theme.brand.brand500 }
                AppIcon { anchors.verticalCenter: parent.verticalCenter; name: "chevron.right"; size: 18; color: Theme.brand.brand500 }
            }
            FocusRing { shown: all.visualFocus; radius: 10 }
        }
    }
}
