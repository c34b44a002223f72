import QtQuick
import TovuKoviUIKit
import Nomivo.Profile
import Nomivo.Views

// Logs a weigh-in for today.
NavPage {
    id: root

    readonly property WeightCardViewModel viewModel: WeightCardViewModel { }

    title: qsTrId("Update Weight")
    leading: CloseButton { }
    WeightInputView {
        anchors.fill: parent
        presentation: ProfileInput.Sheet
        onValidated: weight => {
            if (Storing.succeeded(root.viewModel.log(weight)))
                SheetStack.dismiss()
        }
    }
}
