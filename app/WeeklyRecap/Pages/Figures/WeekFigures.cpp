/*
 * Builds the week at a glance, the meals page and the labels of the week's range, and holds text
 * helpers that other pages can use. intro() sends each of the seven days through dot() and then
 * picks the day's sound from the state that came back, so what is seen and heard agree. Both range
 * labels come from the same calendar(), and so from the same region, start and joining day.
 */
#include "RecapFigures.h"

#include "DesignSystem/Texts/Typography.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"
#include "WeeklyRecap/Week/Phrases.h"
#include "WeeklyRecap/Week/Schedule.h"

using namespace WeeklyRecap;

namespace {

RecapDot dot(const std::optional<Day> &day, const QString &letter)
{
    // A day that is missing differs from one without meals: the first is absent, the second empty.
    // One meal is partial, and two or more make it complete; intro() compares that last state by
    // its text.
    if (!day)
        return {letter, qtTrId("recap.day.absent"), QStringLiteral("absent")};
    if (day->meals == 0)
        return {letter, qtTrId("recap.day.empty"), QStringLiteral("empty")};
    if (day->meals == 1)
        return {letter, qtTrId("recap.day.partial"), QStringLiteral("partial")};
    return {letter, qtTrId("recap.day.complete"), QStringLiteral("complete")};
}

WeekCalendar calendar(const RecapContext &context)
{
    return {context.region, context.input.weekStart, context.input.joinedIndex};
}

} // namespace

QString RecapFigures::letter(const Context &context, int day)
{
    // The day counts from the start of the week, so 0 is whichever weekday the week starts on.
    return Dates::narrowWeekday(context.input.weekStart.addDays(day)).toUpper();
}

QStringList RecapFigures::examples(const RecapContext &context)
{
    // The amounts are fixed; only their units and the way they are written follow the context.
    return {context.energyText(1780), percentText(24), signedWeightText(-0.4, context.weightUnit)};
}

QString RecapFigures::range(const RecapContext &context)
{
    return calendar(context).rangeLabel();
}

QString RecapFigures::datedRange(const RecapContext &context)
{
    return calendar(context).datedLabel();
}

IntroFigures RecapFigures::intro(const RecapContext &context)
{
    const Computation week = context.computation();
    const bool isStarter = week.type == RecapType::starter;
    IntroFigures figures;
    figures.range = range(context);
    if (context.input.joinedIndex)
        figures.firstDays = qtTrId("recap.intro.firstDays", int(week.active.size()));
    // A week that can't tell much comes in sooner.
    const double start = isStarter ? 0.25 : 0.5;
    if (!isStarter)
        figures.cues.append(Cue{0.1, {Sound::sparkle}});
    // The days are read by index without a check, so the input must hold seven entries, with an
    // empty one for an absent day.
    for (int i = 0; i < 7; ++i) {
        const std::optional<Day> &day = context.input.days[size_t(i)];
        figures.dots.append(dot(day, letter(context, i)));
        // Refers into the list, so it holds only until the next dot is appended. The weekday goes
        // in front of the state's text here because dot() doesn't know it.
        RecapDot &last = figures.dots.last();
        last.spoken =
            Format::capitalizingFirstLetter(context.dayName(i)) + QStringLiteral(": ") + last.spoken;
        const bool isComplete = figures.dots.constLast().state == QLatin1String("complete");
        // With a start of 0.5, a complete fourth day pops at 0.71 seconds as number 5 and dings at
        // 0.99 as number 6. Other days only tick, and a starter week has no dings.
        figures.cues.append(
            Cue{start + 0.07 * i, isComplete ? Sound{Sound::pop, i + 2} : Sound{Sound::tick, i}});
        if (isComplete && !isStarter)
            figures.cues.append(Cue{start + 0.28 + 0.07 * i, {Sound::ding, i + 3}});
    }
    figures.meals = week.meals;
    figures.mealsLabel = qtTrId("recap.tile.meals", week.meals);
    double kcal = 0;
    for (const IndexedDay &day : week.logged)
        kcal += day.d.kcal;
    // The average is over logged days, not all seven: 3,600 kcal on two days give 1,800. A week
    // without any gives 0 instead of dividing by zero.
    figures.average = context.energyValue(week.logged.isEmpty() ? 0 : kcal / double(week.logged.size()));
    figures.averageLabel =
        qtTrId("recap.starter.average").arg(MeasurementPreferences::energyUnitSymbol(context.energyUnit));
    figures.note = qtTrId("recap.starter.note", int(week.logged.size()));
    return figures;
}

MealsFigures RecapFigures::meals(const RecapContext &context)
{
    const Computation week = context.computation();
    return {week.meals, qtTrId("recap.meals.word", week.meals),
            qtTrId("recap.meals.days", int(week.logged.size())), context.words().meals};
}

QString RecapFigures::number(double value, int decimals, bool isChange)
{
    // A change has one decimal whatever the caller asks for.
    if (isChange)
        return signedOneDecimalText(value);
    // Equal limits keep the number of decimals steady while a figure counts up: 72 with one
    // decimal keeps its zero.
    return Format::number(value, {.minimumFractionDigits = decimals, .maximumFractionDigits = decimals});
}

QString RecapFigures::marked(const QString &text)
{
    // Styled text breaks lines at spaces that don't break, unless they are named.
    QString escaped = Typography::withWholeFigures(text).toHtmlEscaped();
    // Must come after the escaping, which would otherwise turn the ampersand of the name into
    // text.
    for (const char16_t space : {u'\u00a0', u'\u202f'})
        escaped.replace(space, QStringLiteral("&nbsp;"));
    const QStringList parts = escaped.split(QStringLiteral("**"));
    // An odd mark out is a part of the text.
    if (parts.size() % 2 == 0)
        return escaped;
    // Parts at odd places stood between two marks: "Ate **1,950** kcal" splits into three, and the
    // middle one becomes bold. The tags are added after escaping, so only these act as markup.
    QString result;
    for (int i = 0; i < parts.size(); ++i)
        result += i % 2 == 0 ? parts.at(i) : QStringLiteral("<b>") + parts.at(i) + QStringLiteral("</b>");
    return result;
}
