import QtQuick
import TovuKoviUIKit
import Nomivo.Onboarding

// Tells a story: show("paceLose").
Sheet {
    id: root

    function show(story) { item = story }

    onDismissed: item = ""
    kind: Sheet.Large
    name: presentedItem ? OnboardingStories.story(presentedItem).title : ""

    OnboardingStoryView { story: OnboardingStories.story(root.presentedItem) }
}
