// What the coordinator does with each answer.
#include "OnboardingCoordinatorViewModel.h"

#include "FirstAnswers.h"

#include "Analytics/Event.h"
#include "Managers/Notifications/NotificationManager.h"
#include "Models/User/Pace.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"

namespace {

// In the order of the cases, whatever the order of the clicks.
template<class Item>
QList<Item> items(const QList<int> &chosen)
{
    QList<Item> items;
    for (const Item item : allCases<Item>()) {
        if (chosen.contains(int(item)))
            items.append(item);
    }
    return items;
}

template<class Item>
Item first(const QList<int> &chosen)
{
    return Item(chosen.constFirst());
}

template<class Item>
QList<int> places(const QList<Item> &items)
{
    QList<int> numbers;
    for (const Item item : items)
        numbers.append(int(item));
    return numbers;
}

SettingsGoalType settingsGoal(OnboardingGoalItem goal)
{
    // Who has not decided yet starts with the plan for losing weight.
    return goal == OnboardingGoalItem::undecided ? SettingsGoalType::loseWeight : SettingsGoalType(goal);
}

} // namespace

bool OnboardingCoordinatorViewModel::isStored(const DatabaseResult<> &written)
{
    if (!written)
        Q_EMIT answerNotStored();
    return written.has_value();
}

// --- Choices

bool OnboardingCoordinatorViewModel::isChoice(Page page)
{
    switch (page) {
    case Goal:
    case OtherGoals:
    case CaloriesTracking:
    case Obstacles:
    case Reminders:
    case Cooking:
    case Diet:
    case Water:
    case Macronutrients:
    case ChangeHabits:
    case Gender:
    case ActivityLevel:
    case ExerciseFrequency:
    case SmartWatch:
    case SmartWatchModel:
        return true;
    default:
        return false;
    }
}

OnboardingChoiceQuestion OnboardingCoordinatorViewModel::question(Page page) const
{
    const bool isAgain = m_context == RecalculatePlan;
    switch (page) {
    case Goal:
        return {.title = qtTrId("onboarding.goal.title"),
                .items = choiceItems<OnboardingGoalItem>(),
                .selection = isAgain && m_draft.goal ? QList<int>{int(*m_draft.goal)} : QList<int>()};
    case OtherGoals:
        return {.title = qtTrId("onboarding.otherGoals.title"),
                .emptySelectionTitle = qtTrId("onboarding.otherGoals.empty"),
                .isMultiSelect = true,
                .items = choiceItems<OnboardingOtherGoalsItem>(),
                .selection = isAgain ? places(m_draft.otherGoals) : QList<int>()};
    case CaloriesTracking:
        return {.title = qtTrId("onboarding.caloriesTracking.title"),
                .items = choiceItems<OnboardingCaloriesTrackingItem>()};
    case Obstacles:
        return {.title = qtTrId("onboarding.obstacles.title"),
                .emptySelectionTitle = qtTrId("onboarding.obstacles.empty"),
                .isMultiSelect = true,
                .items = choiceItems<OnboardingObstaclesItem>()};
    case Reminders:
        return {.title = qtTrId("onboarding.reminders.title"),
                .subtitle = qtTrId("onboarding.reminders.subtitle"),
                .isMultiSelect = true,
                .items = choiceItems<OnboardingRemindersItem>()};
    case Cooking:
        return {.title = qtTrId("onboarding.cooking.title"),
                .isMultiSelect = true,
                .items = choiceItems<OnboardingCookingItem>()};
    case Diet:
        return {.title = qtTrId("onboarding.diet.title"), .items = choiceItems<OnboardingDietItem>()};
    case Water:
        return {.title = qtTrId("onboarding.water.title"),
                .subtitle = qtTrId("onboarding.water.subtitle"),
                .items = choiceItems<OnboardingWaterItem>()};
    case Macronutrients:
        return {.title = qtTrId("onboarding.macronutrients.title"),
                .items = choiceItems<OnboardingMacronutrientsItem>()};
    case ChangeHabits:
        return {.title = qtTrId("onboarding.changeHabits.title"),
                .emptySelectionTitle = qtTrId("onboarding.changeHabits.empty"),
                .isMultiSelect = true,
                .isContinueButtonFullWidth = false,
                .items = choiceItems<OnboardingChangeHabitsItem>()};
    case Gender:
        return {.title = qtTrId("onboarding.gender.title"),
                .subtitle = qtTrId("onboarding.gender.subtitle"),
                .items = choiceItems<OnboardingGenderItem>()};
    case ActivityLevel:
        return {.title = qtTrId("onboarding.activityLevel.title"),
                .subtitle = qtTrId("onboarding.activityLevel.subtitle"),
                .items = choiceItems<OnboardingActivityLevelItem>()};
    case ExerciseFrequency:
        return {.title = qtTrId("onboarding.exerciseFrequency.title"),
                .subtitle = qtTrId("onboarding.exerciseFrequency.subtitle"),
                .items = choiceItems<OnboardingExerciseFrequencyItem>()};
    case SmartWatch:
        return {.title = qtTrId("onboarding.smartWatch.title"),
                .items = choiceItems<OnboardingSmartWatchItem>()};
    case SmartWatchModel:
        return {.title = qtTrId("onboarding.smartWatchModel.title"),
                .items = choiceItems<OnboardingSmartWatchModelItem>()};
    default:
        return {};
    }
}

bool OnboardingCoordinatorViewModel::answer(Page page, const QList<int> &chosen)
{
    if ((chosen.isEmpty() && !question(page).isMultiSelect) || !store(page, chosen))
        return false;
    if (m_context == Onboarding)
        FirstAnswers::remember(rawText(page), chosen);
    return true;
}

bool OnboardingCoordinatorViewModel::store(Page page, const QList<int> &chosen)
{
    UserManager &user = UserManager::shared();
    switch (page) {
    case Goal:
        return setGoal(first<OnboardingGoalItem>(chosen));
    case OtherGoals: {
        const auto goals = items<OnboardingOtherGoalsItem>(chosen);
        QStringList texts;
        for (const OnboardingOtherGoalsItem goal : goals)
            texts.append(storedText(goal));
        return keep(&OnboardingDraft::otherGoals, goals,
                    user.updateSettings([&](RMUserSettings &settings) { settings.otherGoals = texts; }));
    }
    case CaloriesTracking:
        return keep(&OnboardingDraft::caloriesTracking, first<OnboardingCaloriesTrackingItem>(chosen));
    case Obstacles:
        return keep(&OnboardingDraft::obstacles, items<OnboardingObstaclesItem>(chosen));
    case Cooking:
        return keep(&OnboardingDraft::cooking, items<OnboardingCookingItem>(chosen));
    case Diet: {
        const auto diet = first<OnboardingDietItem>(chosen);
        return keep(&OnboardingDraft::diet, diet, user.setFoodDiet(diet));
    }
    case Water:
        return keep(&OnboardingDraft::water, first<OnboardingWaterItem>(chosen));
    case Macronutrients:
        return keep(&OnboardingDraft::macronutrients, first<OnboardingMacronutrientsItem>(chosen));
    case ChangeHabits:
        return keep(&OnboardingDraft::changeHabits, items<OnboardingChangeHabitsItem>(chosen));
    case Gender: {
        const auto gender = first<OnboardingGenderItem>(chosen);
        return keep(&OnboardingDraft::gender, gender, user.setGender(gender));
    }
    case ActivityLevel: {
        const auto level = first<OnboardingActivityLevelItem>(chosen);
        return keep(&OnboardingDraft::activityLevel, level, user.setActivityLevel(level));
    }
    case ExerciseFrequency: {
        const auto frequency = first<OnboardingExerciseFrequencyItem>(chosen);
        return keep(&OnboardingDraft::exerciseFrequency, frequency, user.setExerciseFrequency(frequency));
    }
    case SmartWatch: {
        const auto answer = first<OnboardingSmartWatchItem>(chosen);
        if (answer == OnboardingSmartWatchItem::yes)
            return keep(&OnboardingDraft::smartWatch, answer);
        return keep(&OnboardingDraft::smartWatch, answer,
                    user.updateSettings([](RMUserSettings &settings) { settings.smartWatchModel.reset(); }));
    }
    case SmartWatchModel: {
        const auto model = first<OnboardingSmartWatchModelItem>(chosen);
        return keep(&OnboardingDraft::smartWatchModel, model,
                    user.updateSettings(
                        [&](RMUserSettings &settings) { settings.smartWatchModel = storedText(model); }));
    }
    default:
        return false;
    }
}

// --- Goal and target: either can move the other

bool OnboardingCoordinatorViewModel::setGoal(OnboardingGoalItem goal)
{
    UserManager &user = UserManager::shared();
    if (goal != m_draft.goal) // another way needs another target
        m_beginnings.remove(IdealWeight);
    if (!keep(&OnboardingDraft::goal, std::optional(goal), user.setGoal(settingsGoal(goal))))
        return false;
    const UserAttributes &body = HealthKitPerson::shared().userAttributes();
    const double toTarget = Pace::difference(body.effectiveTargetWeight(), body.effectiveWeight());
    const bool contradicts = (goal == OnboardingGoalItem::loseWeight && toTarget > 0) ||
                             (goal == OnboardingGoalItem::gainWeight && toTarget < 0) ||
                             (goal == OnboardingGoalItem::maintainWeight && std::abs(toTarget) > 0.5);
    return !contradicts || isStored(user.setTargetWeight(body.effectiveWeight()));
}

bool OnboardingCoordinatorViewModel::setTargetWeight(double kilograms)
{
    if (kilograms != HealthKitPerson::shared().userAttributes().targetWeight)
        m_beginnings.remove(WeightTarget);
    if (!isStored(UserManager::shared().setTargetWeight(kilograms)))
        return false;
    // Muscle can be gained with any target.
    if (m_draft.goal == OnboardingGoalItem::gainMuscle)
        return true;
    const UserAttributes &body = HealthKitPerson::shared().userAttributes();
    const double toTarget = Pace::difference(body.effectiveTargetWeight(), body.effectiveWeight());
    OnboardingGoalItem goal = OnboardingGoalItem::maintainWeight;
    if (std::abs(toTarget) > 0.5)
        goal = toTarget < 0 ? OnboardingGoalItem::loseWeight : OnboardingGoalItem::gainWeight;
    // A small step is a goal, too, for who came to make one. What pounds can't express exactly is none.
    else if (std::abs(toTarget) > 0.05 && (m_draft.goal == OnboardingGoalItem::loseWeight ||
                                           m_draft.goal == OnboardingGoalItem::gainWeight))
        return true;
    return goal == m_draft.goal || keep(&OnboardingDraft::goal, std::optional(goal),
                                        UserManager::shared().setGoal(settingsGoal(goal)));
}

// --- Everything else

bool OnboardingCoordinatorViewModel::setName(const QString &name)
{
    return keep(
        &OnboardingDraft::name, std::optional(name),
        UserManager::shared().updateSettings([&](RMUserSettings &settings) { settings.firstName = name; }));
}

bool OnboardingCoordinatorViewModel::setMealTimes(const MealTimes &meals)
{
    FirstAnswers::remember(rawText(Meals), places(meals.times.keys()));
    return keep(&OnboardingDraft::mealTimes, meals, UserManager::shared().setMealTimes(meals)) &&
           keep(&OnboardingDraft::meals, meals.times.keys());
}

QVariantMap OnboardingCoordinatorViewModel::answeredBefore(Page page) const
{
    if (m_context != Onboarding)
        return {};
    if (isChoice(page)) {
        const QList<int> chosen = FirstAnswers::of(rawText(page));
        return chosen.isEmpty() ? QVariantMap()
                                : QVariantMap{{QStringLiteral("selection"), QVariant::fromValue(chosen)}};
    }
    const RMUserSettings settings = UserManager::shared().userSettings();
    switch (page) {
    case Name:
        return {{QStringLiteral("typed"), settings.firstName.value_or(QString())}};
    case Meals: {
        MealTimes meals = settings.mealTimes();
        for (const int meal : FirstAnswers::of(rawText(Meals)))
            meals.times.insert(MealType(meal),
                               meals.times.value(MealType(meal), mealHours(MealType(meal)).usual));
        return {{QStringLiteral("times"), QVariant::fromValue(meals)}};
    }
    case Allergies:
        return {{QStringLiteral("exclusions"),
                 QVariant::fromValue(FoodExclusions{settings.allergyCodes(), settings.aversionCodes()})}};
    default:
        return {};
    }
}

bool OnboardingCoordinatorViewModel::setReminders(const QList<int> &chosen, bool deferred)
{
    const auto reminders = items<OnboardingRemindersItem>(chosen);
    const auto time = [&](OnboardingRemindersItem reminder, int hour) {
        return reminders.contains(reminder) ? std::optional(QTime(hour, 0)) : std::nullopt;
    };
    if (!keep(&OnboardingDraft::reminders, reminders,
              UserManager::shared().setReminders({time(OnboardingRemindersItem::morning, 8),
                                                  reminders.contains(OnboardingRemindersItem::beforeMeal),
                                                  time(OnboardingRemindersItem::afterDiner, 21)})))
        return false;
    FirstAnswers::remember(rawText(Reminders), chosen);
    report(Event::OnboardingSelectReminders{.action = deferred ? QStringLiteral("set up later")
                                                               : QStringLiteral("turn on"),
                                            .reminders = reportedNames(reminders)});
    return true;
}

void OnboardingCoordinatorViewModel::turnOnReminders(const QList<int> &chosen)
{
    if (currentPage() != Reminders || !setReminders(chosen, false))
        return;
    if (NotificationManager::exists())
        NotificationManager::shared().grantPermission();
    goToNextPage(Reminders);
}

void OnboardingCoordinatorViewModel::setUpRemindersLater(const QList<int> &chosen)
{
    if (currentPage() == Reminders && setReminders(chosen, true))
        goToNextPage(Reminders);
}

bool OnboardingCoordinatorViewModel::setAllergies(const FoodExclusions &exclusions)
{
    return keep(&OnboardingDraft::allergies, exclusions,
                UserManager::shared().setAllergies(exclusions.allergies, exclusions.aversions));
}

bool OnboardingCoordinatorViewModel::isBodyStored(const std::function<DatabaseResult<>()> &write)
{
    const UserAttributes before = HealthKitPerson::shared().userAttributes();
    if (!isStored(write()))
        return false;
    if (before != HealthKitPerson::shared().userAttributes())
        m_beginnings.remove(IdealWeight);
    return true;
}

bool OnboardingCoordinatorViewModel::setAge(int years)
{
    return isBodyStored([years] { return UserManager::shared().setBirthDate(years); });
}

bool OnboardingCoordinatorViewModel::setHeight(double centimeters)
{
    return isBodyStored([centimeters] { return UserManager::shared().setHeight(centimeters); });
}

bool OnboardingCoordinatorViewModel::setWeight(double kilograms)
{
    return isBodyStored([kilograms] { return UserManager::shared().setWeight(kilograms, Clock::now()); });
}

bool OnboardingCoordinatorViewModel::setTimeToGoal(int weeks)
{
    return isStored(UserManager::shared().setTimeToGoal(weeks));
}

bool OnboardingCoordinatorViewModel::toggleUnit(bool isMetric, Page page)
{
    using Units = MeasurementPreferences;
    const bool isWeight = page == Weight;
    const bool isKept =
        isWeight
            ? Units::setWeightUnit(isMetric ? Units::WeightUnit::Kilograms : Units::WeightUnit::Pounds)
            : Units::setHeightUnit(isMetric ? Units::HeightUnit::Centimeters : Units::HeightUnit::FeetInches);
    if (!isKept) {
        Q_EMIT answerNotStored();
        return false;
    }
    report(Event::OnboardingToggleUnit{
        .screen = isWeight ? QStringLiteral("weight") : QStringLiteral("height"),
        .unit = isMetric ? QStringLiteral("metric") : QStringLiteral("imperial")});
    return true;
}

// --- What pages show

QString OnboardingCoordinatorViewModel::habitsTitle() const
{
    switch (m_draft.goal.value_or(OnboardingGoalItem::loseWeight)) {
    case OnboardingGoalItem::loseWeight:
        return qtTrId("onboarding.habits.loseWeight.title");
    case OnboardingGoalItem::maintainWeight:
        return qtTrId("onboarding.habits.maintainWeight.title");
    case OnboardingGoalItem::gainWeight:
        return qtTrId("onboarding.habits.gainWeight.title");
    case OnboardingGoalItem::gainMuscle:
        return qtTrId("onboarding.habits.gainMuscle.title");
    case OnboardingGoalItem::undecided:
        break; // skips the page
    }
    return {};
}

QString OnboardingCoordinatorViewModel::habitsPicture() const
{
    switch (m_draft.goal.value_or(OnboardingGoalItem::loseWeight)) {
    case OnboardingGoalItem::loseWeight:
        return QStringLiteral("Onboarding/lose-weight");
    case OnboardingGoalItem::maintainWeight:
        return QStringLiteral("Onboarding/maintain-weight");
    case OnboardingGoalItem::gainWeight:
        return QStringLiteral("Onboarding/gain-weight");
    default:
        return QStringLiteral("Onboarding/gain-muscle");
    }
}

QString OnboardingCoordinatorViewModel::energyText(double kilocalories)
{
    return Units::energyMeasurementText(kilocalories);
}

// --- All at once

void OnboardingCoordinatorViewModel::prefillDraftFromProfile()
{
    const RMUserSettings settings = UserManager::shared().userSettings();
    const UserAttributes &body = HealthKitPerson::shared().userAttributes();
    m_draft.name = settings.firstName;
    m_draft.goal = OnboardingGoalItem(settings.goalType());
    m_draft.otherGoals.clear();
    for (const OnboardingOtherGoalsItem goal : allCases<OnboardingOtherGoalsItem>()) {
        if (settings.otherGoals.contains(storedText(goal)))
            m_draft.otherGoals.append(goal);
    }
    m_draft.gender = body.userGender();
    m_draft.activityLevel = body.userActivity();
    m_draft.exerciseFrequency = exerciseFrequency(settings.exerciseFrequency.value_or(QString()));
    m_draft.allergies = {settings.allergyCodes(), settings.aversionCodes()};
    if (const QList<MealType> meals = settings.mealTimes().times.keys(); !meals.isEmpty())
        m_draft.meals = meals;
}

bool OnboardingCoordinatorViewModel::fillWithTestAnswers()
{
    using enum MealType;
    const bool isStored =
        setName(QStringLiteral("Test")) && setGoal(OnboardingGoalItem::loseWeight) &&
        answer(OtherGoals, {0, 1, 2}) && answer(Obstacles, {0, 3}) && answer(ChangeHabits, {0, 2}) &&
        answer(CaloriesTracking, {0}) && answer(Cooking, {0}) && answer(Diet, {0}) && setAllergies({}) &&
        answer(Water, {0}) && answer(Macronutrients, {1}) && answer(Gender, {0}) &&
        answer(ActivityLevel, {1}) && answer(ExerciseFrequency, {2}) && answer(SmartWatch, {1}) &&
        setHeight(175) && setAge(30) && setWeight(70) && setTargetWeight(65) && setTimeToGoal(8) &&
        setMealTimes({{{breakfast, QTime(8, 0)}, {lunch, QTime(12, 30)}, {dinner, QTime(19, 0)}}});
    if (!isStored)
        return false;
    for (const Page page : {Name, Goal, OtherGoals, Obstacles, ChangeHabits, CaloriesTracking, Cooking, Water,
                            Macronutrients, Gender, SmartWatch, Meals})
        recordPageCompletion(page);
    return setReminders({0, 2}, false);
}
