// What the coordinator does with each answer.
#include "FirstAnswers.h"
#include "Questionnaire.h"

#include "Analytics/Event.h"
#include "Managers/Notifications/NotificationManager.h"
#include "Managers/WeightPlan.h"
#include "Models/User/Pace.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"

namespace {

// Apart from undecided, a goal is cast by its number, so both enums have to number the goals
// alike. prefillDraftFromProfile() casts the other way.
SettingsGoalType settingsGoal(OnboardingGoalItem goal)
{
    // Who has not decided yet starts with the plan for losing weight.
    return goal == OnboardingGoalItem::undecided ? SettingsGoalType::loseWeight : SettingsGoalType(goal);
}

} // namespace

// Turns the result of a write into a plain yes or no and announces a failure on the way, so that
// callers just return false and the page stays.
bool OnboardingCoordinatorViewModel::isStored(const DatabaseResult<> &written)
{
    if (!written)
        Q_EMIT answerNotStored();
    return written.has_value();
}

// --- Choices

bool OnboardingCoordinatorViewModel::isChoice(Page page)
{
    return QuestionnairePage::of(page).isChoice();
}

// The selection is filled from the draft only for a new plan, where the draft came from the
// profile. On a first start it stays empty here, and answeredBefore() supplies what was chosen
// earlier.
OnboardingChoiceQuestion OnboardingCoordinatorViewModel::question(Page page) const
{
    const QuestionnairePage &row = QuestionnairePage::of(page);
    return {.title = row.question.text("title"),
            .subtitle = row.question.text("subtitle"),
            .emptySelectionTitle = row.question.text("empty"),
            .isMultiSelect = row.isMultiSelect,
            .isContinueButtonFullWidth = row.isContinueButtonFullWidth,
            .items = row.question.items(),
            .selection = m_context == RecalculatePlan ? m_draft.chosen[row.question.name] : QList<int>()};
}

// Works on what row.chosen() leaves of the places: those that exist in the list, once and in its
// order. In a list of four, {2, 0, 2, 9} becomes {0, 2}.
bool OnboardingCoordinatorViewModel::answer(Page page, const QList<int> &places)
{
    const QuestionnairePage &row = QuestionnairePage::of(page);
    const ChosenAnswers chosen = row.chosen(places);
    // Emptiness is checked before anything is stored, because the store operations of single
    // choices read the first element. An empty single choice is refused without answerNotStored;
    // an empty multiple choice is an answer like another.
    if ((chosen.places.isEmpty() && !row.isMultiSelect) || (row.store && !isStored(row.store(*this, chosen))))
        return false;
    // Reached only after a successful store, so a failed write changes neither the draft nor the
    // remembered answers. The draft goes by the name of the question, the remembered answers by
    // the name of the page.
    m_draft.chosen[row.question.name] = chosen.places;
    if (m_context == Onboarding)
        FirstAnswers::remember(rawText(page), chosen.places);
    return true;
}

// --- Goal and target: either can move the other

DatabaseResult<> OnboardingCoordinatorViewModel::keepGoal(OnboardingGoalItem goal)
{
    // The profile gets loseWeight for somebody undecided, but the draft keeps undecided:
    // isUndecided() needs it to leave out the habits page.
    auto stored = UserManager::shared().setGoal(settingsGoal(goal));
    if (stored)
        m_draft.setAnswer(goal);
    return stored;
}

DatabaseResult<> OnboardingCoordinatorViewModel::setGoal(OnboardingGoalItem goal)
{
    // Has to be compared before keepGoal(), which overwrites the goal in the draft.
    if (goal != m_draft.answer<OnboardingGoalItem>()) // another way needs another target
        m_beginnings.remove(IdealWeight);
    if (auto stored = keepGoal(goal); !stored)
        return stored;
    const UserAttributes &body = HealthKitPerson::shared().userAttributes();
    // Positive when the target lies above the present weight. With 80 kg, a target of 85 and the
    // goal loseWeight this is about 5, which contradicts; gainMuscle and undecided accept any
    // target.
    const double toTarget = Pace::difference(body.effectiveTargetWeight(), body.effectiveWeight());
    const bool contradicts = (goal == OnboardingGoalItem::loseWeight && toTarget > 0) ||
                             (goal == OnboardingGoalItem::gainWeight && toTarget < 0) ||
                             (goal == OnboardingGoalItem::maintainWeight && std::abs(toTarget) > 0.5);
    // The target falls back to the present weight. This goes straight to the user manager, because
    // setTargetWeight() of this class would find no difference and turn the goal just chosen into
    // maintainWeight.
    return contradicts ? UserManager::shared().setTargetWeight(body.effectiveWeight()) : DatabaseResult<>();
}

bool OnboardingCoordinatorViewModel::setTargetWeight(double kilograms)
{
    // Has to come before the write, which changes the target that is compared here. Confirming the
    // same target keeps what the page began with.
    if (kilograms != HealthKitPerson::shared().userAttributes().targetWeight)
        m_beginnings.remove(WeightTarget);
    if (!isStored(UserManager::shared().setTargetWeight(kilograms)))
        return false;
    const auto told = m_draft.answer<OnboardingGoalItem>();
    // Muscle can be gained with any target.
    if (told == OnboardingGoalItem::gainMuscle)
        return true;
    const UserAttributes &body = HealthKitPerson::shared().userAttributes();
    // From 70 kg, a target of 65 gives about -5 and so loseWeight. A target of 70.3 leaves
    // gainWeight as it was told, but makes maintainWeight of undecided; 70.03 is maintainWeight
    // for both.
    const double toTarget = Pace::difference(body.effectiveTargetWeight(), body.effectiveWeight());
    OnboardingGoalItem goal = OnboardingGoalItem::maintainWeight;
    if (std::abs(toTarget) > 0.5)
        goal = toTarget < 0 ? OnboardingGoalItem::loseWeight : OnboardingGoalItem::gainWeight;
    // A small step is a goal, too, for who came to make one. What pounds can't express exactly is none.
    else if (std::abs(toTarget) > 0.05 &&
             (told == OnboardingGoalItem::loseWeight || told == OnboardingGoalItem::gainWeight))
        return true;
    // Nothing is written when the goal fits already. keepGoal() is used and not setGoal(), which
    // could move the target that was just entered.
    return goal == told || isStored(keepGoal(goal));
}

// --- Everything else

bool OnboardingCoordinatorViewModel::setName(const QString &name)
{
    // The write is an argument, so it has run before keep() looks at its result and decides
    // whether the draft takes the name.
    return keep(
        &OnboardingDraft::name, std::optional(name),
        UserManager::shared().updateSettings([&](RMUserSettings &settings) { settings.firstName = name; }));
}

bool OnboardingCoordinatorViewModel::setMealTimes(const MealTimes &meals)
{
    // Only the choice of meals is remembered, not their times: answeredBefore() looks those up in
    // the profile.
    QList<int> places;
    for (const MealType meal : meals.times.keys())
        places.append(int(meal));
    FirstAnswers::remember(rawText(Meals), places);
    // The second keep() has no write of its own and counts as stored. It runs only if the first
    // succeeded, so the times and the list of meals in the draft change together.
    return keep(&OnboardingDraft::mealTimes, meals, UserManager::shared().setMealTimes(meals)) &&
           keep(&OnboardingDraft::meals, meals.times.keys());
}

// The fallback of beginning() when the page has left nothing in this run. The keys are the names
// of the page's properties. A new plan gets an empty map, as its choices come through question().
QVariantMap OnboardingCoordinatorViewModel::answeredBefore(Page page) const
{
    if (m_context != Onboarding)
        return {};
    if (isChoice(page)) {
        // An empty list stands both for a page never answered and for one left with nothing
        // chosen. Either way the page is given no selection.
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
        // Adds remembered meals that have no time in the profile, at their usual hour. If
        // breakfast and snack are remembered and the profile has breakfast at 7:30, breakfast
        // keeps 7:30 and snack gets its usual time.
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
    // Set before the answer is stored, because tellReminders() reads it when the page is left, to
    // report either "turn on" or "set up later".
    m_draft.defersReminders = deferred;
    return answer(Reminders, chosen);
}

void OnboardingCoordinatorViewModel::turnOnReminders(const QList<int> &chosen)
{
    // goToNextPage() checks the page too, but by then a second click would have stored the
    // reminders and asked for permission again.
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

// Takes the write as a function and not its result, so that the attributes can be copied before it
// runs.
bool OnboardingCoordinatorViewModel::isBodyStored(const std::function<DatabaseResult<>()> &write)
{
    // A copy on purpose: a reference could show the new values on both sides of the comparison
    // below. Entering the same height again thus keeps the beginning of the IdealWeight page.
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
    // Goes to the profile alone, as the draft has no field for it.
    return isStored(UserManager::shared().setTimeToGoal(weeks));
}

bool OnboardingCoordinatorViewModel::toggleUnit(bool isMetric, Page page)
{
    using Units = MeasurementPreferences;
    // Any page other than Weight is taken for the height page.
    const bool isWeight = page == Weight;
    const bool isKept =
        isWeight
            ? Units::setWeightUnit(isMetric ? Units::WeightUnit::Kilograms : Units::WeightUnit::Pounds)
            : Units::setHeightUnit(isMetric ? Units::HeightUnit::Centimeters : Units::HeightUnit::FeetInches);
    // The setters of units answer with a plain bool, so isStored() can't be used and the signal is
    // sent here.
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
    // Without a goal the title is that for losing weight; for undecided it is empty.
    switch (m_draft.answer<OnboardingGoalItem>().value_or(OnboardingGoalItem::loseWeight)) {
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
    switch (m_draft.answer<OnboardingGoalItem>().value_or(OnboardingGoalItem::loseWeight)) {
    case OnboardingGoalItem::loseWeight:
        return QStringLiteral("Onboarding/lose-weight");
    case OnboardingGoalItem::maintainWeight:
        return QStringLiteral("Onboarding/maintain-weight");
    case OnboardingGoalItem::gainWeight:
        return QStringLiteral("Onboarding/gain-weight");
    // Covers gainMuscle and also undecided, for which habitsTitle() has no title.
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
    // Who has become too light is on the way up, and isn't led off it by a new plan.
    m_draft.setAnswer(WeightPlan::stored().progress.isTooLight ? OnboardingGoalItem::gainWeight
                                                               : OnboardingGoalItem(settings.goalType()));
    m_draft.setAnswer(body.userActivity());
    // A gender or exercise frequency that the profile doesn't give leaves the draft's answer as it
    // is.
    if (const auto gender = body.userGender())
        m_draft.setAnswer(*gender);
    if (const auto frequency = exerciseFrequency(settings.exerciseFrequency.value_or(QString())))
        m_draft.setAnswer(*frequency);
    // Refilled in place, and cleared first because this method runs more than once in a run, for
    // example again after ProfileReview. No other answer may be inserted into the hash while the
    // reference is in use, since that can move its values.
    QList<int> &otherGoals = m_draft.chosen[onboardingQuestion<OnboardingOtherGoalsItem>().name];
    otherGoals.clear();
    for (const OnboardingOtherGoalsItem goal : allCases<OnboardingOtherGoalsItem>()) {
        if (settings.otherGoals.contains(storedText(goal)))
            otherGoals.append(int(goal));
    }
    m_draft.allergies = {settings.allergyCodes(), settings.aversionCodes()};
    // Without stored meals the draft keeps those it has, at first dinner and snack.
    if (const QList<MealType> meals = settings.mealsAndSnacks().times.keys(); !meals.isEmpty())
        m_draft.meals = meals;
}

bool OnboardingCoordinatorViewModel::fillWithTestAnswers()
{
    using enum MealType;
    // Stops at the first answer that can't be stored; what was stored before it stays.
    if (!setName(QStringLiteral("Test")) || !setAllergies({}) || !setHeight(175) || !setAge(30) ||
        !setWeight(70) ||
        !setMealTimes({{{breakfast, QTime(8, 0)}, {lunch, QTime(12, 30)}, {dinner, QTime(19, 0)}}}))
        return false;
    // The order of the rows matters: isSkipped() looks at the answers given so far. The test
    // answer for the smart watch is place 1, "no", so the page for its model is not answered.
    for (const QuestionnairePage &row : QuestionnairePage::all()) {
        if (row.isChoice() && !isSkipped(row.page) && !answer(row.page, row.testAnswer))
            return false;
        if (row.isChoice() || row.page == Name || row.page == Meals)
            recordPageCompletion(row.page);
    }
    // Comes after the weight of 70 and the goal, since a goal chosen later could move the target
    // again. The difference of about -5 also brings the goal in line.
    return setTargetWeight(65) && setTimeToGoal(8);
}
