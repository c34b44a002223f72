import QtQuick
import DesignSystem
import TovuKoviUIKit

// A message above everything else; the next one waits until it has gone.
Item {
    implicitHeight: 300

    ToastHost { }
    Column {
        y: 40
        width: parent.width
        spacing: 12
        AppButton { width: parent.width; text: "A recipe failed"; onClicked: ToastQueue.showText("This recipe could not be loaded.") }
        AppButton {
            width: parent.width
            text: "A favourite"
            onClicked: ToastQueue.showText("Porridge is among your favourites.", "heart.fill", ToastStyle.Dimming)
        }
    }
    Component.onCompleted: ToastQueue.showText("Porridge with berries is among your favourites.", "heart.fill", ToastStyle.Dimming, 2000)
}
