import QtQuick
import TovuKoviUIKit
import Nomivo.Views

// Which screen each route leads to, and in which kind of sheet. A route's properties are those of its screen.
QtObject {
    readonly property list<RouteDestination> destinations: [
        RouteDestination { name: "addFood"; source: "AddFood/AddFoodCoordinatorView.qml"; title: qsTrId("meal_addFood") },
        RouteDestination { name: "foodDetails"; source: "AddFood/Details/EditTrackedFoodView.qml" },
        RouteDestination { name: "mealRecap"; source: "AddFood/Recap/MealRecapView.qml" },
        RouteDestination { name: "updateWeight"; source: "Profile/UpdateWeightSheet.qml"; kind: Sheet.Fitted; title: qsTrId("Update Weight") },
        RouteDestination { name: "recipe"; source: "Recipes/Details/RecipeView.qml"; title: qsTrId("recipes.title") },
        RouteDestination { name: "logFood"; source: "AddFood/Details/LogFoodView.qml"; title: qsTrId("Add food") },

        // Pages
        RouteDestination { name: "settings"; source: "Settings/SettingsScreen.qml" },
        RouteDestination { name: "recalculatePlan"; source: "Onboarding/Recalculation/RecalculatePlanFlowView.qml" },

        // Parts of a page
        RouteDestination { name: "profileDetails"; source: "Settings/ProfileDetailsPart.qml" },
        RouteDestination { name: "habits"; source: "Calendar/Habits/ProfileHabitsSection.qml" },
        RouteDestination { name: "weekStrip"; source: "Calendar/HomeTopCalendarView.qml" },
        RouteDestination { name: "monthCalendar"; source: "Calendar/CalendarPopoverView.qml" }
    ]
}
