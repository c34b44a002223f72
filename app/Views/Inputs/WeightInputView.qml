import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

// Asks for the weight, in kilograms or in pounds.
ProfileInput {
    id: root

    property double weightKg: BodyInputs.weightKg()
    property bool isMetric: BodyInputs.usesMetricWeight()
    // On which it was weighed; none for the first weight
    property date day

    signal validated(double kilograms)
    signal unitChanged(bool isMetric)

    title: qsTrId("onboarding.weight.title")
    subtitle: qsTrId("onboarding.weight.subtitle")
    wideHeight: 456 // as for the height, so that the switch stands still from one to the other
    ruler: ruler
    showsEnd: doubt.visible
    onConfirmed: {
        const question = doubt.text ? "" : BodyInputs.weightDoubt(weightKg, isMetric, day)
        if (question)
            doubt.text = question
        else
            validated(weightKg)
    }
    onWeightKgChanged: doubt.text = ""
    onIsMetricChanged: doubt.text = ""

    UnitToggle {
        Layout.alignment: Qt.AlignHCenter | Qt.AlignTop
        isMetric: root.isMetric
        metricLabel: "kg"
        imperialLabel: "lbs"
        name: root.title
        onToggled: metric => {
            root.isMetric = metric
            ruler.begin()
            root.unitChanged(metric)
        }
    }
    Spacer { visible: !root.WindowPosture.low }
    RulerPicker {
        id: ruler
        objectName: "ruler"
        function begin() { config = Selectors.weight(root.isMetric, root.weightKg) }
        Layout.fillWidth: true
        Layout.leftMargin: -root.horizontalPadding
        Layout.rightMargin: -root.horizontalPadding
        Layout.fillHeight: true
        Layout.minimumHeight: lowest
        Layout.preferredHeight: 240
        Layout.maximumHeight: 240
        Layout.bottomMargin: doubt.visible ? Math.max(0, doubt.height - doubt.room) : 0
        focus: true
        accessibleName: root.title
        Component.onCompleted: begin()
        onValueSelected: value => root.weightKg = BodyInputs.kilograms(value, root.isMetric)

        // In the room below the numbers, so that nothing moves.
        InputDoubt {
            id: doubt
            readonly property real room: ruler.isCompact ? 0 : 54
            x: root.horizontalPadding
            y: parent.height - room
            width: parent.width - 2 * x
            horizontalAlignment: Text.AlignHCenter
        }
    }
    Spacer { visible: !root.WindowPosture.low }
}
