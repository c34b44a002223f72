import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.Debug
import Nomivo.Views

// The day's energy for inputs that can be moved about; a scratchpad.
NavPage {
    id: root

    readonly property DailyActivityWhatIf values: DailyActivityWhatIf { }

    title: "What-if explorer"
    flickable: flickable

    component Note: AppText {
        width: parent.width
        style: "subheadline"
        color: Theme.text.secondary
        wrapMode: Text.Wrap
    }
    component Section: Rectangle {
        id: section
        property string title
        property string footer
        default property alias rows: body.data
        width: parent.width
        height: body.height + heading.height + foot.height + 40
        radius: 12
        color: Theme.surface.cardBackground
        Note { id: heading; x: 16; y: 16; width: parent.width - 32; text: section.title.toUpperCase(); style: "subheadline2" }
        Column { id: body; x: 16; y: heading.y + heading.height + 8; width: parent.width - 32; spacing: 12 }
        Note { id: foot; x: 16; anchors { bottom: parent.bottom; bottomMargin: 12 } width: parent.width - 32; height: text ? implicitHeight : 0; text: section.footer; color: Theme.text.tertiary }
    }
    // The value stays what it is until the handle moves.
    component Field: Column {
        id: field
        property string title
        property string text
        property alias from: slider.from
        property alias to: slider.to
        property alias stepSize: slider.stepSize
        property real value
        signal moved(real value)
        width: parent.width
        spacing: 4
        Item {
            width: parent.width
            height: label.height
            AppText { id: label; text: field.title }
            AppText { anchors.right: parent.right; text: field.text; style: "callout"; color: Theme.text.secondary }
        }
        Slider {
            id: slider
            objectName: field.title
            width: parent.width
            snapMode: Slider.SnapAlways
            value: field.value
            Accessible.name: field.title
            onMoved: field.moved(value)
            FocusRing { shown: slider.visualFocus; radius: 8; gap: 0 }
        }
    }
    component Choice: Segments { width: parent.width; stretched: true }

    ScrollPage {
        id: flickable
        anchors.fill: parent
        contentHeight: column.height + 32
        Column {
            id: column
            x: 16
            y: 8
            width: parent.width - 32
            spacing: 20

            Section {
                title: "Read-only scratchpad."
                Note { text: "Nothing here writes back to your profile. Exercise frequency and pace-card sliders are exploratory previews of unimplemented features — flagged in their sections." }
            }
            Section {
                title: "Body measurements"
                Field { title: "Weight"; text: root.values.weightText; from: 35; to: 200; stepSize: 0.5; value: root.values.weightKg; onMoved: value => root.values.weightKg = value }
                Field { title: "Height"; text: root.values.heightText; from: 130; to: 220; stepSize: 1; value: root.values.heightCm; onMoved: value => root.values.heightCm = value }
                Field { title: "Age"; text: root.values.ageText; from: 15; to: 100; stepSize: 1; value: root.values.ageYears; onMoved: value => root.values.ageYears = value }
                Choice { name: "Gender"; options: ["Male", "Female", "Non-binary"]; currentIndex: root.values.gender; onPicked: index => root.values.gender = index }
            }
            Section {
                title: "Daily lifestyle (NEAT)"
                footer: "Production input — drives the activity coefficient that multiplies BMR."
                Choice { name: "Lifestyle"; options: ["Sedentary", "Moderate", "Active", "Very active"]; currentIndex: root.values.lifestyle; onPicked: index => root.values.lifestyle = index }
                Note { text: root.values.lifestyleText }
            }
            Section {
                title: "Exercise frequency (EAT)"
                footer: "⚠️ Exploratory. The app doesn't collect this yet — these add-ons are not applied to the production target."
                Choice { name: "Frequency"; options: ["None", "1–2×", "3–4×", "5–6×", "Daily"]; currentIndex: root.values.exerciseFrequency; onPicked: index => root.values.exerciseFrequency = index }
                Note { text: "Adds " + root.values.exerciseText }
            }
            Section {
                title: "Goal"
                Choice { name: "Goal"; options: ["Lose", "Maintain", "Gain wt", "Gain mus"]; currentIndex: root.values.goal; onPicked: index => root.values.goal = index }
                Field { visible: !root.values.isMaintaining; title: "Start weight"; text: root.values.startWeightText; from: 35; to: 200; stepSize: 0.5; value: root.values.startWeightKg; onMoved: value => root.values.startWeightKg = value }
                Field { visible: !root.values.isMaintaining; title: "Target weight"; text: root.values.targetWeightText; from: 35; to: 200; stepSize: 0.5; value: root.values.targetWeightKg; onMoved: value => root.values.targetWeightKg = value }
                Note { text: root.values.isMaintaining ? "Target weight irrelevant for stayInShape — short-circuits to a maintenance target." : root.values.wayText }
            }
            Section {
                title: "Pace / timeline"
                footer: "Weeks-to-goal is what the production calculator uses. The pace cards show what the model would suggest if the deficit/surplus were anchored to a % of body weight per week instead."
                Choice { name: "Mode"; options: ["Weeks", "Pace cards"]; currentIndex: root.values.paceMode; onPicked: index => root.values.paceMode = index }
                Field { visible: root.values.paceMode === 0; title: "Weeks to goal"; text: root.values.weeksText; from: 2; to: 52; stepSize: 1; value: root.values.weeksToGoal; onMoved: value => root.values.weeksToGoal = value }
                Note { visible: root.values.paceMode === 0; text: "Production input — picker in onboarding / `SettingsTimeToGoalView`." }
                Note { visible: root.values.paceMode === 1; color: Theme.default.orange; text: "⚠️ Exploratory. The cards follow a design proposal: display only, the picker below still drives the production target." }
                DebugCardView { visible: root.values.paceMode === 1; width: parent.width; card: root.values.pace }
            }
            DebugCardView { objectName: "production"; width: parent.width; card: root.values.production }
            DebugCardView { width: parent.width; card: root.values.exploratory }
        }
    }
}
