#include "DailyPick.h"

#include <QDateTime>

namespace {

// The day's number is stirred into a seed, from which the numbers are drawn.
quint64 seed(quint64 day)
{
    quint64 z = day + 0x9E3779B97F4A7C15;
    if (z == 0)
        return 1;
    z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
    z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
    return z ^ (z >> 31);
}

quint64 draw(quint64 &state)
{
    state ^= state << 13;
    state ^= state >> 7;
    state ^= state << 17;
    return state;
}

} // namespace

std::optional<size_t> dailyPick(size_t count, QDate day)
{
    if (count == 0)
        return std::nullopt;
    constexpr qint64 secondsOfDay = 86'400;
    const qint64 seconds = day.startOfDay().toSecsSinceEpoch();
    quint64 state = seed(quint64(std::max<qint64>(0, seconds) / secondsOfDay));

    // The high half of the product is as likely to be any place as another, once the few draws that would
    // favour some are left out.
    __extension__ typedef unsigned __int128 Wide;
    const quint64 most = count;
    const quint64 tooFew = (0 - most) % most;
    Wide product = Wide(draw(state)) * most;
    while (quint64(product) < tooFew)
        product = Wide(draw(state)) * most;
    return size_t(product >> 64);
}

std::optional<size_t> dailyTurn(size_t count, QDate day)
{
    const auto place = dailyPick(count, day);
    return place && place == dailyPick(count, day.addDays(-1)) ? (*place + 1) % count : place;
}
