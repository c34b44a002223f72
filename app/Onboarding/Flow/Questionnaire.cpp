/*
 * Describes the questionnaire as a table with one row for each page of the first start: what it
 * asks, how the answer is stored, when the page is left out and what is reported. The coordinator
 * looks a row up with of(), lets chosen() turn places into names, and calls the functions that the
 * row has; a missing one means there is nothing to do. Storing happens when an answer is given,
 * reporting when the page is left. The functions that skip pages read the draft or the profile, so
 * the page they depend on has to come earlier in the table.
 */
#include "Questionnaire.h"

#include "Analytics/Event.h"
#include "Models/User/Pace.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"

namespace {

using Run = OnboardingCoordinatorViewModel;
using Draft = OnboardingDraft;
using Chosen = ChosenAnswers;

// Answers that decide what is asked next, by their places.
constexpr int cooksMeals = 0;
// Has to remain the place of "yes" in the smartWatch row, as cooksMeals that of "cookMeals" in the
// cooking row. Reordering those answers without these numbers would skip the wrong pages.
constexpr int hasSmartWatch = 0;

// --- What is stored

// By the operation of the user that takes this kind of answer.
template<auto operation>
DatabaseResult<> storeBy(Run &, const Chosen &chosen)
{
    // The lambda is called at once and is there to deduce Answer, the parameter type of the given
    // setter. The place is cast to that type, so the list has to follow the numbers of the enum.
    // There must be a first place: answer() sees to that for single choices, so this doesn't suit
    // a multiple choice.
    return [&]<class Answer>(DatabaseResult<> (UserManager::*set)(Answer)) {
        return (UserManager::shared().*set)(Answer(chosen.places.constFirst()));
    }(operation);
}

DatabaseResult<> storeGoal(Run &run, const Chosen &chosen)
{
    // Goes through the run and not straight to the user manager, because a new goal may also have
    // to move the target weight and has to reach the draft.
    return run.setGoal(OnboardingGoalItem(chosen.places.constFirst()));
}

DatabaseResult<> storeOtherGoals(Run &, const Chosen &chosen)
{
    // Replaces the whole list, so choosing nothing clears the goals stored earlier.
    return UserManager::shared().updateSettings(
        [&](RMUserSettings &settings) { settings.otherGoals = chosen.stored; });
}

DatabaseResult<> storeReminders(Run &, const Chosen &chosen)
{
    const auto wants = [&](OnboardingRemindersItem reminder) {
        return chosen.places.contains(int(reminder));
    };
    // Starts from a new object and not from the stored reminders, so one that was chosen on an
    // earlier visit and isn't now doesn't survive. Choosing only afterDiner sets 21:00 and leaves
    // the morning without a time.
    Reminders reminders;
    reminders.beforeMeals = wants(OnboardingRemindersItem::beforeMeal);
    if (wants(OnboardingRemindersItem::morning))
        reminders.morning = QTime(8, 0);
    if (wants(OnboardingRemindersItem::afterDiner))
        reminders.afterDinner = QTime(21, 0);
    return UserManager::shared().setReminders(reminders);
}

DatabaseResult<> storeSmartWatchModel(Run &, const Chosen &chosen)
{
    // Keeps the stored name of the model, not its place in the list. A first element exists
    // because the page is a single choice and answer() refuses an empty one.
    return UserManager::shared().updateSettings(
        [&](RMUserSettings &settings) { settings.smartWatchModel = chosen.stored.constFirst(); });
}

DatabaseResult<> forgetSmartWatchModel(Run &, const Chosen &chosen)
{
    // With a watch nothing is written, as the page for the model comes next and stores it. Without
    // one that page is skipped, so a model from an earlier answer has to be removed here.
    if (chosen.places.contains(hasSmartWatch))
        return {};
    return UserManager::shared().updateSettings(
        [](RMUserSettings &settings) { settings.smartWatchModel.reset(); });
}

// --- Whom a page does not concern

bool isUndecided(const Draft &draft)
{
    // False while there is no goal at all, so the habits page is then shown.
    return draft.answer<OnboardingGoalItem>() == OnboardingGoalItem::undecided;
}

bool neverCooks(const Draft &draft)
{
    // The key has to equal the name of the question in the table. Several answers can be chosen
    // there: {0, 3} still counts as cooking, while {1, 2} or nothing skips the page.
    return !draft.chosen["cooking"].contains(cooksMeals);
}

bool hasNoSmartWatch(const Draft &draft)
{
    return !draft.chosen["smartWatch"].contains(hasSmartWatch);
}

bool keepsWeight(const Draft &)
{
    // Looks at the profile and not at the draft, which holds no weights. A difference of 0.05
    // skips the page for the pace, one of 0.3 shows it; the direction doesn't matter.
    const UserAttributes &body = HealthKitPerson::shared().userAttributes();
    return std::abs(Pace::difference(body.effectiveTargetWeight(), body.effectiveWeight())) < 0.1;
}

// --- What is reported

// With the answers, with the one answer, or with nothing, as the event wants.
template<class Event>
void tell(const Draft &, const Chosen &chosen)
{
    // The fields of the event decide at compile time which branch is used. An event with fields
    // has to accept either the list of reported names or a single one.
    if constexpr (std::is_empty_v<Event>)
        track(Event{});
    else if constexpr (requires { Event{chosen.reported}; })
        track(Event{chosen.reported});
    else
        track(Event{chosen.reported.value(0)});
}

void tellName(const Draft &draft, const Chosen &)
{
    // The name page has no list, so its answer comes from the draft and the chosen places are
    // empty.
    track(Event::OnboardingEnterName{.name = draft.name.value_or(QString())});
}

void tellHabits(const Draft &draft, const Chosen &)
{
    // Falls back to the same goal as habitsTitle(), so the report matches what the page showed.
    const auto goal = draft.answer<OnboardingGoalItem>().value_or(OnboardingGoalItem::loseWeight);
    track(Event::OnboardingViewHabits{.mainGoal = reportedName(goal)});
}

void tellMeals(const Draft &draft, const Chosen &)
{
    // Takes the meals from the draft, where setMealTimes() put them.
    track(Event::OnboardingSelectMealTimes{.meals = reportedNames(draft.meals)});
}

void tellReminders(const Draft &draft, const Chosen &chosen)
{
    // The action comes from the flag that setReminders() sets before the page is left; the
    // reminders are reported in both cases.
    track(Event::OnboardingSelectReminders{.action = draft.defersReminders ? QStringLiteral("set up later")
                                                                           : QStringLiteral("turn on"),
                                           .reminders = chosen.reported});
}

void tellSmartWatch(const Draft &, const Chosen &chosen)
{
    // Reported as a yes or no: place 0 gives true, place 1 false.
    track(Event::OnboardingSelectSmartWatch{.hasSmartWatch = chosen.places.contains(hasSmartWatch)});
}

} // namespace

const QList<QuestionnairePage> &QuestionnairePage::all()
{
    using enum OnboardingCoordinatorViewModel::Page;
    // Built at the first call and kept until the program ends, so references to rows stay valid.
    // The order of the rows is the order of the first start, as builtInFlow() copies it. The
    // fields of a row have to be written in the order of their declaration, and a choice without a
    // store is still kept in the draft.
    static const QList<QuestionnairePage> pages{
        {.page = Intro, .report = tell<Event::OnboardingStart>},
        {.page = Name, .report = tellName},
        {.page = Goal,
         .question = onboardingQuestion<OnboardingGoalItem>(),
         .store = storeGoal,
         .report = tell<Event::OnboardingSelectGoal>},
        {.page = OtherGoals,
         .question = onboardingQuestion<OnboardingOtherGoalsItem>(),
         .isMultiSelect = true,
         .store = storeOtherGoals,
         .report = tell<Event::OnboardingSelectOtherGoals>,
         .testAnswer = {0, 1, 2}},
        {.page = Habits, .isSkipped = isUndecided, .report = tellHabits},
        {.page = CaloriesTracking,
         .question = {"caloriesTracking",
                      {{"firstTime", "🚀", "first_time"},
                       {"stopped", "🤷", "tried_but_stopped"},
                       {"tracking", "🧮", "track_calories"}}},
         .report = tell<Event::OnboardingSelectCalorieTracking>},
        {.page = Food},
        {.page = Obstacles,
         .question = {"obstacles",
                      {{"motivation", "🥱", "motivation"},
                       {"eatingHabits", "🍏", "eating habits"},
                       {"consistency", "🫣", "consistency"},
                       {"busyPlanning", "⏱️", "busy planning"},
                       {"cookingInspiration", "🍗", "cooking inspiration"}}},
         .isMultiSelect = true,
         .report = tell<Event::OnboardingSelectObstacles>,
         .testAnswer = {0, 3}},
        {.page = NomivoInfos},
        {.page = Meals, .report = tellMeals},
        {.page = Reminders,
         .question = onboardingQuestion<OnboardingRemindersItem>(),
         .isMultiSelect = true,
         .store = storeReminders,
         .report = tellReminders,
         .testAnswer = {0, 2}},
        {.page = Cooking,
         .question = {"cooking",
                      {{"cookMeals", "🥘", "cook my meals"},
                       {"readyMade", "🥫", "ready made meals"},
                       {"orderFood", "🛍️", "order food"},
                       {"eatOutside", "🍕", "eat outside"}}},
         .isMultiSelect = true,
         .report = tell<Event::OnboardingSelectFoodHabits>},
        {.page = CookingInfos, .isSkipped = neverCooks, .report = tell<Event::OnboardingViewCookingInfo>},
        {.page = Diet,
         .question = onboardingQuestion<OnboardingDietItem>(),
         .store = storeBy<&UserManager::setFoodDiet>,
         .report = tell<Event::OnboardingSelectDiet>},
        {.page = Allergies, .report = tell<Event::OnboardingSelectAllergies>},
        {.page = Water,
         .question = {"water",
                      {{"enough", "👍", "drink enough"},
                       {"struggle", "👎", "struggle to drink"},
                       {"dontKnow", "🤷", "dont know"}}},
         .report = tell<Event::OnboardingSelectWaterAmount>},
        {.page = WaterInfos, .report = tell<Event::OnboardingViewWaterInfo>},
        {.page = Macronutrients,
         .question = {"macronutrients",
                      {{"expert", "😎", "know_a_lot"},
                       {"some", "😄", "just_a_bit"},
                       {"never", "😵‍💫", "never_heard"}}},
         .report = tell<Event::OnboardingSelectMacronutrientsKnowledge>,
         .testAnswer = {1}},
        {.page = MacronutrientsInfos, .report = tell<Event::OnboardingViewMacronutrientsInfo>},
        {.page = ChangeHabits,
         .question = {"changeHabits",
                      {{"sugar", "🍰", "sugar"},
                       {"junkFood", "🍔", "junk food"},
                       {"impulsiveSnacks", "🍫", "impulsive snacks"},
                       {"vegetables", "🥦", "vegetables"},
                       {"stressEating", "😣", "stress eating"},
                       {"cookHome", "🥘", "cook home"},
                       {"salt", "🧂", "salt"}}},
         .isMultiSelect = true,
         .isContinueButtonFullWidth = false,
         .report = tell<Event::OnboardingSelectHabitsToChange>,
         .testAnswer = {0, 2}},
        {.page = ChangeHabitsInfos},
        {.page = Gender,
         .question = onboardingQuestion<OnboardingGenderItem>(),
         .store = storeBy<&UserManager::setGender>,
         .report = tell<Event::OnboardingSelectGender>},
        {.page = Age},
        {.page = Height},
        {.page = Weight},
        {.page = ActivityLevel,
         .question = onboardingQuestion<OnboardingActivityLevelItem>(),
         .store = storeBy<&UserManager::setActivityLevel>,
         .testAnswer = {1}},
        {.page = ExerciseFrequency,
         .question = onboardingQuestion<OnboardingExerciseFrequencyItem>(),
         .store = storeBy<&UserManager::setExerciseFrequency>,
         .testAnswer = {2}},
        {.page = SmartWatch,
         .question = {"smartWatch", {{"yes", "👍", "yes"}, {"no", "👎", "no"}}},
         .store = forgetSmartWatchModel,
         .report = tellSmartWatch,
         .testAnswer = {1}},
        {.page = SmartWatchModel,
         .question = {"smartWatchModel",
                      {{"appleWatch", "", "apple watch", "Apple Watch"},
                       {"whoop", "", "whoop", "WHOOP"},
                       {"samsungWatch", "", "samsung watch", "Samsung Watch"},
                       {"garmin", "", "garmin", "Garmin"},
                       {"huawei", "", "huawei", "Huawei"},
                       {"amazfit", "", "amazfit", "Amazfit"},
                       {"fitbit", "", "fitbit", "Fitbit"},
                       {"googlePixelWatch", "", "google pixel watch", "Google Pixel Watch"},
                       {"other", "", "other", "Other"}}},
         .store = storeSmartWatchModel,
         .isSkipped = hasNoSmartWatch,
         .report = tell<Event::OnboardingSelectSmartWatchModel>},
        {.page = AppleHealth},
        {.page = IdealWeight},
        {.page = WeightTarget, .isSkipped = keepsWeight},
        {.page = Processing},
        {.page = Plan, .report = tell<Event::OnboardingConfirmPlan>},
    };
    return pages;
}

const QuestionnairePage &QuestionnairePage::of(Run::Page page)
{
    // Compares the pages themselves and not their positions, as the table follows another order
    // than the enum and has no row for ProfileReview.
    for (const QuestionnairePage &row : all()) {
        if (row.page == page)
            return row;
    }
    // It belongs to a new plan alone, and asks and reports nothing.
    static const QuestionnairePage review{.page = Run::ProfileReview};
    // Also returned for any other page that has no row, so the result is never missing.
    return review;
}

ChosenAnswers QuestionnairePage::chosen(const QList<int> &places) const
{
    ChosenAnswers chosen;
    // Goes through the list and not through the given places, which drops duplicates and unknown
    // places and sorts the rest. For the smartWatch row {5, 1, 1} gives the place 1 and the
    // reported name "no". A page without a list gives three empty lists.
    for (int place = 0; place < question.answers.size(); ++place) {
        if (!places.contains(place))
            continue;
        // The three lists grow together, so the same index means the same answer in each.
        chosen.places.append(place);
        // The names are read as Latin-1, so a character beyond it in the table would come out
        // garbled.
        chosen.reported.append(QString::fromLatin1(question.answers[place].reported));
        chosen.stored.append(QString::fromLatin1(question.answers[place].stored));
    }
    return chosen;
}
