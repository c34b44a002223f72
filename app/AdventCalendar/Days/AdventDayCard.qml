import QtQuick
import DesignSystem
import Nomivo.AdventCalendar

// A day with what there is to say about it below: the recipe's name and figures, or when it opens.
PressScale {
    id: root

    required property adventDay day
    // Whether anything opens; else it shakes its head.
    property bool opens: day.isUnlocked
    property real size: 160
    property string textStyle: "callout"
    property int nameLines: 1
    property color ink: Theme.text.primary
    property color factInk: Theme.text.secondary
    property string factStyle: "subheadline"

    objectName: "advent" + day.id
    width: size
    height: column.height
    text: day.spoken
    focusPolicy: ListView.isCurrentItem || activeFocus ? Qt.StrongFocus : Qt.ClickFocus
    onClicked: if (!opens && !Motion.reduced) no.restart()
    radius: size * 0.1
    Accessible.role: day.isUnlocked ? Accessible.Button : Accessible.StaticText

    Shake { id: no; target: root; offsets: [-5, 5, -4, 4, -2, 2, 0]; duration: 350 }

    component Fact: Row {
        id: fact
        property string symbol
        property string value
        spacing: 4
        AppIcon { anchors.verticalCenter: parent.verticalCenter; name: fact.symbol; size: 13; color: root.factInk }
        AppText { text: fact.value; style: root.factStyle; color: root.factInk }
    }

    Column {
        id: column
        width: root.size
        spacing: 8
        AdventDayTile { day: root.day; size: root.size }
        Column {
            width: parent.width
            spacing: 4
            AppText {
                width: parent.width
                text: root.day.isUnlocked ? root.day.name : root.day.caption
                style: root.textStyle
                color: root.ink
                wrapMode: maximumLineCount > 1 ? Text.Wrap : Text.NoWrap
                maximumLineCount: root.day.isUnlocked ? root.nameLines : 2
                elide: Text.ElideRight
            }
            Row {
                visible: root.day.isUnlocked && root.day.name
                spacing: 12
                Fact { symbol: "flame.fill"; value: root.day.energy }
                Fact { symbol: "clock.fill"; value: root.day.duration }
            }
        }
    }
}
