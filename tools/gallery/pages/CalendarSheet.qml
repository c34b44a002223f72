import QtQuick
import DesignSystem
import Exhibits
import Nomivo.Calendar

// The application's calendar of a month as a sheet from the upper edge.
Item {
    implicitHeight: 740

    AppButton { y: 620; width: parent.width; text: "Calendar"; onClicked: sheet.open() }
    CalendarSheetPresenter { id: sheet }
    Component.onCompleted: sheet.open()
}
