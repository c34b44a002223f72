#include "BundleHighlight.h"

#include "TovuUtils/Format.h"

#include <QCoreApplication>
#include <cmath>

namespace {

// Only whole percents that were reached.
QString percentText(double fraction)
{
    return Format::percentText(std::floor(fraction * 100 + 1e-9) / 100);
}

} // namespace

BundleHighlight BundleHighlight::compared(double thisWeek, double lastWeek)
{
    const double ratio = thisWeek / lastWeek;
    BundleHighlight highlight;
    highlight.tendencySymbol = ratio <= 1 ? QStringLiteral("arrow.down") : QStringLiteral("arrow.up");
    if (!std::isfinite(ratio)) {
        highlight.tendencySymbol.clear();
        return highlight;
    }
    if (ratio == 0)
        return highlight;
    if (ratio == 1) {
        highlight.tendencySymbol = QStringLiteral("equal.circle.fill");
        highlight.change = qtTrId("profile.bundle.sameAsLastWeek");
    } else if (ratio < 1) {
        if (ratio >= 0.05)
            highlight.tendency = percentText(1 - ratio);
        highlight.change = qtTrId("profile.bundle.lessThanLastWeek");
    } else if (ratio < 5) {
        highlight.tendency = percentText(ratio);
        highlight.change = qtTrId("profile.bundle.upFromLastWeek");
    } else {
        highlight.change = qtTrId("profile.bundle.moreThanLastWeek");
    }
    return highlight;
}
