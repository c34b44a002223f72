#include "Print.h"

#include "WeeklyRecap/Week/Schedule.h"

#include <QTextStream>

using namespace WeeklyRecap;

namespace {

QTextStream &out()
{
    static QTextStream stream(stdout);
    return stream;
}

void line(const char *name, const QString &text)
{
    if (!text.isEmpty())
        out() << QString::fromUtf8(name).leftJustified(12) << text << '\n';
}

void item(const char *name, const FocusItem &item)
{
    line(name, item.title + QStringLiteral(" — ") + item.detail);
}

} // namespace

void print(const RecapContext &recap)
{
    static constexpr const char *types[] = {"none", "starter", "full"};
    static constexpr const char *tones[] = {"great", "mixed", "tough", "incomplete", "safety", "rapid"};
    const Computation week = recap.computation();
    const WeekCalendar calendar = {recap.region, recap.input.weekStart, recap.input.joinedIndex};

    line("week", calendar.rangeLabel());
    line("type", QLatin1String(types[int(week.type)]));
    line("tone", QLatin1String(tones[int(recap.tone())]));
    line("days", QStringLiteral("%1 logged, %2 complete, %3 in range, %4 meals")
                     .arg(week.logged.size())
                     .arg(week.complete.size())
                     .arg(week.within)
                     .arg(week.meals));
    line("average", recap.energyText(week.avg));
    line("macros",
         QStringLiteral("%1 / %2 / %3").arg(week.pp, 0, 'f', 1).arg(week.cp, 0, 'f', 1).arg(week.fp));

    out() << '\n';
    const QList<ScreenKind> pages = recap.screens();
    for (ScreenKind page : pages)
        line("page", rawText(page).leftJustified(14) + week.show.value(page).why);
    for (auto rule = week.show.begin(); rule != week.show.end(); ++rule) {
        if (!pages.contains(rule.key()))
            line("left out", rawText(rule.key()).leftJustified(14) + rule->why);
    }
    if (week.type == RecapType::none)
        return;

    out() << '\n';
    line("meals", recap.mealsInsight());
    line("top meal", recap.topMealInsight());
    line("calories", recap.caloriesInsight());
    line("", recap.caloriesRangeLine());
    line("nutrition", recap.nutritionInsight());
    line("burned", recap.burnedInsight());
    line("steps", recap.stepsInsight());
    line("weight", recap.weightInsight());
    item("tip", recap.koviTip());
    line("summary", recap.summaryHeadline());

    out() << '\n';
    for (const FocusItem &focus : week.type == RecapType::starter ? recap.starterTips() : recap.nextFocus())
        item("next week", focus);
    line("mentor", recap.koviContent().headline);
    for (const KoviReco &reco : recap.koviRecos())
        item("", reco.item);
}
