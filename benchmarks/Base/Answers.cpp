// From a key, a click or the choice of a day until the frame that shows the answer is on screen: the whole
// application, with ten years of records and everything at its place at once.
#include "benchmarks/Quiet.h"

#include "AddFood/Search/SearchFoodViewModel.h"
#include "Base/TovuServices.h"
#include "Debug/MockProfiles/Activation.h"
#include "DesignSystem/Capture/ShownFrame.h"
#include "Home/Meals/HomeTrackMealsViewModel.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuUtils/Texts.h"
#include "TovuUtils/UserLocale.h"
#include "system/Application/ProcessTuning.h"
#include "system/Storage/Settings.h"

#include <QGuiApplication>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickStyle>
#include <QQuickView>
#include <QTest>
#include <benchmark/benchmark.h>

namespace {

QPointF middle(const QQuickItem *item)
{
    return item->mapToScene(item->boundingRect().center());
}

// What has this text and can be clicked, from the outside inwards; of several the one in front.
QQuickItem *shown(QQuickItem *around, const QString &text)
{
    QList<QQuickItem *> items{around};
    for (qsizetype i = 0; i < items.size(); ++i) {
        if (items.at(i)->property("text") == text &&
            around->window()->contentItem()->contains(middle(items.at(i))))
            return items.at(i);
        const QList<QQuickItem *> children = items.at(i)->childItems();
        for (auto child = children.rbegin(); child != children.rend(); ++child) {
            if ((*child)->isVisible())
                items.append(*child);
        }
    }
    return nullptr;
}

class Person
{
public:
    Person()
    {
        m_view.engine()->addImportPath(QStringLiteral("qrc:/qt/qml"));
        m_view.setSource(QUrl(QStringLiteral("qrc:/qt/qml/Nomivo/Base/TabCoordinatorView.qml")));
        m_view.setResizeMode(QQuickView::SizeRootObjectToView);
        m_view.resize(393, 852);
        m_view.show();
        m_view.requestActivate();
        m_meals = m_view.rootObject()->findChild<HomeTrackMealsViewModel *>();
        if (!m_meals || !QTest::qWaitForWindowActive(&m_view))
            qFatal("Home is not there.");
    }

    QQuickView *view() { return &m_view; }
    static void rest() { QTest::qWait(300); }
    QQuickItem *find(const QString &text, QQuickItem *around = nullptr)
    {
        QQuickItem *item = nullptr;
        if (!QTest::qWaitFor([&] { return (item = shown(around ? around : m_view.contentItem(), text)); },
                             20'000))
            qFatal("There is no \"%s\".", qPrintable(text));
        rest(); // it may just be coming
        return item;
    }
    void click(const QQuickItem *item)
    {
        QTest::mouseClick(&m_view, Qt::LeftButton, {}, middle(item).toPoint());
    }
    void press(Qt::Key key) { QTest::keyClick(&m_view, key); }
    void type(QChar letter) { QTest::keyClick(&m_view, letter.toLatin1()); }

    // The search for a food, over home.
    SearchFoodViewModel *openSearch()
    {
        click(find(QStringLiteral("Add food"), find(QStringLiteral("Breakfast"))));
        find(QStringLiteral("Favorites"));
        return m_view.findChild<SearchFoodViewModel *>();
    }

    // Seconds from `act` until `isAnswered` is seen.
    double answerTime(const std::function<void()> &act, const std::function<bool()> &isAnswered)
    {
        rest();
        QElapsedTimer time;
        std::atomic<qint64> answered = 0;
        ShownFrame::await(&m_view, isAnswered, [&] { answered = time.nsecsElapsed(); });
        time.start();
        act();
        if (!QTest::qWaitFor([&] { return answered > 0; }, 20'000))
            qFatal("There is no answer.");
        return double(answered) / 1e9;
    }

    // The foods on home.
    QList<qint64> foods() const
    {
        QList<qint64> ids;
        for (const HomeTrackMealItem *meal : m_meals->meals()) {
            for (const HomeTrackedFoodItem &food : meal->rows())
                ids.append(food.id);
        }
        return ids;
    }

private:
    QQuickView m_view;
    HomeTrackMealsViewModel *m_meals = nullptr;
};

std::unique_ptr<Person> person; // gone before the application is

void TypeToResults(benchmark::State &state)
{
    const auto *search = person->openSearch();
    // The same results as before need no new frame, but one is measured.
    QObject::connect(search, &SearchFoodViewModel::changed, person->view(), &QQuickWindow::update);
    const QString text = QStringLiteral("chicken soup with rice");
    qsizetype length = 0;
    const auto typeOn = [&] { person->type(text.at(length++)); };
    for (auto _ : state) {
        if (length == text.size()) {
            for (; length > 0; --length)
                person->press(Qt::Key_Backspace);
        }
        while (length < 2) // too short to be searched
            typeOn();
        state.SetIterationTime(person->answerTime(typeOn, [&] {
            return search->query() == text.first(length) && !search->isSearching() &&
                   search->page() == SearchFoodViewModel::Results;
        }));
    }
    person->press(Qt::Key_Escape);
}

void LogUntilDrawn(benchmark::State &state)
{
    const QDate today = HealthKitManager::shared().currentDate();
    for (auto _ : state) {
        const QPointer<QObject> search = person->openSearch();
        for (const char letter : {'e', 'g', 'g'})
            person->type(QLatin1Char(letter));
        person->click(person->find(QStringLiteral("Select")));
        person->click(person->find(QStringLiteral("Confirm the quantity")));
        const QQuickItem *add = person->find(QStringLiteral("Add (1)"));
        const QList<qint64> before = person->foods();
        // Home is back, and the food is on it.
        state.SetIterationTime(person->answerTime([&] { person->click(add); },
                                                  [&] { return !search && person->foods() != before; }));
        const std::vector<RMTrackedFood> eaten = TrackedFoodManager::shared().foods(today).value();
        for (const RMTrackedFood &food : eaten) {
            if (!before.contains(food.rowId))
                (void)TrackedFoodManager::shared().remove(food);
        }
    }
}

void ChangeDay(benchmark::State &state)
{
    QDate day = HealthKitManager::shared().currentDate();
    for (auto _ : state) {
        do // only days with foods tell when they are there
            day = day.addDays(-1);
        while (TrackedFoodManager::shared().foods(day).value().empty());
        const QList<qint64> before = person->foods();
        state.SetIterationTime(person->answerTime([&] { HealthKitManager::shared().setSelectedDate(day); },
                                                  [&] { return person->foods() != before; }));
    }
    HealthKitManager::shared().resetToToday();
}

BENCHMARK(TypeToResults)->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(40);
BENCHMARK(LogUntilDrawn)->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(20);
BENCHMARK(ChangeDay)->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(40);

} // namespace

int main(int argc, char **argv)
{
    printFiguresOnly();
    tuneProcess();
    QGuiApplication application(argc, argv);
    QQuickStyle::setStyle(QStringLiteral("Basic"));
    benchmark::Initialize(&argc, argv);
    const auto life = MockMode::activate(WeeklyRecap::MockProfile::tenYears());
    Settings::shared().set(QStringLiteral("reducedMotion"), true);
    UserLocale::set(QLocale(QStringLiteral("en_US")));
    Texts::install();
    const auto services = TovuServices::make(life);
    if (!services)
        return 1;
    person = std::make_unique<Person>();
    benchmark::RunSpecifiedBenchmarks();
    person.reset();
}
