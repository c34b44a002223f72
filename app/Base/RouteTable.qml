import QtQuick
import TovuKoviUIKit
import Nomivo.Views

// Which screen each route leads to, and in which kind of sheet. A route's properties are those of its screen.
// A way of tests/Stage/Ways.cpp opens each of them, so that ./look shows it and tests walk through it.
QtObject {
    readonly property list<RouteDestination> destinations: [
        RouteDestination { name: "addFood"; source: "AddFood/AddFoodCoordinatorView.qml"; kind: Sheet.Page; title: qsTrId("meal_addFood") },
        RouteDestination { name: "foodDetails"; source: "AddFood/Details/EditTrackedFoodView.qml"; kind: Sheet.Spread },
        RouteDestination { name: "mealRecap"; source: "AddFood/Recap/MealRecapView.qml"; kind: Sheet.Spread },
        RouteDestination { name: "recipe"; source: "Recipes/Details/RecipeView.qml"; kind: Sheet.Spread; title: qsTrId("recipes.title") },
        RouteDestination { name: "logFood"; source: "AddFood/Details/LogFoodView.qml"; kind: Sheet.Spread; title: qsTrId("Add food") },
        RouteDestination { name: "favoritesPopup"; source: "AddFood/Favorites/FavoritesPopupView.qml"; kind: Sheet.Fitted; title: qsTrId("favorite_meal_popup_title") },
        RouteDestination { name: "updateWeight"; source: "Trends/Weight/UpdateWeightSheet.qml"; kind: Sheet.Fitted; title: qsTrId("Update Weight") },
        RouteDestination { name: "tooLight"; source: "Trends/Weight/TooLightView.qml"; kind: Sheet.Fitted; title: qsTrId("targetWeight.caution.belowHealthy") },
        RouteDestination { name: "targetReached"; source: "Trends/Weight/TargetReachedView.qml"; kind: Sheet.Fitted; title: qsTrId("Trends.weight.goalReached") },
        RouteDestination { name: "addWater"; source: "Home/Water/AddWaterView.qml"; kind: Sheet.Fitted; title: qsTrId("Log Water") },
        RouteDestination { name: "addActivity"; source: "../TovuKoviUIKit/Activity/AddActivityView.qml"; kind: Sheet.Medium; title: qsTrId("Home.activities.add") },
        RouteDestination { name: "allRecaps"; source: "WeeklyRecap/Cards/AllRecapsView.qml"; kind: Sheet.Medium; title: qsTrId("recap.all.title") },
        RouteDestination { name: "weightTrend"; source: "Trends/Details/WeightDetailView.qml"; kind: Sheet.Spread; title: qsTrId("Trends.metric.weight") },
        RouteDestination { name: "nutritionTrend"; source: "Trends/Details/NutritionDetailView.qml"; kind: Sheet.Spread; title: qsTrId("Trends.metric.nutrition") },
        RouteDestination { name: "expenditureTrend"; source: "Trends/Details/ExpenditureDetailView.qml"; kind: Sheet.Spread; title: qsTrId("Trends.metric.expenditure") },
        RouteDestination { name: "calorieBalanceTrend"; source: "Trends/Details/CalorieBalanceDetailView.qml"; kind: Sheet.Spread; title: qsTrId("Trends.metric.calorieBalance") },
        RouteDestination { name: "stepsTrend"; source: "Trends/Details/StepsDetailView.qml"; kind: Sheet.Spread; title: qsTrId("Trends.metric.steps") },
        RouteDestination { name: "waterTrend"; source: "Trends/Details/WaterDetailView.qml"; kind: Sheet.Spread; title: qsTrId("Trends.metric.water") },
        RouteDestination { name: "logMeal"; source: "AddFood/Details/LogMealView.qml"; title: qsTrId("track_meal") },
        RouteDestination { name: "meal"; source: "Program/Meal/MealScreen.qml"; kind: Sheet.Spread; title: qsTrId("planning_mealPlan") },
        RouteDestination { name: "program"; source: "Program/Programs/ProgramPresentationView.qml"; kind: Sheet.Spread; title: qsTrId("planning_mealPlan") },
        RouteDestination { name: "changeProgram"; source: "Program/Programs/ChangeProgramView.qml"; title: qsTrId("planning_selectPlan") },
        RouteDestination { name: "permissions"; source: "Settings/Device/PermissionsView.qml"; kind: Sheet.Fitted; title: qsTrId("settings_permissions") },
        RouteDestination { name: "familyProfile"; source: "Profile/Family/BundleProfileView.qml"; title: qsTrId("profile.title") },

        // Pages
        RouteDestination { name: "mealPlan"; source: "Program/Plan/ProgramView.qml" },
        RouteDestination { name: "settings"; source: "Settings/SettingsScreen.qml" },
        RouteDestination { name: "recalculatePlan"; source: "Onboarding/Recalculation/RecalculatePlanFlowView.qml" },

        // For testers
        RouteDestination { name: "dailyActivity"; source: "Debug/Day/DailyActivityDebugView.qml"; title: "Daily Activity" },
        RouteDestination { name: "recapDebug"; source: "WeeklyRecap/Debug/RecapDebugView.qml"; title: "Weekly recap" },
        RouteDestination { name: "onboardingStart"; source: "Onboarding/OnboardingStartView.qml"; kind: Sheet.Full },
        RouteDestination { name: "mockProfiles"; source: "Debug/MockProfilePicker.qml"; title: "Mock profile" },

        // Parts of a page
        RouteDestination { name: "todaysMeals"; source: "Program/Plan/TodaysMealsPart.qml" },
        RouteDestination { name: "favoriteToast"; source: "AddFood/Details/FavoriteToastView.qml" },
        RouteDestination { name: "nutrition"; source: "AddFood/Details/FoodsNutritionPart.qml" },
        RouteDestination { name: "homeRecap"; source: "WeeklyRecap/Cards/HomeRecapStack.qml" },
        RouteDestination { name: "weekFocus"; source: "WeeklyRecap/Cards/WeekFocus.qml" },
        RouteDestination { name: "profileRecap"; source: "WeeklyRecap/Cards/ProfileRecapSection.qml" },
        RouteDestination { name: "adventCalendar"; source: "AdventCalendar/AdventCalendarPresentation.qml" },
        RouteDestination { name: "adventBanner"; source: "AdventCalendar/Entries/AdventCalendarHomeBanner.qml" },
        RouteDestination { name: "adventRecipes"; source: "AdventCalendar/Entries/AdventCalendarRecipesSection.qml" },
        RouteDestination { name: "profileDetails"; source: "Settings/ProfileDetailsPart.qml" },
        RouteDestination { name: "weightCard"; source: "Trends/Profile/WeightCard.qml" },
        RouteDestination { name: "nutritionWeek"; source: "Trends/Profile/NutritionWeekCard.qml" },
        RouteDestination { name: "trendCards"; source: "Trends/Profile/TrendCards.qml" },
        RouteDestination { name: "habits"; source: "Calendar/Habits/ProfileHabitsSection.qml" },
        RouteDestination { name: "dailyGoalsRecap"; source: "Calendar/Habits/DailyGoalsRecapCell.qml" },
        RouteDestination { name: "weekStrip"; source: "Calendar/HomeTopCalendarView.qml" },
        RouteDestination { name: "monthCalendar"; source: "Calendar/CalendarPopoverView.qml" }
    ]
}
