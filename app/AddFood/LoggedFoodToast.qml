import TovuKoviUIKit
import Nomivo.Views

// Says what was logged without a review, and opens it.
ToastLabel {
    required property real trackedFoodId

    signal clicked()
    onClicked: Routes.open("foodDetails", { trackedFoodId: trackedFoodId })

    symbol: "checkmark"
}
