import QtQuick
import DesignSystem
import TovuKoviUIKit

// A surface beside its button, for what is no menu.
Item {
    implicitHeight: 400

    IconButton { id: button; anchors.right: parent.right; symbol: "calendar"; text: "Calendar"; onClicked: popover.openAt(button) }
    Popover {
        id: popover
        name: "Calendar"
        Column {
            padding: 8
            spacing: 8
            AppText { text: "December 2026"; style: "headline" }
            Grid {
                columns: 7
                spacing: 4
                Repeater {
                    model: 31
                    AppText {
                        required property int index
                        width: 32
                        height: 32
                        text: index + 1
                        style: "callout"
                        color: index === 30 ? Theme.brand.brand500 : Theme.text.primary
                        horizontalAlignment: Text.AlignHCenter
                        verticalAlignment: Text.AlignVCenter
                    }
                }
            }
        }
    }
    Component.onCompleted: Qt.callLater(() => popover.openAt(button))
}
