import Exhibits
import TovuKoviUIKit
import Nomivo.Calendar

// The month calendar as a sheet that drops from the upper edge, where there is no button to open it at.
Sheet {
    kind: Sheet.Top
    name: qsTrId("calendar.month")

    CalendarViewController {}
}
