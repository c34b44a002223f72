#pragma once

#include "RecapPage.h"

#include "Views/Rows.h"
#include "WeeklyRecap/Week/ArchiveRecord.h"
#include "WeeklyRecap/Week/RecapContext.h"

#include <QPointer>
#include <QTimer>

class MealsScene;

// The recap of one week: its pages, where the user stands in them, and what the user did there.
class RecapStore : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("HomeRecapModel has one.")
    // All that the pages tell.
    Q_PROPERTY(WeeklyRecap::RecapContext context READ context NOTIFY contextChanged)
    // Changes whenever the user decides something on a page.
    Q_PROPERTY(RecapChoices choices READ choices NOTIFY choicesChanged)
    Q_PROPERTY(bool hasRecapToOpen READ hasRecapToOpen NOTIFY contextChanged)
    Q_PROPERTY(bool isInProgress READ isInProgress NOTIFY contextChanged)
    Q_PROPERTY(bool isCompleted READ isCompleted NOTIFY contextChanged)
    Q_PROPERTY(bool hasRecap READ hasRecap NOTIFY contextChanged)
    Q_PROPERTY(bool isStarter READ isStarter NOTIFY contextChanged)
    // "Monday"
    Q_PROPERTY(QString nextReleaseDay READ nextReleaseDay NOTIFY contextChanged)

    Q_PROPERTY(RowsModel *pages READ pages CONSTANT)
    Q_PROPERTY(int index READ index NOTIFY indexChanged)
    Q_PROPERTY(QString currentPage READ currentPage NOTIFY indexChanged)
    Q_PROPERTY(bool isShown READ isShown NOTIFY isShownChanged)
    Q_PROPERTY(bool isStory READ isStory WRITE setStory NOTIFY contextChanged)
    Q_PROPERTY(bool isPreview READ isPreview NOTIFY contextChanged)

    // In the present week.
    Q_PROPERTY(int weekLoggedDays READ weekLoggedDays NOTIFY weekLoggedDaysChanged)
    Q_PROPERTY(QList<FocusRow> focus READ focus NOTIFY focusChanged)
    Q_PROPERTY(int focusDoneCount READ focusDoneCount NOTIFY focusChanged)

public:
    // What is kept lasts beyond this run, and a weigh-in goes into the user's records.
    enum class Keeping { nothing, everything };
    // What testers can choose.
    struct Options
    {
        WeeklyRecap::StarterVariant starter = WeeklyRecap::StarterVariant::a;
        bool showsWeight = true;
        bool isOffline = false; // nothing was loaded in advance
    };

    RecapStore(const WeeklyRecap::Input &input, WeeklyRecap::Region region, Keeping keeping,
               QObject *parent = nullptr);
    ~RecapStore() override;

    // The same week as it is now. What the user did stays.
    void update(const WeeklyRecap::Input &input, int weekLoggedDays);
    const WeeklyRecap::Input &input() const { return m_input; }

    WeeklyRecap::RecapContext context() const;
    RecapChoices choices() const;
    // Whether there is a recap that wasn't seen to its end.
    bool hasRecapToOpen() const;
    bool isInProgress() const { return m_run.record.status == WeeklyRecap::RecapStatus::inProgress; }
    bool isCompleted() const { return m_run.record.status == WeeklyRecap::RecapStatus::completed; }
    bool hasRecap() const;
    bool isStarter() const;
    QString nextReleaseDay() const;

    RowsModel *pages() { return &m_pages; }
    int index() const { return m_run.record.index; }
    QString currentPage() const { return rawText(currentScreen()); }
    WeeklyRecap::ScreenKind currentScreen() const;
    bool isShown() const { return m_isShown; }
    // Also while it is leaving.
    bool isOnScreen() const { return m_isOnScreen; }
    bool isStory() const { return m_nav == WeeklyRecap::RecapNav::story; }
    void setStory(bool story);
    bool isPreview() const { return m_options.starter == WeeklyRecap::StarterVariant::b; }
    const Options &options() const { return m_options; }
    void setOptions(const Options &options);
    void setWeekLoggedDays(int days);
    const std::shared_ptr<MealsScene> &meals() const { return m_meals; }
    int weekLoggedDays() const { return m_weekLoggedDays; }
    QList<FocusRow> focus() const;
    int focusDoneCount() const { return int(m_run.record.focusDone.size()); }

    // Goes on where the user was, or at this page. `replay`: it is read again, from the start, and changes
    // nothing.
    Q_INVOKABLE void openRecap(bool replay = false, const QString &page = {});
    Q_INVOKABLE void close();
    // The recap has left the screen.
    Q_INVOKABLE void hasLeft();
    bool saveProgress();

    Q_INVOKABLE void next();
    Q_INVOKABLE void goBy(int step);
    Q_INVOKABLE void goTo(int index);
    // Whether the page was seen before in this run; and that it is now.
    Q_INVOKABLE bool wasPlayed(const QString &page) const { return m_run.played.contains(page); }
    Q_INVOKABLE void markPlayed(const QString &page) { m_run.played.insert(page); }

    Q_INVOKABLE void resolveOffline();

    // The pages' questions.
    Q_INVOKABLE void answerIntake(bool everything);
    Q_INVOKABLE void draftWeight(double kilograms);
    Q_INVOKABLE void editWeight();
    // Asks once more when it is far from the last one. False when it could not be stored.
    Q_INVOKABLE bool submitWeight();
    Q_INVOKABLE void skipWeighIn();
    Q_INVOKABLE void toggleFocus(int place);
    Q_INVOKABLE void toggleReco(int place);
    Q_INVOKABLE bool addToWeek();
    Q_INVOKABLE void finish();

    // On home, in the week after.
    Q_INVOKABLE void toggleDone(int place);
    Q_INVOKABLE void toggleReminder(int place);

Q_SIGNALS:
    void contextChanged();
    void choicesChanged();
    void indexChanged();
    void isShownChanged();
    void weekLoggedDaysChanged();
    void focusChanged();
    // A short message for the user.
    void told(const QString &text);
    void closed();

private:
    struct Run
    {
        WeeklyRecap::ArchiveRecord record; // what outlives it
        double weightDraft = 0;
        bool asksAboutWeight = false;
        QSet<int> selected;
        QSet<int> selectedKovi;
        QSet<QString> played;
        bool isReplay = false;
    };

    void restoreProgress();
    QList<RecapPage> pageList(bool replay) const;
    void moveTo(int index);
    void settleIntake();
    QList<int> selectedFocus() const;
    QList<int> selectedRecos() const;
    bool recordWeight(double kilograms);
    void insertWeightTrend();
    void dropForeignPicks(const WeeklyRecap::RecapContext &before);
    bool keeps() const { return m_keeping == Keeping::everything; }
    void changed() { m_isChanged = true; }

    WeeklyRecap::Input m_input;
    WeeklyRecap::Region m_region;
    Keeping m_keeping;
    WeeklyRecap::RecapNav m_nav = WeeklyRecap::RecapNav::swipe;
    Options m_options;
    Run m_run;
    bool m_isOfflineResolved = false;
    bool m_isChanged = false; // since it was last saved or restored
    QTimer m_rest;            // after a page was turned
    Rows<RecapPage> m_pages{"page"};
    std::shared_ptr<MealsScene> m_meals;
    bool m_isShown = false;
    bool m_isOnScreen = false;
    int m_weekLoggedDays = 0;
};
