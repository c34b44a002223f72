#pragma once

#include "OnboardingChoiceQuestion.h"
#include "OnboardingDraft.h"

#include "Managers/UserManager.h"
#include "TovuKoviUIKit/Navigation/NavigationPath.h"
#include "TovuTracking/TrackingService.h"

#include <functional>

// One run of the questionnaire: at the first start, or to make the plan anew. It knows the order of the
// pages, which of them can be left out, and stores each answer at once.
//
// An operation that stores something answers whether it did. The page goes on only then:
//
//     if (coordinator.setName(name))
//         coordinator.goToNextPage(OnboardingCoordinatorViewModel.Name)
class OnboardingCoordinatorViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Whoever opens the questionnaire makes it.")
    Q_PROPERTY(Context context READ context CONSTANT)
    Q_PROPERTY(Page root READ root CONSTANT)
    Q_PROPERTY(NavigationPath *path READ path CONSTANT)
    Q_PROPERTY(Page currentPage READ currentPage NOTIFY currentPageChanged)
    Q_PROPERTY(double progress READ progress NOTIFY currentPageChanged)
    Q_PROPERTY(bool canSkip READ canSkip CONSTANT)
    // Of the draft
    Q_PROPERTY(int goal READ goal NOTIFY currentPageChanged) // an OnboardingGoalItem; -1 while there is none

public:
    enum Context { Onboarding, RecalculatePlan };
    Q_ENUM(Context)
    // Each has its screen in a file named after it, unless it is a choice: see screen().
    enum Page {
        Intro,
        Name,
        ProfileReview,
        Goal,
        OtherGoals,
        Habits,
        CaloriesTracking,
        Food,
        Obstacles,
        NomivoInfos,
        Meals,
        Reminders,
        Cooking,
        CookingInfos,
        Diet,
        Allergies,
        Water,
        WaterInfos,
        Macronutrients,
        MacronutrientsInfos,
        ChangeHabits,
        ChangeHabitsInfos,
        Gender,
        Age,
        Height,
        Weight,
        ActivityLevel,
        ExerciseFrequency,
        SmartWatch,
        SmartWatchModel,
        AppleHealth,
        IdealWeight,
        WeightTarget,
        Processing,
        Plan
    };
    Q_ENUM(Page)

    explicit OnboardingCoordinatorViewModel(Context context, const QList<Page> &flow = {},
                                            QObject *parent = nullptr);

    // Called once the last page is passed. False when the end could not be stored: the page then stays, and
    // its button tries again.
    std::function<bool()> onFinish = [] { return true; };
    std::function<void()> onCancel = [] {};

    Context context() const { return m_context; }
    Page root() const { return m_flow.constFirst(); }
    NavigationPath *path() { return &m_path; }
    Page currentPage() const;
    double progress() const;
    // Testers can go straight to the end of the first start.
    bool canSkip() const;
    const OnboardingDraft &draft() const { return m_draft; }
    int goal() const { return int(m_draft.answer<OnboardingGoalItem>().value_or(OnboardingGoalItem(-1))); }

    // Leaves this page. Does nothing when another one is shown: a second click on a button that is on its way
    // out skips no question.
    Q_INVOKABLE void goToNextPage(Page from);
    // Takes somebody back to a page that they have passed.
    Q_INVOKABLE void goBackTo(int page);
    // For answers that were given elsewhere: opens the page that asks for an allergy which nobody here knows,
    // or the one that warns of them, as it would have there. False when there is neither.
    bool reconsider(bool hasUnknownAllergy);
    Q_INVOKABLE void cancel() { onCancel(); }

    // What a page begins with, by the names of its properties: what somebody had chosen there before going
    // back, confirmed or not, or before a first start was interrupted.
    Q_INVOKABLE QVariantMap beginning(Page page) const;
    Q_INVOKABLE void setBeginning(Page page, const QVariantMap &answer) { m_beginnings[page] = answer; }

    // The file of the page's screen: OnboardingFoodView for the page Food.
    Q_INVOKABLE static QString screen(Page page);

    // The pages on which somebody chooses from a list, the answers by their places in it.
    Q_INVOKABLE static bool isChoice(Page page);
    Q_INVOKABLE OnboardingChoiceQuestion question(Page page) const;
    Q_INVOKABLE bool answer(Page page, const QList<int> &places);

    // The other answers.
    Q_INVOKABLE bool setName(const QString &name);
    Q_INVOKABLE bool setMealTimes(const MealTimes &meals);
    bool setReminders(const QList<int> &chosen, bool deferred);
    Q_INVOKABLE bool setAllergies(const FoodExclusions &exclusions);
    Q_INVOKABLE bool setAge(int years);
    Q_INVOKABLE bool setHeight(double centimeters);
    Q_INVOKABLE bool setWeight(double kilograms);
    // Either makes the other fit.
    DatabaseResult<> setGoal(OnboardingGoalItem goal);
    Q_INVOKABLE bool setTargetWeight(double kilograms);
    Q_INVOKABLE bool setTimeToGoal(int weeks);
    // Stores the reminders and goes on. Who turns them on has allowed them.
    Q_INVOKABLE void turnOnReminders(const QList<int> &chosen);
    Q_INVOKABLE void setUpRemindersLater(const QList<int> &chosen);
    // The unit of the weight page, or of the height page.
    Q_INVOKABLE bool toggleUnit(bool isMetric, Page page);
    // A story is opened: "paceLose".
    Q_INVOKABLE void reportStory(const QString &story) const;

    // What the habits page says and shows.
    Q_INVOKABLE QString habitsTitle() const;
    Q_INVOKABLE QString habitsPicture() const;
    Q_INVOKABLE static QString energyText(double kilocalories);

    // From what is stored.
    void prefillDraftFromProfile();
    // For testers: an answer to everything.
    bool fillWithTestAnswers();
    Q_INVOKABLE void skip();

Q_SIGNALS:
    void currentPageChanged();
    // The answer could not be kept.
    void answerNotStored();

private:
    bool isSkipped(Page page) const;
    // Another body may need another target weight.
    bool isBodyStored(const std::function<DatabaseResult<>()> &write);
    QVariantMap answeredBefore(Page page) const;
    // What is reported when a page is left.
    void recordPageCompletion(Page page) const;
    DatabaseResult<> keepGoal(OnboardingGoalItem goal);
    bool isStored(const DatabaseResult<> &written);
    // An answer joins the draft once it is stored.
    template<class Field, class Value>
    bool keep(Field OnboardingDraft::*field, const Value &value, const DatabaseResult<> &written = {})
    {
        if (isStored(written))
            m_draft.*field = value;
        return written.has_value();
    }
    // Only the first start is reported.
    template<class Event>
    void report(const Event &event) const
    {
        if (m_context == Onboarding)
            track(event);
    }

    const Context m_context;
    const QList<Page> m_flow;
    NavigationPath m_path;
    OnboardingDraft m_draft;
    QHash<Page, QVariantMap> m_beginnings;
    bool m_asksOnlyAllergies = false;
    bool m_isFinished = false;
};
