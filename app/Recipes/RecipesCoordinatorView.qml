import QtQuick
import TovuKoviUIKit
import Nomivo.Recipes
import Nomivo.Views

// The recipes tab: its pages, and the recipe that lies over them.
Item {
    id: root

    // Each new one shows the meal plan.
    property int mealPlanLinks: 0
    readonly property RecipesCoordinatorViewModel coordinator: RecipesCoordinatorViewModel { }

    function goToBeginning() { stack.pop(null) }
    onMealPlanLinksChanged: {
        // A link comes from elsewhere: the keys for "back" have to find the page.
        stack.forceActiveFocus(Qt.OtherFocusReason)
        if (stack.currentItem.objectName !== "mealPlan")
            home.showMealPlan()
    }

    NavStack {
        id: stack
        anchors.fill: parent
        initialItem: RecipesHomeView { id: home; coordinator: root.coordinator }
    }
    RouteSheet { coordinator: root.coordinator }
}
