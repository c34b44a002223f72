// From a click to the drawn trends, with ten years of records and with a month of them. Somebody weighed in
// each day.
#include "benchmarks/Figures.h"
#include "benchmarks/Quiet.h"
#include "benchmarks/Screen.h"

#include "Base/TabCoordinatorViewModel.h"
#include "Base/TovuServices.h"
#include "Debug/MockProfiles/Activation.h"
#include "DesignSystem/Painting/GraphicsCard.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuUtils/Texts.h"
#include "TovuUtils/UserLocale.h"
#include "system/Application/ProcessTuning.h"
#include "system/Storage/Settings.h"

#include <QGuiApplication>
#include <QQuickStyle>
#include <cmath>

namespace {

std::unique_ptr<Screen> screen; // gone before the application is

// Looks once and doesn't wait, which suits a condition that is asked again and again. It is false
// for an item whose middle lies outside the window.
bool sees(const char *name)
{
    return Screen::shown(screen->view()->contentItem(), QLatin1StringView(name));
}

// Waits until the item is there and then lets the screen rest, so it belongs outside the measured
// time. If nothing turns up, the program ends.
QQuickItem *find(const char *name)
{
    return screen->find(QLatin1StringView(name));
}

// Only one of a run can be the first.
void OpenTrendsFirst(benchmark::State &state)
{
    for (auto _ : state) {
        // The old window goes before the new one is made, and in a new window the tab has not been
        // opened yet. Making the window costs no measured time, as only what is passed to
        // SetIterationTime counts.
        screen.reset();
        screen = std::make_unique<Screen>();
        const QQuickItem *tab = find("profileTab");
        state.SetIterationTime(
            screen->answerTime([&] { screen->click(tab); }, [] { return sees("weightCard"); }));
    }
}

// Something was logged since, so that everything is read again.
void OpenTrends(benchmark::State &state)
{
    for (auto _ : state) {
        // Leaves the trends first, so that the click on the profile tab has something to open.
        screen->click(find("homeTab"));
        // The multiplier goes from 1 to 2 and in the next pass from 2 to 1, so the update always
        // brings a new value. Yesterday must have at least one food for this.
        const auto food = TrackedFoodManager::shared().foods(Clock::today().addDays(-1))->front();
        (void)TrackedFoodManager::shared().update(food, food.servingMultiplier == 1 ? 2 : 1);
        const QQuickItem *tab = find("profileTab");
        state.SetIterationTime(
            screen->answerTime([&] { screen->click(tab); }, [] { return sees("weightCard"); }));
    }
}

void OpenWeightYear(benchmark::State &state)
{
    // The year is chosen before the time starts; only the opening of the card is measured.
    screen->click(find("1Y"));
    for (auto _ : state) {
        const QQuickItem *card = find("openWeight");
        state.SetIterationTime(
            screen->answerTime([&] { screen->click(card); }, [] { return sees("summary"); }));
        // Without this the next pass would not start from the closed card.
        screen->click(find("close"));
    }
}

void PageTrendWeek(benchmark::State &state)
{
    // The card lies further down.
    QQuickItem *page = find("weightCard");
    // Climbs from the card to the flickable that scrolls it. There must be one around the card,
    // for the loop has no other end.
    while (!page->inherits("QQuickFlickable"))
        page = page->parentItem();
    // Kept for the end: the next repetition looks for the weight card again, and an item scrolled
    // out of the window isn't found.
    const QVariant top = page->property("contentY");
    page->setProperty("contentY", 1000);
    screen->click(find("nutritionCard"));
    for (auto _ : state) {
        const QQuickItem *earlier = find("earlier");
        // Read before the click, as the answer is recognized by a text that differs from this one.
        const QVariant before = find("week")->property("text");
        const auto isTurned = [&] {
            // While the page turns there may be no such item for a moment; that counts as not
            // turned yet.
            const QQuickItem *week = Screen::shown(screen->view()->contentItem(), QStringLiteral("week"));
            return week && week->property("text") != before;
        };
        state.SetIterationTime(screen->answerTime([&] { screen->click(earlier); }, isTurned));
    }
    screen->click(find("close"));
    page->setProperty("contentY", top);
}

// The weight swings slowly between 68 and 76: 72 today, about 76 at an age of 314 days, and a full
// wave takes some 1257 days. The curve thus has a shape to draw over ten years.
void weighEachDay(const QDate &since)
{
    (void)DataPersistenceManager::shared().write([&]() -> DatabaseResult<> {
        for (QDate day = since; day <= Clock::today(); day = day.addDays(1)) {
            const double age = double(day.daysTo(Clock::today()));
            const auto saved = Weight{LocalTime::at(day, QTime(7, 30)), 72 + 4 * std::sin(age / 200)}.save();
            // The first failure ends the loop and is handed to write() as its result.
            if (!saved)
                return saved;
        }
        return {};
    });
}

// Leaves `day` itself in place. Tracked foods go by one condition on their date, however old they
// are; the other records go day by day.
void forgetBefore(const QDate &day)
{
    const Where old = where("date < ?", LocalTime::startOf(day));
    (void)DataManager::shared().personal().execute("DELETE FROM RMTrackedFood WHERE " + old.sql, old.values);
    (void)DataPersistenceManager::shared().write([&]() -> DatabaseResult<> {
        // Starts eleven years back, one more than the ten years that are filled, so the oldest
        // days are reached too.
        for (QDate past = day.addYears(-11); past < day; past = past.addDays(1)) {
            (void)DataPersistenceManager::shared().removeDay<Meal>(past);
            (void)DataPersistenceManager::shared().removeDay<Water>(past);
            (void)DataPersistenceManager::shared().removeDay<Weight>(past);
            (void)DataPersistenceManager::shared().removeDay<Workout>(past);
        }
        return {};
    });
}

// Sets up the life, the settings and the services, then the records, and only then the screen,
// which so opens on data that no longer changes under it.
int measure(const char *records, bool onlyAMonth)
{
    const auto life = MockMode::activate(WeeklyRecap::MockProfile::tenYears());
    Settings::shared().set(QStringLiteral("reducedMotion"), true);
    UserLocale::set(QLocale(QStringLiteral("en_US")));
    Texts::install();
    const auto services = TovuServices::make(life);
    if (!services)
        qFatal("There are no services.");
    const QDate month = Clock::today().addDays(-30);
    // For the month these are 31 weighings, from 30 days ago up to and including today.
    weighEachDay(onlyAMonth ? month : Clock::today().addYears(-10));
    if (onlyAMonth)
        forgetBefore(month);
    // The records were changed directly, so the health figures are read again before a screen
    // shows them.
    HealthKitManager::shared().refreshAll();

    screen = std::make_unique<Screen>();
    benchmark::ClearRegisteredBenchmarks();
    // The name gets the kind of records as its ending, as in "OpenTrends/oneMonth". Each of the 21
    // repetitions calls the function anew for a single pass, and an odd number makes the median a
    // time that was really measured.
    const auto add = [&](const char *name, void (*function)(benchmark::State &)) {
        benchmark::RegisterBenchmark((std::string(name) + "/" + records).c_str(), function)
            ->UseManualTime()
            ->Unit(benchmark::kMillisecond)
            ->Iterations(1)
            ->Repetitions(21)
            ->ReportAggregatesOnly();
    };
    // They run in this order and build on each other: OpenWeightYear and PageTrendWeek start from
    // the trends that OpenTrends has left open.
    add("OpenTrendsFirst", OpenTrendsFirst);
    add("OpenTrends", OpenTrends);
    add("OpenWeightYear", OpenWeightYear);
    add("PageTrendWeek", PageTrendWeek);
    const int result = takeFigures(
        {{"OpenTrendsFirst", 100}, {"OpenTrends", 50}, {"OpenWeightYear", 30}, {"PageTrendWeek", 12}});
    // The screen is global and would outlive `services`, which ends with this function.
    screen.reset();
    return result;
}

} // namespace

int main(int argc, char **argv)
{
    printFiguresOnly();
    tuneProcess();
    GraphicsCard::chooseWhoDraws();
    QGuiApplication application(argc, argv);
    QQuickStyle::setStyle(QStringLiteral("Basic"));
    benchmark::Initialize(&argc, argv);
    // A life can't be left for another one within a run.
    const bool onlyAMonth = qEnvironmentVariableIsSet("NOMIVO_ONE_MONTH");
    return measure(onlyAMonth ? "oneMonth" : "tenYears", onlyAMonth);
}
