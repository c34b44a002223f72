import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

// Asks for the height, in centimetres or in feet and inches. In a sheet the unit is that of the settings.
ProfileInput {
    id: root

    property double heightCm: BodyInputs.heightCm()
    property bool isMetric: BodyInputs.usesMetricHeight()

    signal validated(double centimeters)
    signal unitChanged(bool isMetric)

    title: qsTrId("onboarding.height.title")
    subtitle: qsTrId("onboarding.profileInputs.subtitle")
    footnote: qsTrId("settings_units_hint")
    wideHeight: 456
    ruler: ruler
    onConfirmed: validated(heightCm)

    UnitToggle {
        Layout.alignment: Qt.AlignHCenter | Qt.AlignTop
        visible: !root.isSheet
        isMetric: root.isMetric
        metricLabel: "cm"
        imperialLabel: "ft"
        name: root.title
        onToggled: metric => {
            root.isMetric = metric
            ruler.begin()
            root.unitChanged(metric)
        }
    }
    // The room grows with the page, the ruler only as far as one can look along it.
    Item {
        Layout.fillWidth: true
        Layout.fillHeight: true
        Layout.minimumHeight: ruler.lowest
        Layout.preferredHeight: root.isSheet ? 320 : 260
        RulerPicker {
            id: ruler
            objectName: "ruler"
            // Afresh only for another unit: where the ruler stands is its own matter.
            function begin() { config = Selectors.height(root.isMetric, root.heightCm) }
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width
            height: Math.min(parent.height, 480)
            focus: true
            accessibleName: root.title
            Component.onCompleted: begin()
            onValueSelected: value => root.heightCm = BodyInputs.centimeters(value, root.isMetric)
        }
    }
}
