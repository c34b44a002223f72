import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Trends
import Nomivo.Views

// The moment for which all the days were: the target weight is reached.
WeighInNews {
    id: root
    objectName: "targetReached"

    property int energyBefore // of a day until now, in kilocalories

    readonly property TargetReachedViewModel viewModel: TargetReachedViewModel { energyBefore: root.energyBefore }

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
