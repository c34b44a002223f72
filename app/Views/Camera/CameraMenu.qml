import QtQuick
import TovuKoviUIKit
import Nomivo.Views

// The cameras of this computer, to choose one.
AppMenu {
    id: root

    property CameraChoice choice: CameraChoice { }

    Instantiator {
        model: root.choice.names.length ? 0 : 1
        delegate: AppMenuItem { text: qsTrId("camera_missing_title"); enabled: false }
        onObjectAdded: (index, object) => root.insertItem(0, object)
        onObjectRemoved: (index, object) => root.removeItem(object)
    }
    Instantiator {
        model: root.choice.names
        delegate: AppMenuItem {
            required property int index
            required property string modelData
            text: modelData
            ticked: index === root.choice.current
            onTriggered: root.choice.choose(index)
        }
        onObjectAdded: (index, object) => root.insertItem(index, object)
        onObjectRemoved: (index, object) => root.removeItem(object)
    }
}
