import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit

// The kinds of workout, for a NavStack. One that is chosen opens its editor there.
NavPage {
    id: root

    required property AddActivityViewModel viewModel

    title: viewModel.title
    flickable: list
    implicitHeight: 0 // its list takes the room that there is
    leading: CloseButton {}

    Component { id: editor; EditActivityView {} }

    SearchField {
        id: search
        x: 16
        width: parent.width - 32
        focus: true
        placeholderText: qsTrId("activity.search")
        onTextChanged: root.viewModel.query = text
        onAccepted: text ? list.openFirst() : list.forceActiveFocus(Qt.TabFocusReason)
        Keys.onDownPressed: list.forceActiveFocus(Qt.TabFocusReason)
    }
    ListView {
        id: list

        function openFirst() {
            forceLayout() // for what was typed last
            currentIndex = 0
            currentItem?.clicked()
        }

        anchors { fill: parent; topMargin: search.height + 8 }
        clip: true
        model: root.viewModel
        bottomMargin: 24
        activeFocusOnTab: true
        highlightMoveDuration: 0
        reuseItems: true
        ScrollBar.vertical: PageScrollBar { }
        Accessible.role: Accessible.List
        Accessible.name: root.title
        Keys.onReturnPressed: if (currentItem) currentItem.clicked()
        Keys.onSpacePressed: if (currentItem) currentItem.clicked()

        section.property: "section"
        section.delegate: AppText {
            required property string section
            x: 16
            height: section ? 35 : 0
            visible: section
            text: section
            style: "subheadline2Emphasized"
            color: Theme.text.tertiary
            verticalAlignment: Text.AlignVCenter
            Accessible.role: Accessible.Heading
        }
        delegate: AddActivityTypeCell {
            // A row that waits for its next activity isn't drawn, but would still be heard.
            ListView.onPooled: visible = false
            ListView.onReused: visible = true
            width: list.width
            onClicked: {
                list.currentIndex = index
                root.StackView.view.push(editor, { activityType: type, day: root.viewModel.day })
            }
        }
        AppText {
            y: 32
            width: parent.width
            visible: root.viewModel.isEmpty
            text: qsTrId("activity.search.nothing")
            color: Theme.text.secondary
            horizontalAlignment: Text.AlignHCenter
        }
    }
}
