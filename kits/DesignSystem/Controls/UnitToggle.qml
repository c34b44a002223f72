import QtQuick
import DesignSystem

// Switches between metric and imperial units. The owner follows toggled() by setting isMetric.
Segments {
    id: root

    property bool isMetric: true
    property string metricLabel
    property string imperialLabel

    signal toggled(bool metric)

    options: [metricLabel, imperialLabel]
    currentIndex: isMetric ? 0 : 1
    leavesReturn: true
    onPicked: index => toggled(index === 0)
}
