/*
 * Converts origins to their texts and back. Both directions need the array and the enum to come
 * from the same rows of Origins.def in the same order.
 */
#include "AnalyticsOrigin.h"

#include <algorithm>
#include <array>

namespace {

constexpr std::array texts{
#define ORIGIN(name, text) text,
#include "Origins.def"
#undef ORIGIN
};

} // namespace

QString rawText(AnalyticsOrigin origin)
{
    return QString::fromLatin1(texts[size_t(origin)]);
}

std::optional<AnalyticsOrigin> analyticsOrigin(const QString &text)
{
    const auto found = std::find(texts.begin(), texts.end(), QLatin1StringView(text.toLatin1()));
    if (found == texts.end())
        return {};
    return AnalyticsOrigin(found - texts.begin());
}
