import QtQuick
import DesignSystem
import Exhibits
import TovuKoviUIKit
import "../frame"

// The kit's question screen: one answer, and several.
Column {
    id: root
    spacing: 24

    Example {
        label: "One answer"
        SettingsGenericAnswerView {
            width: root.width
            height: 480
            step: KoviOnboardingStep { type: "gender"; showSkip: true }
        }
    }
    Example {
        label: "Texts in place of icons"
        SettingsGenericAnswerView {
            width: root.width
            height: 420
            step: KoviOnboardingStep {
                title: "How often do you move?"
                options: [{ title: "Now and then", subtitle: "A long walk on Sunday", iconTitle: "1–2", iconSubtitle: "a week", isPreselected: true },
                          { title: "Nearly every day", iconTitle: "5–7", iconSubtitle: "a week" }]
            }
        }
    }
    Example {
        label: "Several, while somebody is welcomed"
        SettingsGenericAnswerView {
            width: root.width
            height: 540
            isOnboarding: true
            step: KoviOnboardingStep {
                title: "What do you like to do?"
                options: [{ title: "Running", subtitle: "Alone or with friends", picto: "Activity/Icon/running", isPreselected: true },
                          { title: "Swimming", picto: "Activity/Icon/swimming" },
                          { title: "Nothing of it", isUnselectable: true }]
                allowsMultipleSelection: true
            }
        }
    }
}
