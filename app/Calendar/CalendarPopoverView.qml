import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Calendar

// The month calendar beside the button that opens it: openAt(button). Choosing a day closes it.
Popover {
    id: root

    name: qsTrId("calendar.month")
    implicitWidth: Math.max(320, Math.min(390, (parent && parent.Window.width || 390) - 2 * margins))
    // Of the longest month, which decides where it opens. It ends below the weeks that it shows.
    implicitHeight: 470
    height: contentItem.item ? contentItem.item.implicitHeight : implicitHeight
    padding: 0
    background: MenuSurface {
        color: Theme.background.elevatedPrimary
        Accessible.role: Accessible.Dialog
        Accessible.name: root.name
    }

    // Made afresh each time, so that it opens on the selected day.
    contentItem: Loader {
        active: root.visible
        focus: true
        sourceComponent: FocusScope {
            focus: true
            implicitHeight: days.y + days.height + 14

            CalendarViewModel { id: model }
            AppText {
                width: parent.width
                height: 48
                text: model.dayTitle
                style: "bodyEmphasized"
                horizontalAlignment: Text.AlignHCenter
                verticalAlignment: Text.AlignVCenter
            }
            CalendarView {
                id: days
                y: 48
                width: parent.width
                highest: root.parent.Window.height - 2 * root.margins - y - 14
                viewModel: model
                onFinished: root.close()
            }
        }
    }
}
