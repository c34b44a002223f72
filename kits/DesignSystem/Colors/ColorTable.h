#pragma once

#include <QColor>
#include <QStringView>
#include <span>

// Every colour of the application, once for light and once for dark.
// Screens reach them through Theme; painting code and tests by their names.
namespace ColorTable {

struct NamedColor
{
    const char *name;
    QRgb light;
    QRgb dark;
};

// What Theme shows as group.token. Several tokens may share a colour; some are ink at a given opacity.
struct Token
{
    const char *group;
    const char *token;
    const char *color;
    qreal opacity = 1;
};

std::span<const NamedColor> colors();
std::span<const NamedColor> kitColors();
std::span<const Token> tokens();

// The colour of that name ("Brand/500", "Goals/blue-image"); black when there is none.
QColor named(QStringView name, bool dark);

} // namespace ColorTable
