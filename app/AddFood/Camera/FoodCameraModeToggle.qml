import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import Nomivo.AddFood

// Chooses between photo and barcode: a white capsule slides to the chosen one.
RoundedBox {
    id: root

    property int mode: FoodCameraMode.Photo
    signal selected(int mode)

    implicitWidth: row.width + 8
    implicitHeight: 42
    radius: 21
    color: "#66000000"
    borderWidth: 1
    borderColor: "#26ffffff"
    Accessible.role: Accessible.PageTabList
    Accessible.name: qsTrId("Add food")

    RoundedBox {
        id: capsule
        readonly property Item chosen: row.children[root.mode]
        property bool placed: false
        x: row.x + (chosen ? chosen.x : 0)
        y: 4
        width: chosen ? chosen.width : 0
        height: 34
        radius: 17
        color: "white"
        Later { running: true; onTriggered: capsule.placed = true }
        Behavior on x { enabled: capsule.placed; SpringMotion { response: 0.3; damping: 0.85 } }
        Behavior on width { enabled: capsule.placed; SpringMotion { response: 0.3; damping: 0.85 } }
    }
    component Segment: TabButton {
        id: segment
        required property int value
        property string symbol
        readonly property bool chosen: root.mode === value

        width: content.width + 28
        height: 34
        padding: 0
        checkable: false
        focusPolicy: Qt.StrongFocus
        Accessible.name: text
        Spoken.selected: chosen
        onClicked: root.selected(value)
        contentItem: Item {
            Row {
                id: content
                anchors.centerIn: parent
                spacing: 6
                AppIcon {
                    anchors.verticalCenter: parent.verticalCenter
                    name: segment.symbol
                    size: 18
                    color: segment.chosen ? "black" : "white"
                }
                AppText {
                    anchors.verticalCenter: parent.verticalCenter
                    text: segment.text
                    style: "calloutEmphasized"
                    color: segment.chosen ? "black" : "white"
                }
            }
        }
        background: Item { FocusRing { shown: segment.visualFocus; gap: 0; radius: 17 } }
    }
    Row {
        id: row
        x: 4
        y: 4
        Segment { objectName: "photoMode"; value: FoodCameraMode.Photo; symbol: "fork.knife"; text: qsTrId("meal") }
        Segment { objectName: "barcodeMode"; value: FoodCameraMode.Barcode; symbol: "barcode.viewfinder"; text: qsTrId("barcode") }
    }
}
