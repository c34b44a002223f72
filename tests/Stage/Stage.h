#pragma once

#include "Hands.h"

#include "Managers/DraftedFoodManager.h"
#include "Managers/UserManager.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Records/DayRecords.h"

#include <QDateTime>
#include <QTemporaryDir>

class GoalsManager;
class TovuServices;

// For whom, when and where a Stage runs.
struct StageSetting
{
    QString profile = {};                            // a made-up life: "S1", "tenYears" …; none: somebody new
    QDateTime now{QDate(2026, 6, 17), QTime(12, 0)}; // the clock goes on from there
    QString locale = QStringLiteral("en_US");
    bool moves = false;        // else everything is at its place at once
    bool isFirstStart = false; // with the questionnaire; else somebody new has answered it
};

// The whole application as it runs for one person, at a moment and in a language that the test chooses, in a
// home folder of its own. Without open() or show() it has no window, only services.
//
//     Stage stage({.profile = "S1"});
//     stage.open();
//     stage.click("lunch/addFood");
//     stage.type("banana");
class Stage : public Hands
{
public:
    static inline const QDate today{2026, 6, 17}; // a Wednesday

    explicit Stage(const StageSetting &setting = {});
    ~Stage() override;
    Q_DISABLE_COPY_MOVE(Stage)

    // The application's window, past its splash screen.
    void open(QSize size = {393, 852}, const QString &link = {});
    // A window with a piece of QML instead: a screen or a component alone.
    void show(const QByteArray &content, QSize size = {393, 852});
    void close();
    QQuickWindow *window() const override;
    // What show() made.
    QQuickItem *root() const;

    // Ends the program and starts it again; its records are there again (except those of a profile), and the
    // window if there was one.
    void restart();

    // What every tracker was told: "log food {"method":"search food"}".
    const QStringList &events() const { return m_events; }

    DataPersistenceManager &records() const;
    HealthKitManager &health() const;
    GoalsManager &goals() const;
    DataManager &data() const;
    UserManager &user() const;
    TrackedFoodManager &diary() const;
    DraftedFoodManager &drafts() const;

    // A food for the diary, of 100 g.
    static RMTrackedFood food(const QString &name, double calories, MealType meal = MealType::lunch,
                              const QDate &day = {});

private:
    void start();

    struct Window;

    const StageSetting m_setting;
    QTemporaryDir m_home;
    QStringList m_events;
    std::unique_ptr<TovuServices> m_services;
    std::unique_ptr<Window> m_window;
};
