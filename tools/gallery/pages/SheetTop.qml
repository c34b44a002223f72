import QtQuick
import DesignSystem
import Exhibits
import TovuKoviUIKit

// A sheet that drops from the upper edge, with the kit's calendar of a month: it follows the month's height.
Item {
    implicitHeight: 740

    AppButton { y: 620; width: parent.width; text: "Calendar"; onClicked: sheet.open() }
    Sheet {
        id: sheet
        kind: Sheet.Top
        name: "Calendar"
        KoviCalendarView { shouldShowDot: day => day.getDay() === 1 }
    }
    Component.onCompleted: sheet.open()
}
