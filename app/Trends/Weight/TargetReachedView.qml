import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Trends
import Nomivo.Views

// The moment for which all the days were: the target weight is reached.
WeighInNews {
    id: root
    objectName: "targetReached"

    readonly property TargetReachedViewModel viewModel: TargetReachedViewModel { }

    symbol: "flag.checkered"
    heading: viewModel.title
    message: viewModel.text
    buttonText: qsTrId("Trends.targetReached.done")

    Loader {
        anchors.fill: parent
        active: !Motion.reduced
        sourceComponent: FallingConfetti { }
    }
}
