import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood
import Nomivo.Views

// Offers to keep the meal that was just logged as a favourite. The content of a sheet; whoever closes it wants it not.
NavPage {
    id: root
    objectName: "favoritesPopup"

    required property int meal
    required property date day

    leading: CloseButton { }

    GoesOn { }
    MealRecapViewModel { id: recap; mealType: root.meal; day: root.day }
    Column {
        x: 16
        width: parent.width - 32
        bottomPadding: 24
        spacing: 12

        AppText {
            width: parent.width
            text: qsTrId("favorite_meal_popup_title")
            style: "title2Emphasized"
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
        }
        AppText {
            width: parent.width
            text: qsTrId("favorite_meal_popup_subtitle")
            style: "headline"
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
        }
        Rectangle {
            anchors.horizontalCenter: parent.horizontalCenter
            width: 64
            height: 64
            radius: 32
            color: Theme.brand.brand100
            AppIcon { anchors.centerIn: parent; name: "Common/like-ico"; size: 30; color: Theme.brand.brand500 }
        }
        AppText {
            width: parent.width
            text: qsTrId("favorite_meal_popup_description")
            style: "body"
            color: Theme.text.secondary
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
        }
        Item { width: 1; height: 1 }
        AppButton {
            objectName: "nameFavorite"
            width: parent.width
            text: qsTrId("favorite_meal_popup_button_add")
            onClicked: naming.open()
        }
    }
    AddFavoriteMealView {
        id: naming
        initialName: recap.title
        store: name => {
            const stored = Storing.succeeded(recap.saveAsFavorite(name))
            if (stored)
                ToastQueue.showText(qsTrId("Added to Favorites"), "heart.fill", ToastStyle.Dimming)
            return stored
        }
        onClosed: if (isConfirmed) root.SheetStack.dismiss()
    }
}
