pragma Singleton
import QtQuick
import TovuKoviUIKit

// The widgets that there are, with the goals that each shows and the shapes that it comes in. The first shape
// is the one it begins with.
QtObject {
    enum Family { Small, Rectangular, Circular }

    component Kind: QtObject {
        required property string name
        required property string title
        required property string description
        required property list<int> types // of a GoalType
        required property list<int> families
        property string link: "nomivo://home"
    }

    // In the order of GoalType: water, steps, caloriesBurned, mealsTracked, weight, health, mindfulness.
    readonly property list<QtObject> kinds: [
        Kind {
            name: "GoalsAchievmentsWidget"
            title: qsTrId("KoviBundle.widget.dailyGoals")
            description: qsTrId("KoviBundle.widget.dailyGoals.description")
            types: GoalLooks.all
            families: [WidgetKinds.Small, WidgetKinds.Circular]
        },
        Kind {
            name: "StepsWidget"
            title: qsTrId("KoviBundle.widget.stepsTracker")
            description: qsTrId("KoviBundle.widget.stepsTracker.description")
            types: [1]
            families: [WidgetKinds.Small, WidgetKinds.Rectangular, WidgetKinds.Circular]
        },
        Kind {
            name: "WaterWidget"
            title: qsTrId("KoviBundle.widget.waterTracker")
            description: qsTrId("KoviBundle.widget.waterTracker.description")
            types: [0]
            families: [WidgetKinds.Rectangular, WidgetKinds.Circular]
        },
        Kind {
            name: "CaloriesWidget"
            title: qsTrId("KoviBundle.widget.caloriesTracker")
            description: qsTrId("KoviBundle.widget.caloriesTracker.description")
            types: [2]
            families: [WidgetKinds.Rectangular, WidgetKinds.Circular]
        }
    ]

    function kind(name: string): QtObject {
        for (let i = 0; i < kinds.length; ++i) {
            if (kinds[i].name === name)
                return kinds[i]
        }
        return null
    }
    function size(family: int): size {
        return [Qt.size(160, 160), Qt.size(160, 72), Qt.size(72, 72)][family]
    }
}
