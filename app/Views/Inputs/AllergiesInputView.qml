import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Views

// Asks what somebody does not eat. As a page it begins with the allergies alone.
ProfileInput {
    id: root

    // A FoodExclusions
    property alias exclusions: choices.exclusions
    property bool isExpanded: isSheet
    readonly property bool hasAversions: choices.hasAversions
    onHasAversionsChanged: isExpanded = isExpanded || hasAversions

    signal validated(var exclusions)

    title: qsTrId("onboarding.allergies.title")
    buttonText: choices.chosen.length === 0 ? qsTrId("onboarding.allergies.eatEverything")
                : isSheet ? qsTrId("common_action_save") : qsTrId("onboarding.common.continue")
    buttonSymbol: choices.chosen.length === 0 ? "checkmark" : ""
    bottomMargin: 24
    isUnanswered: choices.chosen.length === 0
    onConfirmed: validated(choices.exclusions)

    FoodExclusionChoices { id: choices }
    // The second click of a double one is not meant for the food that has slid under the pointer.
    Timer { id: settling; interval: Application.styleHints.mouseDoubleClickInterval }
    CenteredFlow {
        Layout.fillWidth: true
        Layout.topMargin: root.isSheet ? 0 : 16
        Repeater {
            id: foods
            model: choices.choices
            FoodChip {
                required property int index
                required property foodExclusionChoice modelData
                objectName: "food" + index
                visible: root.isExpanded || index < choices.allergyCount
                text: modelData.title
                picture: modelData.image
                isSelected: choices.chosen.includes(index)
                focus: index === 0
                onClicked: {
                    if (!settling.running)
                        choices.toggle(index)
                }
            }
        }
        FoodChip {
            objectName: "more"
            visible: !root.isSheet
            text: root.isExpanded ? qsTrId("onboarding.common.less") : qsTrId("onboarding.common.more")
            symbol: root.isExpanded ? "chevron.up" : "plus"
            checkable: false
            onClicked: {
                root.isExpanded = !root.isExpanded
                settling.restart()
                if (root.isExpanded && visualFocus)
                    foods.itemAt(choices.allergyCount).forceActiveFocus(Qt.TabFocusReason)
            }
        }
    }
    Spacer { }
}
