/*
 * Resolves a name at each call, so one ChartColor serves both light and dark.
 */
#include "ChartColor.h"

#include "DesignSystem/Colors/ColorTable.h"

QColor ChartColor::color(bool dark) const
{
    const QLatin1StringView *name = std::get_if<QLatin1StringView>(&m_color);
    QColor color = name ? ColorTable::named(QString(*name), dark) : std::get<QColor>(m_color);
    color.setAlphaF(color.alphaF() * float(m_opacity));
    return color;
}

ChartColor ChartColor::faded(double opacity) const
{
    ChartColor other = *this;
    // Fading multiplies: 0.5 faded by 0.5 leaves 0.25.
    other.m_opacity *= opacity;
    return other;
}
