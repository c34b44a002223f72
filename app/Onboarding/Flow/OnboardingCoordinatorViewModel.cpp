#include "OnboardingCoordinatorViewModel.h"

#include "FirstAnswers.h"

#include "Analytics/Event.h"
#include "Models/User/Pace.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuUtils/ApplicationEnvironment.h"

#include <QRegularExpression>

namespace {

using Page = OnboardingCoordinatorViewModel::Page;

QList<Page> builtInFlow(OnboardingCoordinatorViewModel::Context context)
{
    using enum OnboardingCoordinatorViewModel::Page;
    if (context == OnboardingCoordinatorViewModel::RecalculatePlan)
        return {ProfileReview, Goal, OtherGoals, IdealWeight, WeightTarget, Processing, Plan};
    QList<Page> pages;
    for (int page = Intro; page <= Plan; ++page) {
        if (page != ProfileReview)
            pages.append(Page(page));
    }
    return pages;
}

// Nothing for a question that was left out.
template<class Item>
QString reported(const std::optional<Item> &answer)
{
    return answer ? reportedName(*answer) : QString();
}

} // namespace

OnboardingCoordinatorViewModel::OnboardingCoordinatorViewModel(Context context, const QList<Page> &flow,
                                                               QObject *parent)
    : QObject(parent), m_context(context), m_flow(flow.isEmpty() ? builtInFlow(context) : flow)
{
    connect(&m_path, &NavigationPath::countChanged, this,
            &OnboardingCoordinatorViewModel::currentPageChanged);
    // Back from the plan lie the questions, not the seconds in which it was made.
    connect(&m_path, &NavigationPath::popped, this, [this] {
        if (currentPage() == Processing)
            m_path.removeLast();
    });
    if (context == RecalculatePlan)
        prefillDraftFromProfile();
}

Page OnboardingCoordinatorViewModel::currentPage() const
{
    return m_path.isEmpty() ? root() : m_path.values().constLast().value<Page>();
}

double OnboardingCoordinatorViewModel::progress() const
{
    return std::min(1.0, double(m_path.count() + 1) / double(m_flow.size()));
}

QString OnboardingCoordinatorViewModel::screen(Page page)
{
    const char *name = isChoice(page) ? "Choice" : QMetaEnum::fromType<Page>().valueToKey(page);
    return QStringLiteral("Onboarding%1View").arg(QLatin1StringView(name));
}

QVariantMap OnboardingCoordinatorViewModel::beginning(Page page) const
{
    const auto chosen = m_beginnings.constFind(page);
    return chosen != m_beginnings.cend() ? *chosen : answeredBefore(page);
}

bool OnboardingCoordinatorViewModel::isSkipped(Page page) const
{
    switch (page) {
    case Habits:
        return m_draft.goal == OnboardingGoalItem::undecided;
    case CookingInfos:
        return !m_draft.cooking.contains(OnboardingCookingItem::cookMeals);
    case SmartWatchModel:
        return m_draft.smartWatch != OnboardingSmartWatchItem::yes;
    case WeightTarget: {
        const UserAttributes &body = HealthKitPerson::shared().userAttributes();
        return std::abs(Pace::difference(body.effectiveTargetWeight(), body.effectiveWeight())) < 0.1;
    }
    default:
        return false;
    }
}

void OnboardingCoordinatorViewModel::goToNextPage(Page from)
{
    if (from != currentPage() || m_isFinished)
        return;
    if (from == ProfileReview) // where the profile may have been changed
        prefillDraftFromProfile();
    for (qsizetype i = m_flow.indexOf(from) + 1; i < m_flow.size(); ++i) {
        const Page next = m_flow.at(i);
        if (isSkipped(next))
            continue;
        // The targets that the user set by hand belong to the old plan.
        if (next == Processing && m_context == RecalculatePlan) {
            if (!isStored(UserManager::shared().clearTargetOverrides()))
                return;
            HealthKitManager::shared().refreshAll();
        }
        recordPageCompletion(from);
        m_path.append(next);
        return;
    }
    m_isFinished = onFinish();
    if (m_isFinished) {
        FirstAnswers::forget();
        recordPageCompletion(from);
    }
}

void OnboardingCoordinatorViewModel::goBackTo(int page)
{
    const QList<QVariant> &passed = m_path.values();
    for (qsizetype i = 0; i < passed.size(); ++i) {
        if (passed[i].value<Page>() == page)
            return m_path.removeLast(int(passed.size() - i - 1));
    }
}

bool OnboardingCoordinatorViewModel::canSkip() const
{
    return m_context == Onboarding && ApplicationEnvironment::current() != ApplicationEnvironment::Production;
}

void OnboardingCoordinatorViewModel::skip()
{
    if (!m_isFinished && fillWithTestAnswers())
        m_isFinished = onFinish();
}

void OnboardingCoordinatorViewModel::recordPageCompletion(Page page) const
{
    const OnboardingDraft &draft = m_draft;
    switch (page) {
    case Intro:
        return report(Event::OnboardingStart{});
    case Name:
        return report(Event::OnboardingEnterName{.name = draft.name.value_or(QString())});
    case Goal:
        return report(Event::OnboardingSelectGoal{.mainGoal = reported(draft.goal)});
    case OtherGoals:
        return report(Event::OnboardingSelectOtherGoals{.otherGoals = reportedNames(draft.otherGoals)});
    case Habits:
        return report(Event::OnboardingViewHabits{
            .mainGoal = reportedName(draft.goal.value_or(OnboardingGoalItem::loseWeight))});
    case CaloriesTracking:
        return report(Event::OnboardingSelectCalorieTracking{.calorieTrackingExperience =
                                                                 reported(draft.caloriesTracking)});
    case Obstacles:
        return report(Event::OnboardingSelectObstacles{.obstacles = reportedNames(draft.obstacles)});
    case Meals:
        return report(Event::OnboardingSelectMealTimes{.meals = reportedNames(draft.meals)});
    case Cooking:
        return report(Event::OnboardingSelectFoodHabits{.foodHabits = reportedNames(draft.cooking)});
    case CookingInfos:
        return report(Event::OnboardingViewCookingInfo{});
    case Diet:
        return report(Event::OnboardingSelectDiet{});
    case Allergies:
        return report(Event::OnboardingSelectAllergies{});
    case Water:
        return report(Event::OnboardingSelectWaterAmount{.waterConsumption = reported(draft.water)});
    case WaterInfos:
        return report(Event::OnboardingViewWaterInfo{});
    case Macronutrients:
        return report(
            Event::OnboardingSelectMacronutrientsKnowledge{.knowledgeLevel = reported(draft.macronutrients)});
    case MacronutrientsInfos:
        return report(Event::OnboardingViewMacronutrientsInfo{});
    case ChangeHabits:
        return report(
            Event::OnboardingSelectHabitsToChange{.habitsToChange = reportedNames(draft.changeHabits)});
    case Gender:
        return report(Event::OnboardingSelectGender{.gender = reported(draft.gender)});
    case SmartWatch:
        return report(Event::OnboardingSelectSmartWatch{.hasSmartWatch = draft.smartWatch ==
                                                                         OnboardingSmartWatchItem::yes});
    case SmartWatchModel:
        return report(
            Event::OnboardingSelectSmartWatchModel{.smartWatchModel = reported(draft.smartWatchModel)});
    case Plan:
        return report(Event::OnboardingConfirmPlan{});
    default:
        return; // nothing, or the answer itself did
    }
}

void OnboardingCoordinatorViewModel::reportStory(const QString &story) const
{
    static const QRegularExpression capital(QStringLiteral("([A-Z])"));
    report(Event::OnboardingViewLearnMore{
        .story = QString(story).replace(capital, QStringLiteral("_\\1")).toLower()});
}
