pragma Singleton
import QtQuick

// The colours of Advent, the same by day and by night.
QtObject {
    readonly property color red: "#b52b1c"
    readonly property color banner: "#b7322a"
    readonly property color card: "#de4d46"
    readonly property color badge: "#dc2f21"
    readonly property color photo: "#8f1e1a" // until it is there
    readonly property color closed: "#24506f"
    readonly property color gold: "#ffd666"
}
