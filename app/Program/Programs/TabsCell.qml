import QtQuick
import QtQuick.Templates as T
import DesignSystem

// Tabs over a row of cards: the mark below them moves as the row does.
//
//     TabsCell { elements: titles; index: row.elementIndex; offsetPercent: row.offsetPercent; onPicked: i => row.show(i) }
Flickable {
    id: root

    property var elements: []
    // What a screen reader says in place of texts that are very short
    property var spokenElements: elements
    property int index: 0
    // On the way to the next tab (up to 1) or to the one before (down to -1)
    property real offsetPercent: 0
    property alias spacing: row.spacing

    // Whether Tab goes from the last tab to what belongs to the one at hand
    property bool leadsIn: false

    signal picked(int index)
    signal entered()

    readonly property Item from: tabs.count > index && index >= 0 ? tabs.itemAt(index) : null
    readonly property Item to: from ? tabs.itemAt(Math.max(0, Math.min(tabs.count - 1, index + Math.sign(offsetPercent)))) : null
    readonly property real way: Math.abs(offsetPercent)

    implicitHeight: 44
    contentWidth: row.width + 42
    flickableDirection: Flickable.HorizontalFlick
    boundsBehavior: Flickable.DragOverBounds
    // The tab comes into view, also once the row has got its width.
    function follow() {
        if (from)
            contentX = Math.max(0, Math.min(from.x + from.width / 2 + 21 - width / 2, contentWidth - width))
    }
    onFromChanged: follow()
    onWidthChanged: follow()
    onContentWidthChanged: follow()
    Behavior on contentX { EaseMotion { time: 200 } }

    Row {
        id: row
        x: 21
        spacing: 24
        Repeater {
            id: tabs
            model: root.elements
            T.RadioButton {
                id: tab
                required property int index
                required property string modelData
                objectName: "tab"
                focusPolicy: Qt.StrongFocus
                implicitWidth: title.implicitWidth
                implicitHeight: 40
                text: modelData
                Accessible.name: root.spokenElements[index] ?? modelData
                Spoken.checked: root.index === index
                Keys.onTabPressed: event => {
                    event.accepted = root.leadsIn && index === tabs.count - 1
                    if (event.accepted)
                        root.entered()
                }
                onClicked: {
                    root.picked(index)
                    ScreenReader.say(Accessible.name)
                }
                contentItem: AppText {
                    id: title
                    text: tab.text
                    style: "calloutEmphasized"
                    color: root.index === tab.index ? Theme.text.primary : Theme.text.tertiary
                    verticalAlignment: Text.AlignVCenter
                }
                background: Item { FocusRing { shown: tab.visualFocus; radius: 8 } }
            }
        }
    }
    Rectangle {
        visible: root.from
        x: root.from ? row.x + root.from.x + (root.to.x - root.from.x) * root.way : 0
        y: 41
        width: root.from ? root.from.width + (root.to.width - root.from.width) * root.way : 0
        height: 3
        radius: 1.5
        color: Theme.brand.brand500
    }
}
