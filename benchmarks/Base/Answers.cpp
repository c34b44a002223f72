// From a key, a click or the choice of a day until the frame that shows the answer is on screen: the whole
// application, with ten years of records and everything at its place at once.
#include "benchmarks/Figures.h"
#include "benchmarks/Quiet.h"
#include "benchmarks/Screen.h"

#include "AddFood/Search/SearchFoodViewModel.h"
#include "Base/TovuServices.h"
#include "Debug/MockProfiles/Activation.h"
#include "DesignSystem/Painting/GraphicsCard.h"
#include "Home/Meals/HomeTrackMealsViewModel.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuUtils/Texts.h"
#include "TovuUtils/UserLocale.h"
#include "system/Application/ProcessTuning.h"
#include "system/Storage/Settings.h"

#include <QGuiApplication>
#include <QQuickStyle>

namespace {

// The application's window with what a user does in it. Finding, clicking and timing come from
// Screen; this adds keys, the way to the search and the list of foods that the benchmarks compare.
class Person : public Screen
{
public:
    Person() : m_meals(view()->rootObject()->findChild<HomeTrackMealsViewModel *>())
    {
        if (!m_meals)
            qFatal("Home is not there.");
    }

    void press(Qt::Key key) { QTest::keyClick(view(), key); }
    void type(QChar letter) { QTest::keyClick(view(), letter.toLatin1()); }

    // The search for a food, over home.
    SearchFoodViewModel *openSearch()
    {
        click(find(QStringLiteral("addFood"), find(QStringLiteral("breakfast"))));
        click(find(QStringLiteral("searchFood")));
        find(QStringLiteral("searchField"));
        return view()->findChild<SearchFoodViewModel *>();
    }

    // The foods on home.
    QList<qint64> foods() const
    {
        // Meal by meal and in the order of the rows, so two lists differ as soon as a food is
        // added, gone or moved.
        QList<qint64> ids;
        for (const HomeTrackMealItem *meal : m_meals->meals()) {
            for (const HomeTrackedFoodItem &food : meal->rows())
                ids.append(food.id);
        }
        return ids;
    }

private:
    HomeTrackMealsViewModel *m_meals = nullptr;
};

std::unique_ptr<Person> person; // gone before the application is

// Times one letter per iteration, from the key to the results for the text so far. The text has 22
// characters and the first 2 aren't timed, so one pass gives 20 times and the 40 iterations make
// two passes.
void TypeToResults(benchmark::State &state)
{
    const auto *search = person->openSearch();
    // The same results as before need no new frame, but one is measured.
    QObject::connect(search, &SearchFoodViewModel::changed, person->view(), &QQuickWindow::update);
    const QString text = QStringLiteral("chicken soup with rice");
    qsizetype length = 0;
    // Counts the letter as it types it, and the condition below reads length by reference: after
    // "ch" the first timed letter waits for the answers to "chi".
    const auto typeOn = [&] { person->type(text.at(length++)); };
    for (auto _ : state) {
        if (length == text.size()) {
            for (; length > 0; --length)
                person->press(Qt::Key_Backspace);
        }
        while (length < 2) // too short to be searched
            typeOn();
        state.SetIterationTime(
            person->answerTime(typeOn, [&] { return search->answers(text.first(length)); }));
    }
    person->press(Qt::Key_Escape); // what was typed
    person->press(Qt::Key_Escape);
}

// Times only the click that adds the chosen food, not the way there. Each round takes its food
// away again, so the next one starts with the same records.
void LogUntilDrawn(benchmark::State &state)
{
    const QDate today = HealthKitManager::shared().currentDate();
    for (auto _ : state) {
        // Becomes null when the search is destroyed, by which the condition below knows that it
        // has closed.
        const QPointer<QObject> search = person->openSearch();
        for (const char letter : {'e', 'g', 'g'})
            person->type(QLatin1Char(letter));
        person->click(person->find(QStringLiteral("select"), person->find(QStringLiteral("searchResults"))));
        person->click(person->find(QStringLiteral("confirmQuantity")));
        const QQuickItem *add = person->find(QStringLiteral("addSelected"));
        const QList<qint64> before = person->foods();
        // Home is back, and the food is on it.
        state.SetIterationTime(person->answerTime([&] { person->click(add); },
                                                  [&] { return !search && person->foods() != before; }));
        // What home didn't show before the click is what this round added. The list is a copy, so
        // removing doesn't disturb the loop.
        const std::vector<RMTrackedFood> eaten = TrackedFoodManager::shared().foods(today).value();
        for (const RMTrackedFood &food : eaten) {
            if (!before.contains(food.rowId))
                (void)TrackedFoodManager::shared().remove(food);
        }
    }
}

// Goes back to an earlier day with foods in each iteration and times from the choice of that day
// until home's list is another; looking for the day isn't timed. The records must hold at least 40
// such days before today, or the inner loop would find no end.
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
    // LogUntilDrawn works on today's foods, so the last chosen day must not stay.
    HealthKitManager::shared().resetToToday();
}

// Manual time counts just what SetIterationTime was given, so typing ahead and cleaning up don't
// show.
BENCHMARK(TypeToResults)->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(40);
BENCHMARK(LogUntilDrawn)->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(20);
BENCHMARK(ChangeDay)->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(40);

} // namespace

int main(int argc, char **argv)
{
    printFiguresOnly();
    tuneProcess();
    GraphicsCard::chooseWhoDraws();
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
    const int result = takeFigures({{"TypeToResults", 16}, {"LogUntilDrawn", 16}, {"ChangeDay", 8}});
    // As a global it would otherwise last until main has returned, when services and application
    // are gone.
    person.reset();
    return result;
}
