#pragma once

#include "AdventCalendar.h"

#include "Analytics/Event.h"
#include "Services/Recipes/RecipeCollectionsService.h"
#include "TovuLogger/TovuLogger.h"

#include <QTimer>

// From where a recipe of the calendar was opened.
enum class AdventRecipeSource { dailyGift, calendar, recipesTab };

// The advent calendar of this year: which days are unlocked, and which of its steps is on screen. A food of
// today unlocks today; its gift then waits until nothing lies over the tabs.
class AdventCalendarStore : public QObject, public Shared<AdventCalendarStore>
{
    Q_OBJECT
public:
    // What fills the window: the introduction, the calendar, or the gift of a day.
    struct Step
    {
        enum Kind { welcome, calendar, dailyGift };
        Kind kind = calendar;
        int day = 0; // of the gift

        bool operator==(const Step &) const = default;
    };

    explicit AdventCalendarStore(TovuLoggerDescriptor &logger);

    const std::optional<AdventCalendar> &calendar() const { return m_calendar; }
    const std::set<int> &unlockedDays() const { return m_unlockedDays; }
    std::optional<int> currentDay() const;
    // In December alone, unless a tester simulates a day.
    bool isAvailable() const;
    AdventDayState state(int day) const;
    QList<PublicAPIRecipeSummary> unlockedRecipes() const; // in the order of their days
    bool isRecipeUnlocked(int id) const;

    // Shows what is kept from before at once, and asks the service when that was long ago.
    void refresh();
    // The same for who only wants to know whether there is a calendar: outside its season nobody is asked.
    void refreshInSeason();
    // Forgets the calendar and loads it again.
    void reload();
    // For testers, while the service has no calendar: one of these collections takes its place.
    void loadStandInCollection(const QList<PublicAPICollection> &collections);

    const std::optional<Step> &step() const { return m_step; }
    void setStep(const std::optional<Step> &step);
    std::optional<Event::AdventCalendarSource> openedFrom() const { return m_openedFrom; }
    void open(Event::AdventCalendarSource from);
    void advance();
    // The last step has left the screen.
    void finish();
    // On the calendar a gift doesn't wait any longer.
    void presentPendingDailyGift();

    void recordRecipeOpened(int id, AdventRecipeSource from) const;
    // In the user's language; empty when there is none.
    QFuture<QString> description(int recipeId);

    // For testers.
    void unlockToday();
    void resetProgress();

Q_SIGNALS:
    void changed(); // the calendar, its unlocked days, or today
    void stepChanged();

private:
    void follow(std::optional<PublicAPICollection> event);
    void apply();
    void foodLogged(const QDateTime &moment);
    void keepUnlockedDays();
    void show(const Step &step);
    void lookForRoom();
    QString key(const char *name) const;

    TovuLoggerDescriptor &m_logger;
    std::optional<PublicAPICollection> m_eventCollection;
    std::optional<PublicAPICollection> m_standInCollection;
    std::optional<AdventCalendar> m_calendar;
    std::set<int> m_unlockedDays;
    QFuture<void> m_fetch;
    std::optional<QDateTime> m_fetchedAt;

    std::optional<Step> m_step;
    std::optional<Event::AdventCalendarSource> m_openedFrom;
    std::optional<int> m_pendingDailyGift;
    QTimer m_giftTimer;
    int m_looks = 0;
};
