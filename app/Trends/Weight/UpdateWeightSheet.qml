import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Trends
import Nomivo.Views

// Logs a weigh-in for a day, or changes the one it has.
NavPage {
    id: root

    property date date // today when it is not set
    readonly property UpdateWeightViewModel viewModel: UpdateWeightViewModel { }

    readonly property var nextRoute: viewModel.reachesTarget ? { name: "targetReached", properties: {} }
                                     : viewModel.caution ? { name: "tooLight", properties: { message: viewModel.caution } } : null

    title: viewModel.title
    leading: CloseButton { }

    // The ruler begins with the weight of the day.
    Loader {
        anchors.fill: parent
        focus: true
        Component.onCompleted: {
            if (!isNaN(root.date))
                root.viewModel.day = root.date
            sourceComponent = input
        }
    }
    Component {
        id: input
        WeightInputView {
            presentation: ProfileInput.Sheet
        buttonText: qsTrId("Log Weight")
            weightKg: root.viewModel.weight
            day: root.viewModel.day
            onValidated: weight => {
                if (!Storing.succeeded(root.viewModel.log(weight)))
                    return
                ScreenReader.say(qsTrId("weight_logged_spoken"))
                SheetStack.dismiss()
            }
        }
    }
}
