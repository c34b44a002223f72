/*
 * Gathers from a RecapContext what the mentor's cards and the summary show, as finished texts and
 * plain values, and times the sounds for both. The context does the calculating; kovi() and
 * summary() choose, order and format, and leave out cards and tiles that have nothing to tell. The
 * enter() methods work on the filled figures alone, so the number of their sounds follows the
 * cards or the focus items.
 */
#include "RecapFigures.h"

#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Format.h"
#include "WeeklyRecap/Week/Phrases.h"

using namespace WeeklyRecap;

namespace {

// Sentences one behind the other: those that are empty are left out, and none gets a second full stop.
QString joined(const QStringList &sentences)
{
    QStringList result;
    for (const QString &sentence : sentences) {
        const QString text = sentence.trimmed();
        // The check for empty text must come first, as back() needs a character. "Good start", ""
        // and "Keep going!" become "Good start. Keep going!"
        if (!text.isEmpty())
            result.append(QStringLiteral(".!?…").contains(text.back()) ? text : text + u'.');
    }
    return result.join(u' ');
}

QString kindName(AIKind kind)
{
    // The kind's value is the index, so the names must stand in the order of AIKind, and a kind
    // added there needs its name here.
    constexpr std::array<const char *, 4> names = {"why", "foods", "swaps", "plan"};
    return QString::fromLatin1(names[size_t(kind)]);
}

} // namespace

KoviFigures RecapFigures::kovi(const RecapContext &context)
{
    const KoviPlusContent content = context.koviContent();
    const FocusItem tip = context.words().tip;
    KoviFigures figures;
    figures.headline = content.headline;
    // The habits card is there in each week; foods, plan and swaps follow in this order, each only
    // if it has content.
    figures.cards.append({QStringLiteral("habits"), tip.title, tip.detail, {}});

    if (!content.foods.isEmpty()) {
        // Without a name the sentence stays empty and joined() drops it, so that the note stands
        // alone. Both are used only where the content brings no foodsNote of its own.
        const QString best = content.bestFood.name.isEmpty()
                                 ? QString()
                                 : qtTrId("recap.kovi.bestFood").arg(content.bestFood.name);
        KoviCard card{QStringLiteral("foods"),
                      content.foodsTitle,
                      content.foodsNote ? joined({*content.foodsNote})
                                        : joined({best, content.bestFood.note}),
                      {}};
        for (const AIFood &food : content.foods) {
            // The share is a fraction: 0.236 is rounded to 24 before it becomes a percentage.
            card.foods.append({food.emoji, food.name, qtTrId("recap.kovi.times", food.times),
                               percentText(std::round(food.share * 100))});
        }
        figures.cards.append(card);
    }
    if (!content.plan.isEmpty()) {
        QStringList titles;
        for (const AIPlanRow &row : content.plan)
            titles.append(row.title);
        // Trimming takes away the line break that would be left at the end when there is no note.
        figures.cards.append(
            {QStringLiteral("plan"),
             content.planTitle,
             (titles.join(QStringLiteral(" · ")) + u'\n' + joined({content.planNote})).trimmed(),
             {}});
    }
    if (!content.swaps.isEmpty()) {
        QStringList lines;
        for (const AISwap &swap : content.swaps)
            lines.append(swap.from + QStringLiteral(" → ") + swap.to + QStringLiteral(" (") + swap.gain +
                         u')');
        figures.cards.append({QStringLiteral("swaps"), content.swapsTitle, lines.join(u'\n'), {}});
    }
    return figures;
}

void KoviFigures::enter() const
{
    // Cards pop 0.08 seconds apart after the sparkle: three of them at 0.25, 0.33 and 0.41
    // seconds, with the numbers 3, 5 and 7.
    QList<Cue> cues = {{0, {Sound::sparkle}}};
    for (int i = 0; i < cards.size(); ++i)
        cues.append(Cue{0.25 + 0.08 * i, {Sound::pop, 3 + 2 * i}});
    Feel::shared().enter(cues);
}

SummaryFigures RecapFigures::summary(const RecapContext &context)
{
    const Computation week = context.computation();
    const Words words = context.words();
    const WeightNow weight = context.weightNow();
    SummaryFigures figures;
    figures.title = words.title;
    figures.subtitle = words.headline;
    figures.isGreat = context.tone() == Tone::great;

    // Meals are always the first tile. Energy needs a complete day, and weight needs a change that
    // may be shown, so there are one to three tiles before the days are considered.
    figures.tiles = {{.value = double(week.meals), .label = qtTrId("recap.tile.meals", week.meals)}};
    if (!week.complete.isEmpty()) {
        figures.tiles.append(
            {.value = context.energyValue(week.avg),
             .label = qtTrId("recap.tile.energy")
                          .arg(MeasurementPreferences::energyUnitSymbol(context.energyUnit))});
    }
    // All three must hold: there is a change, the recap may show weight, and the weight itself
    // isn't hidden.
    if (weight.delta && context.showWeightInRecap && !context.input.weight.hidden) {
        const bool inPounds = context.weightUnit == MeasurementPreferences::WeightUnit::Pounds;
        // The change is held in kilograms and converted only for display: −0.4 kg becomes about
        // −0.9 pounds.
        figures.tiles.append({.value = inPounds ? Units::kilogramsToPounds(*weight.delta) : *weight.delta,
                              .isChange = true,
                              .label = MeasurementPreferences::symbol(context.weightUnit)});
    }
    // The days fill a free place, as "4/7" for four logged of seven active ones. With neither
    // energy nor weight that makes two tiles, and there are never more than three.
    if (figures.tiles.size() < 3) {
        figures.tiles.append({.text = QStringLiteral("%1/%2").arg(week.logged.size()).arg(week.active.size()),
                              .label = qtTrId("recap.tile.days")});
    }
    // The number done picks the plural form, and the number added fills the placeholder. Without
    // an earlier focus the text stays empty.
    if (const auto &before = context.input.prevFocus)
        figures.lastFocus = qtTrId("recap.summary.lastFocus", before->done).arg(before->added);
    figures.focusTitle = words.focusTitle;
    for (const FocusItem &item : words.focus)
        figures.focus.append({item.title, item.detail});
    for (const KoviReco &reco : context.koviRecos())
        figures.recos.append({reco.item.title, reco.item.detail, kindName(reco.kind)});
    for (const FocusItem &item : words.tips)
        figures.tips.append({item.title, item.detail});
    return figures;
}

void SummaryFigures::enter(bool celebrates) const
{
    QList<Cue> cues = {
        {0.1, {Sound::sparkle}}, {0.3, {Sound::pop, 2}}, {0.38, {Sound::pop, 4}}, {0.46, {Sound::pop, 6}}};
    // The ticks start after the last pop at 0.46 seconds: three focus items sound at 0.55, 0.63
    // and 0.71.
    for (int i = 0; i < focus.size(); ++i)
        cues.append(Cue{0.55 + 0.08 * i, {Sound::tick, 3 + 2 * i}});
    // Added last although it sounds first, at 0.05 seconds: the list is not in order of time.
    if (celebrates)
        cues.append(Cue{0.05, {Sound::celebrate}});
    Feel::shared().enter(cues);
}
