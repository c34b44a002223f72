pragma Singleton
import QtQuick
import TovuKoviUIKit

// Tells the user when something could not be stored, and passes the answer on:
//
//     if (Storing.succeeded(viewModel.remove()))
//         close()
QtObject {
    function succeeded(written: bool): bool {
        if (!written)
            tellFailure()
        return written
    }
    function tellFailure() {
        ToastQueue.showText(qsTrId("common_write_failed"), "exclamationmark.triangle.fill")
    }
}
