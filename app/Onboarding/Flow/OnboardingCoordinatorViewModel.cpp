/*
 * Leads one run of the questionnaire through an ordered list of pages. The path holds the pages
 * opened after the root, and its end is the current page. goToNextPage() searches the flow from
 * there for the next page that the draft doesn't rule out, and calls onFinish when none is left.
 * The draft thus steers the order, while the beginnings only restore what a page shows. Once
 * onFinish has succeeded, the run goes forward no more.
 */
#include "FirstAnswers.h"
#include "Questionnaire.h"

#include "Analytics/Event.h"
#include "Onboarding/Plan/PersonalPlan.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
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
    for (const QuestionnairePage &row : QuestionnairePage::all())
        pages.append(row.page);
    return pages;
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
    // The root is not in the path, hence the one added: two steps into the seven pages of a new
    // plan this is 3/7. Skipped pages still count in the total, and the cap covers pages appended
    // out of turn.
    return std::min(1.0, double(m_path.count() + 1) / double(m_flow.size()));
}

QString OnboardingCoordinatorViewModel::screen(Page page)
{
    const char *name = isChoice(page) ? "Choice" : QMetaEnum::fromType<Page>().valueToKey(page);
    return QStringLiteral("Onboarding%1View").arg(QLatin1StringView(name));
}

QVariantMap OnboardingCoordinatorViewModel::beginning(Page page) const
{
    // What was entered in this run wins over what was stored before.
    const auto chosen = m_beginnings.constFind(page);
    return chosen != m_beginnings.cend() ? *chosen : answeredBefore(page);
}

bool OnboardingCoordinatorViewModel::isSkipped(Page page) const
{
    const QuestionnairePage &row = QuestionnairePage::of(page);
    return row.isSkipped && row.isSkipped(m_draft);
}

void OnboardingCoordinatorViewModel::goToNextPage(Page from)
{
    if (from != currentPage() || m_isFinished)
        return;
    if (from == ProfileReview) // where the profile may have been changed
        prefillDraftFromProfile();
    // Only the plan is left for who answered elsewhere what comes before it.
    const Page last = m_asksOnlyAllergies && from == Allergies ? AppleHealth : from;
    for (qsizetype i = m_flow.indexOf(last) + 1; i < m_flow.size(); ++i) {
        const Page next = m_flow.at(i);
        if (isSkipped(next))
            continue;
        // The targets that the user set by hand belong to the old plan.
        if (next == Processing && m_context == RecalculatePlan) {
            // Nothing has been appended yet, so after a failure the user is still on the page and
            // can try again.
            if (!isStored(UserManager::shared().clearTargetOverrides()))
                return;
            HealthKitManager::shared().refreshAll();
        }
        recordPageCompletion(from);
        m_path.append(next);
        return;
    }
    // The remembered answers are dropped only after the end is stored, so a failed attempt loses
    // none of them.
    m_isFinished = onFinish();
    if (m_isFinished) {
        FirstAnswers::forget();
        recordPageCompletion(from);
    }
}

void OnboardingCoordinatorViewModel::goBackTo(int page)
{
    const QList<QVariant> &passed = m_path.values();
    // With Name, Goal, OtherGoals and Habits in the path, going back to Goal finds it at 1 and
    // removes 4 - 1 - 1 = 2 pages. The root is not in the path, so asking for it does nothing.
    for (qsizetype i = 0; i < passed.size(); ++i) {
        if (passed[i].value<Page>() == page)
            return m_path.removeLast(int(passed.size() - i - 1));
    }
}

bool OnboardingCoordinatorViewModel::reconsider(bool hasUnknownAllergy)
{
    prefillDraftFromProfile();
    // Makes goToNextPage() continue from Allergies as if AppleHealth had just been passed, without
    // the questions between them.
    m_asksOnlyAllergies = hasUnknownAllergy;
    if (hasUnknownAllergy) {
        m_path.append(Allergies);
        return true;
    }
    const PersonalPlan plan = PersonalPlan::of(m_draft);
    if (plan.caution.isEmpty())
        return false;
    m_path.append(Page(plan.reconsideredPage));
    return true;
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
    const QuestionnairePage &row = QuestionnairePage::of(page);
    if (m_context == Onboarding && row.report)
        row.report(m_draft, row.chosen(m_draft.chosen[row.question.name]));
}

void OnboardingCoordinatorViewModel::reportStory(const QString &story) const
{
    static const QRegularExpression capital(QStringLiteral("([A-Z])"));
    // "paceLose" becomes "pace_Lose" and then "pace_lose".
    report(Event::OnboardingViewLearnMore{
        .story = QString(story).replace(capital, QStringLiteral("_\\1")).toLower()});
}
