import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import Nomivo.Onboarding
import Nomivo.Views

// The screen of one page of the questionnaire, in its column.
FocusScope {
    id: root

    // The page
    required property int value
    required property Item host
    readonly property Item page: loader.item
    readonly property bool hasBar: host.showsBar(value)

    objectName: "page"
    focus: true
    KeyboardHints.beginning: loader
    KeyboardHints.canGoBack: hasBar

    Loader {
        id: loader
        width: OnboardingColumn.width(root.width, root.height, root.page?.wideWidth ?? 1040)
        height: parent.height
        anchors.horizontalCenter: parent.horizontalCenter
        focus: true
        Component.onCompleted: setSource("Pages/" + root.host.viewModel.screen(root.value) + ".qml", Object.assign({
            coordinator: root.host.viewModel,
            page: root.value,
            topInset: root.hasBar ? 80 : 0
        }, root.host.viewModel.beginning(root.value)))
    }
    StackView.onActivated: ScreenReader.readOn(page)
    // Going back takes the page away, but not what was chosen on it.
    StackView.onDeactivating: {
        if (page?.answer)
            host.viewModel.setBeginning(value, { [page.answer]: page[page.answer] })
    }
}
