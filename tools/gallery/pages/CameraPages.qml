import QtQuick
import Exhibits
import Nomivo.AddFood

// A page that only takes a photo, and one that only reads a code.
Item {
    implicitHeight: 640

    Rectangle { anchors.fill: parent; color: "#303030" }
    TakePhotoView { width: parent.width / 2; height: parent.height }
    ScanBarcodeView { x: parent.width / 2; width: parent.width / 2; height: parent.height }
}
