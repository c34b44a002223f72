import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// The paragraph at the foot of a page: what the week's figures mean.
RecapText {
    property string marked

    Layout.leftMargin: 32
    Layout.rightMargin: 32
    text: RecapFigures.marked(marked)
    textFormat: Text.StyledText
    size: WindowPosture.wide && Window.height >= 720 ? 18 : 15
    lineHeight: 1.1
    color: Theme.text.secondary
    visible: marked
}
