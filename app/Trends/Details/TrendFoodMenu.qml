import TovuKoviUIKit
import Nomivo.Trends
import Nomivo.Views

// Adds food to the day that a page shows.
LazyMenu {
    id: root

    required property TrendDetailPage page

    AddFoodMenu {
        origin: "profile"
        onChosen: method => root.page.coordinator.show("addFood", {
            behavior: AddFoodBehavior.StraightToMeal,
            method: method,
            mealType: root.page.viewModel.suggestedMealType(),
            day: root.page.viewModel.displayedDay,
            origin: "profile"
        })
    }
}
