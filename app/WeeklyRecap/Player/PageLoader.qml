import QtQuick
import Nomivo.WeeklyRecap

// The page of a kind, made with its recap.
Loader {
    id: root

    required property RecapStore store
    required property string kind
    property bool isReached: true
    property bool isCurrent: true
    property bool isStory: false

    readonly property var files: ({
        intro: "IntroScreen", meals: "MealsScreen", calories: "CaloriesScreen", nutrition: "NutritionScreen",
        topMeal: "TopMealScreen", burned: "ActivityScreen", steps: "StepsScreen", weightLog: "WeightLogScreen",
        weightTrend: "WeightTrendScreen", kovi: "KoviScreen", summary: "SummaryScreen",
        starterIntro: "StarterIntroScreen", starterTip: "StarterEndScreen", offline: "OfflineScreen"
    })

    function load() {
        setSource("../Pages/" + files[kind] + ".qml", {
            store: store,
            replay: store.wasPlayed(kind),
            isStory: isStory,
            active: Qt.binding(() => root.isReached),
            current: Qt.binding(() => root.isCurrent)
        })
    }
    Component.onCompleted: load()
    // Another page can take the place of the one that stood in for it.
    onKindChanged: if (status !== Loader.Null) load()
}
