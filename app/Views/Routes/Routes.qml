pragma Singleton
import QtQuick
import Nomivo.Views

// The screens that any feature can open. Their table stands where all features are known; here only its place is.
QtObject {
    id: root

    readonly property QtObject table: {
        const component = Qt.createComponent("qrc:/qt/qml/Nomivo/Base/RouteTable.qml")
        if (component.status === Component.Error)
            console.warn(component.errorString())
        return component.createObject(root)
    }

    // A screen over whatever is there: for what has no page of its own, as a toast.
    signal opened(string name, var properties)
    function open(name, properties) { opened(name, properties) }

    // The ways to add food, as the button of the tab bar offers them.
    signal foodWanted()

    // A feature's own destinations come first.
    function find(name: string, own: var): QtObject {
        for (const destinations of [own ?? [], table.destinations]) {
            for (let i = 0; i < destinations.length; ++i) {
                if (destinations[i].name === name)
                    return destinations[i]
            }
        }
        console.warn("No screen for the route " + name)
        return null
    }
}
