import QtQuick
import DesignSystem
import TovuKoviUIKit
import "../frame"

// A sheet as high as its content: it grows when there is more to say.
Item {
    id: root

    implicitHeight: 740

    Column {
        width: parent.width
        spacing: 12
        AppText { width: parent.width; text: "Two eggs, a slice of rye bread and half an avocado."; wrapMode: Text.Wrap }
        AppButton { id: opener; width: parent.width; text: "Name this meal"; onClicked: sheet.open() }
    }
    Sheet {
        id: sheet

        name: "New favourite meal"
        NavPage {
            title: "New favourite meal"
            leading: CloseButton { }
            Column {
                property bool more: true
                id: column
                width: parent.width
                padding: 24
                topPadding: 8
                spacing: 16
                AppText {
                    width: parent.width - 48
                    text: "Saved meals are found under Favourites, ready to log again."
                    color: Theme.text.secondary
                    wrapMode: Text.Wrap
                }
                AppText {
                    width: parent.width - 48
                    visible: column.more
                    text: "Eggs 140 kcal, rye bread 83 kcal, avocado 160 kcal."
                    color: Theme.text.tertiary
                    wrapMode: Text.Wrap
                }
                AppButton { width: parent.width - 48; text: column.more ? "Less" : "More"; onClicked: column.more = !column.more }
            }
        }
    }
    Component.onCompleted: sheet.open()
}
