import DesignSystem

// The light of the camera: the flash for a photo, else the torch.
IconButton {
    property bool isOn: false

    objectName: "light"
    symbol: isOn ? "bolt.fill" : "bolt.slash.fill"
    text: qsTrId("camera_light")
    color: "white"
    fill: "#66000000"
}
