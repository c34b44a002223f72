/*
 * Turns a week of bars into the marks of a chart for one moment, and into the sounds that go with
 * it. chart() keeps no progress of its own: the caller passes the seconds since the page came in
 * and gets the whole picture, so an animation is a row of calls with growing time. cues() uses the
 * same step from bar to bar, which keeps the pops in time with the rise.
 */
#include "RecapBars.h"

#include "DesignSystem/Motion/Spring.h"

#include <algorithm>

using namespace WeeklyRecap;

namespace {

constexpr double gap = 14; // points between two bars
constexpr double widestBar = 44;

// From 0 to 1 in a time, after a pause.
double faded(double seconds, double after, double time)
{
    // Eases out: 0.75 seconds, after a pause of 0.5 and over a time of 0.5, are a share of 0.5 and
    // give 0.75.
    const double share = std::clamp((seconds - after) / time, 0.0, 1.0);
    return 1 - (1 - share) * (1 - share);
}

void addLine(Chart &chart, const ChartScale &x, double value, const ChartColor &color)
{
    chart.marks.append(ChartLine{
        .line = {{x.lower, value}, {x.upper, value}}, .width = 1.2, .paint = color, .dash = 5, .space = 4});
}

void addBand(Chart &chart, const ChartScale &x, const ChartScale &band, double opacity)
{
    chart.marks.append(ChartBand{x, ChartPaint("Semantic/goal", 0.12 * opacity), band});
    addLine(chart, x, band.lower, ChartColor("Semantic/goal", opacity));
    addLine(chart, x, band.upper, ChartColor("Semantic/goal", opacity));
}

} // namespace

double RecapBars::Bar::value() const
{
    double sum = 0;
    for (const Part &part : parts)
        sum += part.value;
    return sum;
}

Chart RecapBars::chart(double seconds, double width) const
{
    static const Spring rise(0.7, 0.8);
    Chart chart;
    chart.x = {0, double(bars.size())};
    chart.y = {0, highest};
    // Seven bars in a width of 350 get 50 each, less the gap 36; in 700 they stop at 44.
    const double barWidth = std::clamp(width / double(bars.size()) - gap, 6.0, widestBar);

    for (int i = 0; i < bars.size(); ++i) {
        const Bar &bar = bars.at(i);
        ChartBar track{i + 0.5, 0, std::min(bar.track, highest), barWidth, "Neutral/100"};
        track.hasRoundFoot = true;
        track.isDashed = bar.isAbsent;
        if (bar.isAbsent)
            track.paint = "Gray/40";
        chart.marks.append(track);
        // Bar i waits i steps, so with 0.07 the seventh starts after 0.42 seconds.
        const double risen = seconds <= i * step ? 0 : rise.value(seconds - i * step);
        // A value above zero also means that there is at least one part, which constFirst() below
        // relies on.
        if (bar.isAbsent || bar.value() <= 0 || risen <= 0)
            continue;

        ChartBar mark{i + 0.5, 0, std::min(bar.value() * risen, highest), barWidth,
                      ChartPaint(bar.parts.constFirst().color)};
        mark.hasRoundFoot = true;
        if (bar.parts.size() > 1) {
            // Two stops per part keep the colours from blending: parts of 10 and 30, half risen,
            // give stops at 0, 5, 5 and 20.
            QList<std::pair<double, ChartColor>> stops;
            double foot = 0;
            for (const Part &part : bar.parts) {
                stops.append({foot * risen, part.color});
                foot += part.value;
                stops.append({foot * risen, part.color});
            }
            mark.paint = stops;
        }
        // Comes after the stops because it replaces them: a hatched bar shows only its first
        // part's colour.
        if (bar.isHatched) {
            mark.paint = ChartPaint(bar.parts.constFirst().color, 0.25);
            mark.stripes = ChartColor(bar.parts.constFirst().color);
        }
        chart.marks.append(mark);
    }
    const double shown = faded(seconds, 0.5, 0.5);
    for (int i = 0; i < bars.size(); ++i) {
        if (bars.at(i).band)
            addBand(chart, {i + 0.08, i + 0.92}, *bars.at(i).band, shown);
    }
    if (band)
        addBand(chart, chart.x, *band, shown);
    if (goal)
        addLine(chart, chart.x, *goal, ChartColor(color, shown));
    return chart;
}

QString RecapBars::spoken() const
{
    QStringList days;
    for (const RecapDayLabel &label : labels) {
        if (!label.spoken.isEmpty())
            days.append(label.spoken);
    }
    return days.join(QStringLiteral(", "));
}

QList<Cue> RecapBars::cues() const
{
    // A day without a bar is silent and uses up no number, but keeps its time: bars on the first
    // and third day pop at 0.08 and 0.22 seconds, as 0 and 1.
    QList<Cue> cues;
    int rising = 0;
    for (int i = 0; i < bars.size(); ++i) {
        if (!bars.at(i).isAbsent && bars.at(i).value() > 0)
            cues.append(Cue{0.08 + i * step, {Sound::pop, rising++}});
    }
    int checked = 0;
    for (int i = 0; i < labels.size(); ++i) {
        if (labels.at(i).isChecked)
            cues.append(Cue{0.8 + i * step, {Sound::ding, 3 + checked++}});
    }
    return cues;
}
