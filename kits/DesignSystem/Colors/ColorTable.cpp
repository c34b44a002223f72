/*
 * Holds the application's colours as compile-time tables with a light and a dark shade per name,
 * and finds one by that name. The first table carries the shades themselves; the kit's table
 * copies pairs from it through same() or brings its own. The token table holds no shades, only the
 * group and token under which Theme offers a colour, the name to look up and an opacity.
 * Theme::fill() walks the tokens and the kit's colours and writes them into its property maps,
 * calling named() for each token.
 */
#include "ColorTable.h"

#include <algorithm>
#include <string_view>

namespace ColorTable {

namespace {

// Text and fills hold 4.5:1 against what they stand on. The colours with a meaning differ in lightness
// and along blue and yellow, so that they stay apart without red and green.
constexpr NamedColor table[] = {
    {"Brand/500", 0xff1f7a45, 0xff4cc585},
    {"Brand/100", 0xffe3f1e6, 0xff16291e},

    {"Default/orange", 0xffe3701a, 0xffef8d48},
    {"Default/orange2", 0xffeda52c, 0xfff5c553},
    {"Default/blue", 0xff369fe4, 0xff74bdff},
    {"Default/green2", 0xff33b173, 0xff4cc585},
    {"Default/cardBackground", 0xffffffff, 0xff3d4a43},
    {"Default/elevatedCardBackground", 0xffffffff, 0xff222c27},
    {"Default/primaryElevated", 0xffffffff, 0xff18211d},

    {"Background/primary", 0xfff6f5f1, 0xff0e1512},
    {"Background/secondary", 0xffffffff, 0xff18211d},
    {"Background/tertiary", 0xfff0efe9, 0xff222c27},
    {"Background/quaternary", 0xffe7e6de, 0xff2c3832},
    {"Background/elevatedPrimary", 0xfff6f5f1, 0xff141c18},
    {"Background/elevatedSecondary", 0xffffffff, 0xff1f2924},
    {"Background/elevatedTertiary", 0xfff0efe9, 0xff29342e},

    {"Gray/30", 0xffe6e5dd, 0xff2a342f},
    {"Gray/40", 0xffd9d8ce, 0xff37433c},

    {"Text/primary", 0xff14201a, 0xfff1f4ef},
    {"Text/secondary", 0xff45524b, 0xffbcc6bf},
    {"Text/tertiary", 0xff55615a, 0xff9ca8a0},
    {"Text/quaternary", 0xff5f6b64, 0xff939f97},
    {"Text/contrast", 0xffffffff, 0xff08130d},
    {"Text/onDark", 0xffffffff, 0xffffffff},

    {"Neutral/100", 0xffedece5, 0xff252f2a},
    {"Neutral/200", 0xffe3e2da, 0xff303b35},
    {"Neutral/300", 0xffe4e3dc, 0xff28322d},
    {"Neutral/600", 0xff5f6b64, 0xff98a49c},
    {"Neutral/700", 0xff4a5750, 0xffb4beb7},

    {"Orange/100", 0xfffcecdf, 0xff2c1e14},
    {"Orange/900", 0xffab4a0c, 0xffef8d48},
    {"Blue/100", 0xffe2eff9, 0xff13232f},
    {"Blue/900", 0xff1a689f, 0xff74bdff},

    {"Semantic/protein", 0xff5445ae, 0xff9384dd},
    {"Semantic/carbs", 0xffe5a423, 0xfff5c553},
    {"Semantic/fat", 0xffbd558f, 0xffde93ba},
    {"Semantic/goal", 0xff33b173, 0xff6cd9a0},
    {"Semantic/water", 0xff369fe4, 0xff74bdff},
    {"Semantic/burnedCalories", 0xffe3701a, 0xffef8d48},
    {"Semantic/steps", 0xff17596a, 0xff4f958f},
    {"Semantic/Status/success", 0xff1f7a45, 0xff6cd9a0},
    {"Semantic/Status/warning", 0xff875f00, 0xfff5c553},
    {"Semantic/Status/critical", 0xffa12016, 0xffe96f60},

    // The same meanings for texts, which need more contrast than rings and bars.
    {"Ink/protein", 0xff5445ae, 0xffa99de8},
    {"Ink/carbs", 0xff875f00, 0xfff5c553},
    {"Ink/fat", 0xffa34379, 0xffe5a0c5},
    {"Ink/goal", 0xff1f7a45, 0xff6cd9a0},
    {"Ink/water", 0xff1a689f, 0xff74bdff},
    {"Ink/burnedCalories", 0xffa54f02, 0xfff29a5c},
    {"Ink/steps", 0xff17596a, 0xff68b0a9},

    {"favorite", 0xffd0405f, 0xfff07a92},

    {"greenDark", 0xff155c33, 0xff8fdcb2},
    {"separator", 0xffe6e5dd, 0xff2a342f},
    {"glass", 0xc7ffffff, 0xb32c3832},
    {"glassRim", 0x1414201a, 0x24ffffff},
    {"shadow", 0x0f1c1a10, 0x40000000},
    {"hover", 0x14808a84, 0x1affffff},
};

// The kit's own name for one of the colours above.
consteval NamedColor same(const char *name, std::string_view other)
{
    // Only the table above is searched, so a kit colour can't refer to another kit colour. Both
    // shades are copied under the new name: "gray1" from "Background/primary" becomes 0xfff6f5f1
    // and 0xff0e1512.
    for (const NamedColor &color : table) {
        // The string_view makes this a comparison of characters; two plain pointers would be
        // compared by address.
        if (other == color.name)
            return {name, color.light, color.dark};
    }
    // In a consteval function, reaching this throw is a compile error, so a misspelt or renamed
    // colour stops the build.
    throw other;
}

// A slash decides where Theme::fill() puts an entry: "Goals/blue-image" becomes "blue-image" in
// the group "Goals", while "gray1" has no group and goes to the kit's own map. A new prefix needs
// an entry in Theme::m_groups, or fill() would insert through a null pointer. A name that the
// first table has too would be hidden by it in named().
constexpr NamedColor kitTable[] = {
    same("gray1", "Background/primary"),
    same("gray2", "Neutral/100"),
    same("gray3", "Gray/40"),
    {"gray4", 0xffb9bdb5, 0xff55615a},
    same("gray6", "Neutral/600"),
    same("gray7", "Neutral/700"),
    same("gray9", "Text/primary"),
    {"dark-4", 0x0a14201a, 0x0df1f4ef},
    {"dark-8", 0x1414201a, 0x1af1f4ef},
    {"dark-50", 0x8014201a, 0x80f1f4ef},
    same("blue", "Semantic/water"),
    {"blue2", 0xff1a689f, 0xff9fd0fb},
    same("blue3", "Blue/100"),
    same("green", "Semantic/goal"),
    same("orange", "Semantic/burnedCalories"),
    same("orange2", "Default/orange2"),
    same("pink", "Semantic/fat"),
    same("purple", "Semantic/protein"),
    same("red", "Semantic/Status/critical"),
    {"red2", 0xfffbe9e6, 0xff331a18},
    {"turquoise", 0xff2b8a8f, 0xff5fb3ac},
    same("steps", "Semantic/steps"),
    same("navigationBar", "Background/primary"),
    same("Goals/blue-background", "Blue/100"),
    same("Goals/blue-image", "Ink/water"),
    {"Goals/pink-background", 0xfff8e8f1, 0xff2f1c27},
    {"Goals/pink-image", 0xffa34379, 0xffde93ba},
    {"Goals/steps-background", 0xffe1eef0, 0xff13282b},
    same("Goals/steps-image", "Ink/steps"),
    same("Goals/orange-background", "Orange/100"),
    {"Goals/orange-image", 0xffa54f02, 0xffef8d48},
    same("Goals/green-background", "Brand/100"),
    same("Goals/green-image", "Ink/goal"),
};

// The group has to be a key of Theme::m_groups and the colour has to be spelt as in the tables
// above: unlike with same(), nothing checks these names when compiling, and a wrong colour comes
// out black. An opacity left out is 1 and keeps the colour's own alpha, so "glass" stays
// translucent; one below 1 replaces it, so "label25" is Text/primary at a quarter. A second row
// with the same group and token would overwrite the first.
constexpr Token tokenTable[] = {
    {"brand", "brand500", "Brand/500"},
    {"brand", "brand100", "Brand/100"},
    {"default", "orange", "Default/orange"},
    {"default", "orange2", "Default/orange2"},
    {"default", "blue", "Default/blue"},
    {"default", "green2", "Default/green2"},
    {"background", "primary", "Background/primary"},
    {"background", "secondary", "Background/secondary"},
    {"background", "tertiary", "Background/tertiary"},
    {"background", "quaternary", "Background/quaternary"},
    {"background", "elevatedPrimary", "Background/elevatedPrimary"},
    {"background", "elevatedSecondary", "Background/elevatedSecondary"},
    {"background", "elevatedTertiary", "Background/elevatedTertiary"},
    {"border", "gray30", "Gray/30"},
    {"border", "gray40", "Gray/40"},
    {"text", "contrast", "Text/contrast"},
    {"text", "onDark", "Text/onDark"},
    {"text", "primary", "Text/primary"},
    {"text", "secondary", "Text/secondary"},
    {"text", "tertiary", "Text/tertiary"},
    {"text", "quaternary", "Text/quaternary"},
    {"semantic", "carbs", "Semantic/carbs"},
    {"semantic", "fat", "Semantic/fat"},
    {"semantic", "protein", "Semantic/protein"},
    {"semantic", "goal", "Semantic/goal"},
    {"semantic", "water", "Semantic/water"},
    {"semantic", "burnedCalories", "Semantic/burnedCalories"},
    {"semantic", "steps", "Semantic/steps"},
    {"semantic.status", "success", "Semantic/Status/success"},
    {"semantic.status", "warning", "Semantic/Status/warning"},
    {"semantic.status", "critical", "Semantic/Status/critical"},
    {"ink", "carbs", "Ink/carbs"},
    {"ink", "fat", "Ink/fat"},
    {"ink", "protein", "Ink/protein"},
    {"ink", "goal", "Ink/goal"},
    {"ink", "water", "Ink/water"},
    {"ink", "burnedCalories", "Ink/burnedCalories"},
    {"ink", "steps", "Ink/steps"},
    {"solid", "neutral200", "Neutral/200"},
    {"solid", "neutral300", "Neutral/300"},
    {"solid", "neutral600", "Neutral/600"},
    {"solid", "neutral700", "Neutral/700"},
    {"solid", "label5", "Text/primary", 0.05},
    {"solid", "label10", "Text/primary", 0.10},
    {"solid", "label25", "Text/primary", 0.25},
    {"solid", "label50", "Text/primary", 0.50},
    {"solid", "label100", "Text/primary"},
    {"surface", "neutral100", "Neutral/100"},
    {"surface", "neutral300", "Neutral/300"},
    {"surface", "cardBackground", "Default/cardBackground"},
    {"surface", "primaryElevated", "Default/primaryElevated"},
    {"surface", "elevatedCardBackground", "Default/elevatedCardBackground"},
    {"orange", "orange100", "Orange/100"},
    {"orange", "orange900", "Orange/900"},
    {"blue", "blue100", "Blue/100"},
    {"blue", "blue900", "Blue/900"},

    {"default", "greenDark", "greenDark"},
    {"border", "separator", "separator"},
    {"surface", "glass", "glass"},
    {"surface", "glassRim", "glassRim"},
    {"surface", "shadow", "shadow"},
    {"surface", "hover", "hover"},
};

} // namespace

// The array has static storage, so the span stays valid for the whole run. It takes its length
// from the array, so added rows need no change here.
std::span<const NamedColor> colors()
{
    return table;
}

// Theme::fill() takes the shades from these entries directly, without tokens or named().
std::span<const NamedColor> kitColors()
{
    return kitTable;
}

std::span<const Token> tokens()
{
    return tokenTable;
}

// The name has to match in full, with its case and prefix: neither "brand/500" nor "500" finds
// "Brand/500".
QColor named(QStringView name, bool dark)
{
    // The main table goes before the kit's. For "gray1" in the dark, the first list has no match,
    // the second one does, and the result is 0xff0e1512.
    for (const std::span<const NamedColor> list : {colors(), kitColors()}) {
        const auto found = std::find_if(list.begin(), list.end(), [name](const NamedColor &color) {
            return name == QLatin1String(color.name);
        });
        // fromRgba() keeps the alpha; the QColor constructor that takes a QRgb ignores it and
        // would make the light "glass", 0xc7ffffff, an opaque white.
        if (found != list.end())
            return QColor::fromRgba(dark ? found->dark : found->light);
    }
    return Qt::black;
}

} // namespace ColorTable
