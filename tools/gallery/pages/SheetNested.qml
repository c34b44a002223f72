import QtQuick
import DesignSystem
import TovuKoviUIKit

// Two sheets above each other; the inner one closes first.
Item {
    implicitHeight: 740

    AppButton { width: parent.width; text: "Add food"; onClicked: outer.open() }
    Sheet {
        id: outer

        kind: Sheet.Large
        name: "Add food"
        NavPage {
            title: "Breakfast"
            leading: CloseButton { }
            Column {
                width: parent.width
                padding: 20
                AppButton { id: opener; width: parent.width - 40; text: "Change the amount"; onClicked: inner.open() }
            }
            Sheet {
                id: inner

                name: "Amount"
                NavPage {
                    title: "Porridge with berries"
                    leading: CloseButton { }
                    Column {
                        width: parent.width
                        padding: 24
                        spacing: 16
                        AppText { text: "250 g"; style: "title1"; anchors.horizontalCenter: parent.horizontalCenter }
                        AppButton { width: parent.width - 48; text: "Done"; onClicked: inner.close() }
                    }
                }
            }
            Component.onCompleted: inner.open()
        }
    }
    Component.onCompleted: outer.open()
}
