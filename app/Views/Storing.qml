pragma Singleton
import QtQuick
import DesignSystem
import TovuKoviUIKit

// Tells the user when something could not be stored, and passes the answer on:
//
//     if (Storing.succeeded(viewModel.remove()))
//         close()
//
// What others see happen, a screen reader says: the second argument.
QtObject {
    function succeeded(written: bool, spoken = ""): bool {
        if (written)
            ScreenReader.say(spoken)
        else
            tellFailure()
        return written
    }
    function tellFailure() {
        ToastQueue.showText(qsTrId("common_write_failed"), "exclamationmark.triangle.fill")
    }
}
