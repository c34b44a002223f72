import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood

// A list of foods or favourite meals to pick from. By keyboard: up and down move, Space picks the row, Return adds it at
// once, the right arrow opens it; up from the first row leads back to the field.
ListView {
    id: root

    required property SearchFoodViewModel viewModel
    // Where the searching is done, above the list.
    required property SearchField field
    property string title

    function enter() {
        if (!count)
            return
        currentIndex = 0
        positionViewAtBeginning()
        forceActiveFocus(Qt.TabFocusReason)
    }

    leftMargin: 16
    rightMargin: 16
    bottomMargin: 24 + keyboard.implicitHeight
    clip: true
    // Each letter brings new rows: none below the edge, and none made afresh.
    cacheBuffer: 0
    reuseItems: true
    currentIndex: -1
    activeFocusOnTab: count > 0 || activeFocus
    keyNavigationEnabled: true
    highlightMoveDuration: 150
    highlightResizeDuration: 0
    boundsBehavior: contentHeight > height ? Flickable.DragAndOvershootBounds : Flickable.StopAtBounds
    Accessible.role: Accessible.Grouping // of a list readers count the rows, and only those in sight are there
    Accessible.name: title
    ScrollBar.vertical: PageScrollBar { }

    KeyboardSpace { id: keyboard; visible: false }
    // A new list begins at its first row.
    Connections {
        target: root.model
        function onRenewed() { placing.start() }
    }
    Later { id: placing; onTriggered: root.positionViewAtBeginning() }

    onActiveFocusChanged: {
        if (activeFocus && currentIndex < 0)
            currentIndex = 0
    }
    // A finger that scrolls wants to see the list; the wheel leaves the typing alone.
    onDraggingChanged: if (dragging) field.focus = false

    header: Item { width: 1; height: 4 }
    delegate: SearchFoodListItemView {
        required property int index

        // A row that waits for its next food isn't drawn, but would still be heard.
        ListView.onPooled: visible = false
        ListView.onReused: visible = true
        width: root.width - 32
        showsDivider: index < root.count - 1
        onClicked: root.viewModel.open(root.model, index)
        onToggled: root.viewModel.toggle(root.model, index)
    }

    Keys.onUpPressed: event => {
        event.accepted = currentIndex <= 0
        if (event.accepted)
            field.forceActiveFocus(Qt.BacktabFocusReason)
    }
    Keys.onSpacePressed: viewModel.toggle(model, currentIndex)
    Keys.onRightPressed: viewModel.open(model, currentIndex)
    Keys.onReturnPressed: event => { if (!event.isAutoRepeat) viewModel.choose(model, currentIndex) }
    Keys.onEnterPressed: event => { if (!event.isAutoRepeat) viewModel.choose(model, currentIndex) }
}
