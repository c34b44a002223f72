import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit

// Screens above each other. They are pushed from QML (StackView.view.push(…)) or by a NavigationPath:
//
//     NavStack {
//         initialItem: CameraPage { }
//         path: coordinator.rootPath
//         destinations: [
//             NavDestination { type: "FoodAnalysisData"; AnalysisPage { } }
//         ]
//     }
//
// Escape, Alt+Left and the mouse's back button go back, like the button in the bar.
StackView {
    id: root

    enum Transition { Slide, Fade, None }

    property NavigationPath path: null
    property list<NavDestination> destinations
    property int transition: NavStack.Slide
    // The screens that the path's values made, in its order.
    property var pathPages: []

    function back() {
        if (depth < 2 || !currentItem.KeyboardHints.canGoBack)
            return false
        if (path && pathPages.length && pathPages[pathPages.length - 1] === currentItem)
            path.removeLast()
        else
            pop()
        return true
    }
    // Makes the first screen afresh; everything above it goes.
    function restart(page, properties) {
        pathPages = []
        replace(null, page, properties || {}, StackView.Immediate)
        followPath()
    }
    function followPath() {
        for (let i = pathPages.length; path && i < path.count; ++i)
            show(i, StackView.Immediate)
    }
    function show(index, operation) {
        const type = path.typeName(index)
        for (let i = 0; i < destinations.length; ++i) {
            if (destinations[i].type !== type)
                continue
            pathPages.push(push(destinations[i].page, { value: path.value(index) }, operation))
            return
        }
        console.warn("No screen for a value of type " + type)
    }

    focus: true
    Accessible.ignored: true // its pages are heard
    Keys.onEscapePressed: event => event.accepted = back()
    implicitHeight: currentItem ? currentItem.implicitHeight : 0
    onActiveFocusChanged: if (activeFocus && currentItem) ScreenReader.enter(currentItem.title ?? "")
    onPathChanged: {
        if (depth)
            followPath()
    }
    Component.onCompleted: followPath()
    onCurrentItemChanged: {
        if (!currentItem || !activeFocus)
            return
        currentItem.forceActiveFocus(Qt.OtherFocusReason)
        ScreenReader.enter(currentItem.title ?? "")
    }

    Connections {
        target: root.path
        function onPushed(index) { root.show(index, root.transition === NavStack.None ? StackView.Immediate : StackView.PushTransition) }
        function onPopped(count) {
            const gone = root.pathPages.splice(count)
            if (gone.length && gone[0].StackView.index > 0)
                root.pop(root.get(gone[0].StackView.index - 1))
        }
    }
    Shortcut {
        sequences: [StandardKey.Back, "Back"]
        enabled: root.visible && root.depth > 1
        onActivated: root.back()
    }
    MouseArea {
        anchors.fill: parent
        z: 1
        acceptedButtons: Qt.BackButton
        enabled: root.depth > 1
        onClicked: root.back()
    }

    // Only once the other screen has gone: two buttons in one place can't be read.
    component Appearing: SequentialAnimation {
        PropertyAction { property: "opacity"; value: 0 }
        PauseAnimation { duration: root.time / 3 }
        NumberAnimation { property: "opacity"; from: 0; to: 1; duration: root.time * 2 / 3; easing.type: Easing.OutCubic }
    }
    pushEnter: Transition {
        NumberAnimation { property: "x"; from: root.travel; to: 0; duration: root.time; easing.type: Easing.OutCubic }
        Appearing { }
    }
    pushExit: Transition {
        NumberAnimation { property: "x"; from: 0; to: -root.travel; duration: root.time; easing.type: Easing.OutCubic }
        NumberAnimation { property: "opacity"; from: 1; to: 0; duration: root.time / 3 }
    }
    popEnter: Transition {
        NumberAnimation { property: "x"; from: -root.travel; to: 0; duration: root.time; easing.type: Easing.OutCubic }
        Appearing { }
    }
    popExit: Transition {
        NumberAnimation { property: "x"; from: 0; to: root.travel; duration: root.time; easing.type: Easing.OutCubic }
        NumberAnimation { property: "opacity"; from: 1; to: 0; duration: root.time / 3 }
    }
    readonly property real travel: transition === NavStack.Slide ? 48 : 0
    readonly property int time: Motion.reduced || transition === NavStack.None ? 0 : transition === NavStack.Slide ? 300 : 200
}
