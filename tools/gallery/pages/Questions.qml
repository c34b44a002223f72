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
