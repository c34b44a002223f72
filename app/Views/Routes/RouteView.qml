import QtQuick
import Nomivo.Views

// A piece of another feature as a part of this page: RouteView { name: "weekStrip" }
Loader {
    required property string name
    // The properties that it begins with.
    property var properties: ({})

    Component.onCompleted: setSource(Routes.find(name).address, properties)
}
