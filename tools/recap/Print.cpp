/*
 * Writes a recap as lines of a label and a text, in three groups: what was computed about the
 * week, which pages are shown or left out and why, and the words themselves. A recap of type none
 * ends after the second group. Every labelled line passes through line, which skips empty texts,
 * so a missing label means that there was nothing to say.
 */
#include "Print.h"

#include "WeeklyRecap/Week/Schedule.h"

#include <QTextStream>

using namespace WeeklyRecap;

namespace {

QTextStream &out()
{
    // One stream for the whole run keeps everything in a single buffer and therefore in order.
    // What is left in it is written when the program ends.
    static QTextStream stream(stdout);
    return stream;
}

void line(const char *name, const QString &text)
{
    // Texts start in the thirteenth column: "week" is followed by eight spaces. A longer label
    // would be kept whole and push its text to the right.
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
    // These names are picked by the number of an enum value, so their order must follow the
    // enum's. A value added there needs a name here, or the lookup reads past the end.
    static constexpr const char *readers[] = {"hungry", "forgetful", "fragile", "usual"};
    static constexpr const char *types[] = {"none", "starter", "full"};
    static constexpr const char *tones[] = {"great", "mixed", "tough", "incomplete", "safety", "rapid"};
    const Computation week = recap.computation();
    const WeekCalendar calendar = {recap.region, recap.input.weekStart, recap.input.joinedIndex};

    line("week", calendar.rangeLabel());
    line("type", QLatin1String(types[int(week.type)]));
    line("reader", QLatin1String(readers[int(recap.reader())]));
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
    // The rules also cover pages that aren't shown. Those already printed above are passed over,
    // which leaves the reasons for the missing ones.
    for (auto rule = week.show.begin(); rule != week.show.end(); ++rule) {
        if (!pages.contains(rule.key()))
            line("left out", rawText(rule.key()).leftJustified(14) + rule->why);
    }
    if (week.type == RecapType::none)
        return;

    out() << '\n';
    const Words words = recap.words();
    line("meals", words.meals);
    line("top meal", words.topMeal);
    line("calories", words.calories);
    line("", words.range);
    line("nutrition", words.nutrition);
    line("burned", words.burned);
    line("steps", words.steps);
    line("weight", words.weight);
    item("tip", words.tip);
    line("summary", words.title + QStringLiteral(" — ") + words.headline);

    out() << '\n';
    // A starter week gets its tips here, any other its focus items.
    for (const FocusItem &focus : week.type == RecapType::starter ? words.tips : words.focus)
        item("next week", focus);
    line("mentor", recap.koviContent().headline);
    for (const KoviReco &reco : recap.koviRecos())
        item("", reco.item);
}
