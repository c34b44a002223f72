import QtQuick
import TovuKoviUIKit
import Nomivo.Calendar

// The month calendar as a screen of its own, for a sheet: titled with the selected day, with a button that closes it.
NavPage {
    title: model.dayTitle
    trailing: CloseButton {}

    CalendarView {
        width: parent.width
        bottomPadding: 16
        viewModel: CalendarViewModel { id: model }
        onFinished: SheetStack.dismiss()
    }
}
