#pragma once

#include "AdventDay.h"

#include "AdventCalendar/Store/AdventCalendarStore.h"
#include "Views/Recipes/RecipesCoordinatorViewModel.h"
#include "Views/Rows.h"

#include <QQmlEngine>

// How far the calendar is, as bars and cards tell it.
struct AdventProgress
{
    Q_GADGET
    QML_VALUE_TYPE(adventProgress)
    Q_PROPERTY(int today MEMBER today)
    Q_PROPERTY(bool isTodayUnlocked MEMBER isTodayUnlocked)
    Q_PROPERTY(int days MEMBER days)
    Q_PROPERTY(int unlocked MEMBER unlocked)
    Q_PROPERTY(QString endsIn MEMBER endsIn)
    Q_PROPERTY(QString daysLeft MEMBER daysLeft)
    Q_PROPERTY(QString collectAll MEMBER collectAll)
public:
    int today = 0; // 0: there is none, the calendar is over or yet to come
    bool isTodayUnlocked = false;
    int days = 0;
    int unlocked = 0;
    QString endsIn; // "Ends in 15 days"; empty without a day
    QString daysLeft;
    QString collectAll;

    bool operator==(const AdventProgress &) const = default;
};

// The advent calendar as its screens see it.
class Advent : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isAvailable READ isAvailable NOTIFY changed)
    Q_PROPERTY(AdventProgress progress READ progress NOTIFY changed)
    Q_PROPERTY(RowsModel *days READ days CONSTANT)
    Q_PROPERTY(Step step READ step NOTIFY stepChanged)
    Q_PROPERTY(bool isOpen READ isOpen NOTIFY stepChanged)
    Q_PROPERTY(int giftDay READ giftDay NOTIFY stepChanged)
    Q_PROPERTY(bool isOpenedFromHome READ isOpenedFromHome NOTIFY stepChanged)
public:
    enum Step { None, Welcome, Calendar, DailyGift };
    Q_ENUM(Step)
    // From where a recipe is opened.
    enum Source { FromGift, FromCalendar, FromRecipes };
    Q_ENUM(Source)

    explicit Advent(QObject *parent = nullptr);

    bool isAvailable() const { return m_store.isAvailable(); }
    AdventProgress progress() const { return m_progress; }
    RowsModel *days() { return &m_days; }
    Step step() const;
    bool isOpen() const { return m_store.step().has_value(); }
    int giftDay() const { return m_store.step() ? m_store.step()->day : 0; }
    bool isOpenedFromHome() const { return m_store.openedFrom() == Event::AdventCalendarSource::homeBanner; }

    Q_INVOKABLE AdventDay day(int day) const;
    // Home is on screen.
    Q_INVOKABLE void refresh() { m_store.refreshInSeason(); }
    Q_INVOKABLE void openFromHome() { m_store.open(Event::AdventCalendarSource::homeBanner); }
    Q_INVOKABLE void openFromRecipes() { m_store.open(Event::AdventCalendarSource::recipesTab); }
    Q_INVOKABLE void advance() { m_store.advance(); }
    // The user leaves, then the last screen has gone.
    Q_INVOKABLE void close() { m_store.setStep({}); }
    Q_INVOKABLE void finish() { m_store.finish(); }
    // A sheet over the calendar has closed: what was unlocked there is shown at once.
    Q_INVOKABLE void showPendingGift() { m_store.presentPendingDailyGift(); }

    // Answers whether the day has a recipe to show.
    Q_INVOKABLE bool showRecipe(int day, Advent::Source source,
                                RecipesCoordinatorViewModel *coordinator) const;
    // Answers with described().
    Q_INVOKABLE void describe(int day);

Q_SIGNALS:
    void changed();
    void stepChanged();
    void described(int day, const QString &text);

private:
    void update();

    AdventCalendarStore &m_store;
    AdventProgress m_progress;
    Rows<AdventDay> m_days{"day"};
};
