#include "ScrollingHeader.h"

#include <algorithm>

namespace {
constexpr double blurred = 160; // the offset from which the picture is all blurred
constexpr double fading = 210;
constexpr double gone = 350;
constexpr double barHeight = 110; // with the room that the title needs to go away
} // namespace

double ScrollingHeader::shift() const
{
    if (m_offset > blurred)
        return (m_offset - blurred) / -1.3 - blurred / 5;
    return m_offset > 0 ? m_offset / -5 : m_offset;
}

double ScrollingHeader::blur() const
{
    return std::clamp(m_offset / blurred, 0.0, 1.0);
}

double ScrollingHeader::opacity() const
{
    return 1 - std::clamp((m_offset - fading) / (gone - fading), 0.0, 1.0);
}

bool ScrollingHeader::showsBar() const
{
    return m_offset >= m_titleHeight - barHeight;
}
