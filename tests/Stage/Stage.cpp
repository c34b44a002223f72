/*
 * Runs the application within the test's own process. The constructor sets what the whole process
 * shares (environment, clock, locale, settings), then start() builds the services on top of it.
 * open() loads the real main window and show() a Scene; each closes the window before it, so there
 * is at most one. Because so much is shared, two stages at a time would disturb each other.
 */
#include "Stage.h"

#include "Scene.h"

#include "Base/AppCoordinatorViewModel.h"
#include "Base/TovuServices.h"
#include "Debug/MockProfiles/Activation.h"
#include "DesignSystem/Texts/Typography.h"
#include "Models/MockMode.h"
#include "TovuKoviUIKit/Controls/WindowFocus.h"
#include "TovuUtils/Chance.h"
#include "TovuUtils/Texts.h"
#include "Views/Turns/UserPause.h"
#include "system/Storage/AppPaths.h"
#include "system/Storage/Settings.h"
#include "system/Time/Clock.h"

#include <QGuiApplication>
#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickStyle>
#include <QTest>

namespace {

// Writes each event as its name, a blank and compact JSON; one without parameters ends in "{}".
class Recorder : public TovuTrackerBaseDescriptor
{
public:
    explicit Recorder(QStringList &events) : m_events(events) {}
    void track(const QString &name, const std::optional<QJsonObject> &parameters) override
    {
        const QJsonDocument values(parameters.value_or(QJsonObject()));
        m_events.append(name + u' ' + QString::fromUtf8(values.toJson(QJsonDocument::Compact)));
    }

private:
    QStringList &m_events;
};

} // namespace

// The application's own one, or one around a piece of QML.
struct Stage::Window
{
    // Members are destroyed from the last to the first: the QML objects in main go before their
    // engine, and both before the coordinator they were given.
    std::unique_ptr<Scene> scene;
    std::unique_ptr<AppCoordinatorViewModel> coordinator;
    std::unique_ptr<QQmlEngine> engine;
    std::unique_ptr<QObject> main;
    // Not owned: it belongs to the scene or is main itself.
    QQuickWindow *window = nullptr;
};

Stage::Stage(const StageSetting &setting) : m_setting(setting)
{
    qputenv("NOMIVO_HOME", m_home.path().toUtf8());
    UserLocale::set(QLocale(setting.locale));
    Clock::shared().set(setting.now, true);
    Chance::isFair = false;
    UserPause::length = {};
    Settings::useMemory();
    // Settings are shared by the process, so what an earlier stage left must go before the
    // services read them.
    for (const QString &key : Settings::shared().keys())
        Settings::shared().remove(key);
    Settings::shared().set(QStringLiteral("reducedMotion"), !setting.moves);

    MockMode::activeProfileID.clear();
    HealthKitManager::mockDataSource.reset();
    AppPaths::useTemporarySupport();
    start();
}

Stage::~Stage()
{
    // The window goes first, as its QML may still use the services; clock and locale are given
    // back when nothing of the application is left.
    close();
    m_services.reset();
    Clock::shared().reset();
    UserLocale::reset();
}

// The part that restart() repeats. What only the constructor does, such as setting the clock and
// emptying the settings, is not done again.
void Stage::start()
{
    Texts::install();
    std::shared_ptr<const MockProfileWorld> life;
    if (!m_setting.profile.isEmpty()) {
        const auto *profile = WeeklyRecap::MockProfile::find(m_setting.profile);
        if (!profile)
            qFatal("There is no profile %s.", qPrintable(m_setting.profile));
        life = MockMode::activate(*profile);
    }
    // A test without a user interface may run with a plain QCoreApplication, which has no font to
    // set.
    if (qobject_cast<QGuiApplication *>(QCoreApplication::instance()))
        QGuiApplication::setFont(Typography::font(QStringLiteral("body")));
    auto services = TovuServices::make(life);
    if (!services)
        qFatal("The diary can't be opened: %s", qPrintable(services.error().message));
    m_services = std::move(*services);
    TrackingService::shared().addTracker(std::make_unique<Recorder>(m_events));
}

void Stage::open(QSize size, const QString &link)
{
    close();
    // Qt Quick Controls takes its style when it is first loaded, so this has to come before any
    // QML.
    QQuickStyle::setStyle(QStringLiteral("Basic"));
    m_window = std::make_unique<Window>();
    // A registration date marks somebody who is past the questionnaire. It is stored before the
    // coordinator is made, and comes from the test's clock.
    if (!m_setting.isFirstStart && !user().user().registrationDate &&
        !user().updateUser([](RMUser &person) { person.registrationDate = Clock::now(); }))
        qFatal("Nobody can be stored.");
    m_window->coordinator = std::make_unique<AppCoordinatorViewModel>(false);
    m_window->engine = std::make_unique<QQmlEngine>();
    m_window->engine->addImportPath(QStringLiteral("qrc:/qt/qml"));
    QQmlComponent main(m_window->engine.get(), QUrl(QStringLiteral("qrc:/qt/qml/Nomivo/Base/Main.qml")));
    // As an initial property the coordinator is there before the first binding is evaluated.
    m_window->main.reset(main.createWithInitialProperties(
        {{QStringLiteral("coordinator"), QVariant::fromValue(m_window->coordinator.get())}}));
    m_window->window = qobject_cast<QQuickWindow *>(m_window->main.get());
    // Null both when Main.qml can't be created and when its root is no window.
    if (!m_window->window)
        qFatal("The application has no window: %s", qPrintable(main.errorString()));
    WindowFocus::installOn(m_window->window);
    m_window->window->resize(size);
    m_window->window->show();
    m_window->window->requestActivate();
    if (!QTest::qWaitForWindowActive(m_window->window, 15'000))
        qFatal("The window doesn't become active.");
    // Only now, when the window is active. Without a link the URL is empty.
    DeepLinkManager::shared().open(QUrl(link));
}

void Stage::show(const QByteArray &content, QSize size)
{
    close();
    m_window = std::make_unique<Window>();
    m_window->scene = std::make_unique<Scene>(
        content, size, m_setting.moves ? Scene::Movement::Full : Scene::Movement::Reduced);
    m_window->window = m_window->scene->window();
    WindowFocus::installOn(m_window->window);
}

void Stage::close()
{
    m_window.reset();
}

QQuickWindow *Stage::window() const
{
    if (!m_window)
        qFatal("The stage has no window: open() or show() makes one.");
    return m_window->window;
}

QQuickItem *Stage::root() const
{
    // Only after show(): open() makes no scene.
    return m_window->scene->root();
}

void Stage::restart()
{
    // Read before close() takes the window away. A window from show() gives no size and isn't made
    // again.
    const std::optional<QSize> size =
        m_window && !m_window->scene ? std::optional(window()->size()) : std::nullopt;
    close();
    m_services.reset();
    start();
    if (size)
        open(*size);
}

DataPersistenceManager &Stage::records() const
{
    return DataPersistenceManager::shared();
}

HealthKitManager &Stage::health() const
{
    return HealthKitManager::shared();
}

GoalsManager &Stage::goals() const
{
    return GoalsManager::shared();
}

DataManager &Stage::data() const
{
    return DataManager::shared();
}

UserManager &Stage::user() const
{
    return UserManager::shared();
}

TrackedFoodManager &Stage::diary() const
{
    return TrackedFoodManager::shared();
}

DraftedFoodManager &Stage::drafts() const
{
    return DraftedFoodManager::shared();
}

// Spreads the calories 30, 40 and 30 percent over protein, carbs and fat, at 4, 4 and 9 per gram:
// 400 calories give 30 g, 40 g and 13.3 g. The name is also the id, so foods of the same name
// share it.
RMTrackedFood Stage::food(const QString &name, double calories, MealType meal, const QDate &day)
{
    RMTrackedFood food;
    food.foodId = name;
    food.name = name;
    food.mealType = meal;
    // Without a valid day it is today by the application's clock, which the test has set, and not
    // the computer's.
    food.date = (day.isValid() ? day : Clock::today()).startOfDay();
    food.calories = calories;
    food.protein = calories * 0.3 / 4;
    food.carbs = calories * 0.4 / 4;
    food.fat = calories * 0.3 / 9;
    food.measurementDescription = QStringLiteral("g");
    food.servingAmount = 100;
    return food;
}
