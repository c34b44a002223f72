/*
 * Builds a RecapStore from a few stored choices and describes it as plain lists for QML. Profile,
 * region, navigation and live mode are kept in the settings, and choosing one replaces the whole
 * store; starter variant, weight, offline and logged days act on the store in place. At the centre
 * is reload(): it builds the store, swaps it in, lists the week before, emits storeChanged and
 * ends in apply(), which hands over the options and emits rulesChanged. The constructor runs it
 * once, so the other methods can rely on m_store being set.
 */
#include "RecapDebugModel.h"

#include "WeeklyRecap/Live/LiveDataSource.h"
#include "WeeklyRecap/Week/Schedule.h"
#include "system/Storage/Settings.h"

#include <algorithm>
#include <array>

using namespace WeeklyRecap;

namespace {

QString settingKey(const char *name)
{
    return QStringLiteral("debug.weeklyRecap.") + QLatin1String(name);
}

QVariantMap row(const QString &label, const QString &value, bool standsOut = false)
{
    return {{QStringLiteral("label"), label},
            {QStringLiteral("value"), value},
            {QStringLiteral("standsOut"), standsOut}};
}

QString toneLabel(const RecapContext &recap)
{
    // The tone serves as an index, so the order and number of the labels must match the
    // enumerators of Tone.
    constexpr std::array<const char *, 6> labels = {"Great",
                                                    "Mixed",
                                                    "Tough",
                                                    "Low intake → incomplete logs",
                                                    "Low intake → safety",
                                                    "Rapid loss (neutral)"};
    // An open question goes first: while it is asked and has no answer, the label says so instead
    // of naming a tone.
    return recap.asksAboutIntake() && !recap.answer ? QStringLiteral("Low intake → waiting for the answer")
                                                    : QString::fromUtf8(labels[size_t(recap.tone())]);
}

} // namespace

RecapDebugModel::RecapDebugModel(QObject *parent) : QObject(parent)
{
    reload();
}

QVariantList RecapDebugModel::profiles()
{
    QVariantList list;
    for (const MockProfile &profile : MockProfile::all()) {
        list.append(QVariantMap{{QStringLiteral("id"), profile.id},
                                {QStringLiteral("name"), profile.name},
                                {QStringLiteral("summary"), profile.summary}});
    }
    return list;
}

QString RecapDebugModel::profile() const
{
    return Settings::shared().value(settingKey("profile"), MockProfile::all().constFirst().id).toString();
}

// Whatever is not "us" counts as the EU, a setting that was never written included.
bool RecapDebugModel::isUnitedStates() const
{
    return Settings::shared().value(settingKey("region")).toString() == QLatin1String("us");
}

bool RecapDebugModel::isStory() const
{
    return Settings::shared().value(settingKey("nav")).toString() == QLatin1String("story");
}

bool RecapDebugModel::isLive() const
{
    return Settings::shared().value(settingKey("live")).toBool();
}

// The value has to be stored before the reload, which reads it back from the settings. The new
// store starts over, with one logged day and with offline as the profile has it.
void RecapDebugModel::choose(const char *key, const QVariant &value)
{
    Settings::shared().set(settingKey(key), value);
    reload();
}

void RecapDebugModel::reload()
{
    // A stored id that matches no profile falls back to the first one here, while profile() goes
    // on returning the stored id.
    const MockProfile *chosen = MockProfile::find(profile());
    const MockProfile &person = chosen ? *chosen : MockProfile::all().constFirst();
    // The chosen region counts for made-up people only; live data takes the current one.
    const Region region = isLive() ? currentRegion() : isUnitedStates() ? Region::us : Region::eu;
    auto store =
        std::make_unique<RecapStore>(isLive() ? liveInput(Schedule().recapWeekStart()) : person.input(region),
                                     region, RecapStore::Keeping::nothing);
    store->setWeekLoggedDays(1);
    store->setStory(isStory());
    // Connected after the two setters, so that nothing they may emit is passed on while m_store is
    // still the old store, or null during construction.
    connect(store.get(), &RecapStore::contextChanged, this, &RecapDebugModel::rulesChanged);
    // Each reload sets offline anew from the profile, while the starter variant and the weight
    // option survive in m_options.
    m_options.isOffline = !isLive() && person.offline;
    // After the swap the local pointer holds the old store, which lives until this function
    // returns. Bindings can thus move to the new one on storeChanged; a plain assignment would
    // delete the old store while they still point to it.
    std::swap(m_store, store);
    listEarlier(person.unopenedPrevious);
    Q_EMIT storeChanged();
    apply();
}

void RecapDebugModel::apply()
{
    m_store->setOptions(m_options);
    Q_EMIT rulesChanged();
}

// Reads the input and region from m_store, so in reload() it must follow the swap. The list has
// one row or none: live data gets none, nor does a week in which the person joined, as no recap
// came before it.
void RecapDebugModel::listEarlier(bool isNew)
{
    const Input &week = m_store->input();
    if (isLive() || week.joinedIndex)
        return m_earlier.setRows({});
    const WeekCalendar before{m_store->context().region, week.weekStart.addDays(-7), {}};
    m_earlier.setRows({{before.weekStart, before.datedLabel(), isNew, !isNew}});
}

RecapStore *RecapDebugModel::openEarlier(const QDate &weekStart)
{
    Input week = m_store->input();
    week.weekStart = weekStart;
    // The model is the parent, so the store outlives this call and goes with the model at the
    // latest. It is a second store beside m_store, with the same input under an earlier date.
    auto *recap = new RecapStore(week, m_store->context().region, RecapStore::Keeping::nothing, this);
    recap->openRecap(true);
    // Lists the row again as no longer new, now that it has been opened.
    listEarlier(false);
    return recap;
}

void RecapDebugModel::setPreview(bool preview)
{
    m_options.starter = preview ? StarterVariant::b : StarterVariant::a;
    apply();
}

void RecapDebugModel::setShowsWeight(bool shows)
{
    m_options.showsWeight = shows;
    apply();
}

void RecapDebugModel::setOffline(bool offline)
{
    m_options.isOffline = offline;
    apply();
}

void RecapDebugModel::setWeekLoggedDays(int days)
{
    // Clamped to the days of a week: 9 becomes 7 and -1 becomes 0.
    m_store->setWeekLoggedDays(std::clamp(days, 0, 7));
    Q_EMIT rulesChanged();
}

// A completed recap is always replayed, whatever the caller asks for.
void RecapDebugModel::open(bool replay, const QString &page)
{
    m_store->openRecap(replay || m_store->isCompleted(), page);
}

QVariantList RecapDebugModel::habits() const
{
    const std::optional<KoviProfile> &person = m_store->input().koviProfile;
    if (!person)
        return {};
    return {row(QStringLiteral("Goal"), person->goal),
            row(QStringLiteral("Diet"), person->diet),
            row(QStringLiteral("Avoid"), person->avoid),
            row(QStringLiteral("Cooking time"), person->cooking),
            row(QStringLiteral("Eating out"), person->eatingOut),
            row(QStringLiteral("Context"), person->note)};
}

// Computes the context once and derives the rows from it. The rows on energy, intake, tone and
// macros appear for a full recap only; the others are there for each type.
QVariantList RecapDebugModel::rules() const
{
    const RecapContext recap = m_store->context();
    const Computation week = recap.computation();
    constexpr std::array<const char *, 3> types = {"None (0 days)", "Starter (1–2 days)", "Full (≥ 3 days)"};
    const auto count = [](const auto &list) { return QString::number(list.size()); };

    // Reads "5 / 4" for five logged days of which four are complete. In a week with only six
    // active days " (of 6)" follows.
    QString days = count(week.logged) + QStringLiteral(" / ") + count(week.complete);
    if (week.active.size() < 7)
        days += QStringLiteral(" (of %1)").arg(week.active.size());
    QVariantList rows = {
        row(QStringLiteral("Week"),
            WeekCalendar{recap.region, recap.input.weekStart, recap.input.joinedIndex}.rangeLabel() +
                (recap.region == Region::us ? QStringLiteral(" · released Sunday 06:00")
                                            : QStringLiteral(" · released Monday 06:00"))),
        row(QStringLiteral("Days logged / complete"), days),
        row(QStringLiteral("Recap type"), QString::fromUtf8(types[size_t(week.type)])),
    };
    if (week.type == RecapType::full) {
        const MacroTargets targets = recap.macroTargets();
        rows.append(row(QStringLiteral("Average of complete days"), recap.energyText(week.avg)));
        rows.append(row(QStringLiteral("Days within range ± 10 %"),
                        QStringLiteral("%1 / %2").arg(week.within).arg(week.complete.size())));
        // Low intake has two readings: the question is asked, or the low numbers are taken as
        // real. The row stands out in both cases.
        rows.append(row(QStringLiteral("Low intake"),
                        recap.asksAboutIntake() ? QStringLiteral("yes → question asked")
                        : week.low              ? QStringLiteral("yes → taken as real")
                                                : QStringLiteral("no"),
                        week.low));
        rows.append(row(QStringLiteral("Tone"), toneLabel(recap), week.low || recap.tone() == Tone::rapid));
        rows.append(row(QStringLiteral("Macro targets"), QStringLiteral("P %1 % · C %2 % · F %3 %")
                                                             .arg(int(targets.p))
                                                             .arg(int(targets.c))
                                                             .arg(int(targets.f))));
    }
    rows.append(row(QStringLiteral("Health data"),
                    week.health ? QStringLiteral("authorized") : QStringLiteral("denied")));
    return rows;
}

// The order of the rows is fixed here: a starter recap has two pages, a full one its intro, the
// optional pages and the summary, and a week of neither type gives an empty list. Optional pages
// that are off are listed too, with the reason that the computation gives.
QVariantList RecapDebugModel::screens() const
{
    const RecapContext recap = m_store->context();
    const Computation week = recap.computation();
    QVariantList rows;
    const auto add = [&](ScreenKind kind, bool on, const QString &why) {
        rows.append(QVariantMap{{QStringLiteral("kind"), rawText(kind)},
                                {QStringLiteral("title"), debugTitle(kind)},
                                {QStringLiteral("why"), why},
                                {QStringLiteral("on"), on}});
    };
    if (week.type == RecapType::starter) {
        add(ScreenKind::starterIntro, true, {});
        add(ScreenKind::starterTip, true,
            isPreview() ? QStringLiteral("variant B") : QStringLiteral("variant A"));
    } else if (week.type == RecapType::full) {
        using enum ScreenKind;
        add(intro, true, {});
        for (ScreenKind kind :
             {meals, calories, nutrition, topMeal, burned, steps, weightLog, weightTrend, kovi})
            add(kind, week.show.value(kind).on, week.show.value(kind).why);
        add(summary, true, QStringLiteral("tone: ") + toneLabel(recap));
    }
    return rows;
}
