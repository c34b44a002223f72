/*
 * Measures the colour table in light and dark mode, without a window. Texts must stand out from
 * the grounds they are put on, which is judged by the contrast ratio of their luminances. Colours
 * that carry a meaning must stay apart in the OKLab space, for full colour vision and for eyes
 * without red or green. Both checks first turn a colour into linear light with light(), and both
 * gather their failures so that one run names them all.
 */
#include "DesignSystem/Colors/ColorTable.h"

#include <QTest>
#include <array>
#include <cmath>

namespace {

using Vector = std::array<double, 3>;
using Matrix = std::array<Vector, 3>;

// Multiplies a matrix by a column vector, row by row. Both types are plain std::array, so the
// operator is found because its callers share this namespace.
Vector operator*(const Matrix &matrix, const Vector &vector)
{
    // The braces set the sums to zero; the loop only adds to them.
    Vector result{};
    for (size_t row = 0; row < 3; ++row) {
        for (size_t column = 0; column < 3; ++column)
            result[row] += matrix[row][column] * vector[column];
    }
    return result;
}

// Undoes the sRGB transfer curve, since luminance and the matrices below hold for linear light
// only. A channel of 0.5 becomes about 0.214. Alpha is ignored, so a translucent colour has to go
// through over() first.
Vector light(const QColor &color)
{
    const auto channel = [](double value) {
        return value <= 0.04045 ? value / 12.92 : std::pow((value + 0.055) / 1.055, 2.4);
    };
    return {channel(color.redF()), channel(color.greenF()), channel(color.blueF())};
}

// Lays a translucent colour on a ground and gives the opaque result, mixing the encoded channels
// as they are. White with alpha 0.25 on black gives 0.25 in each channel. The ground's own alpha
// isn't used.
QColor over(const QColor &above, const QColor &below)
{
    const float part = above.alphaF();
    const auto mix = [part](float a, float b) { return a * part + b * (1 - part); };
    return QColor::fromRgbF(mix(above.redF(), below.redF()), mix(above.greenF(), below.greenF()),
                            mix(above.blueF(), below.blueF()));
}

// The contrast ratio of WCAG. The lighter colour goes on top of the fraction, so the order of the
// arguments doesn't matter. The result runs from 1 for equal luminance to 1.05 / 0.05 = 21 for
// black and white, and the added 0.05 keeps black from dividing by zero.
double contrast(const QColor &first, const QColor &second)
{
    const auto luminance = [](const QColor &color) {
        const Vector rgb = light(color);
        return 0.2126 * rgb[0] + 0.7152 * rgb[1] + 0.0722 * rgb[2];
    };
    const double a = luminance(first);
    const double b = luminance(second);
    return (std::max(a, b) + 0.05) / (std::min(a, b) + 0.05);
}

// Where a colour lies for the eye, as the OKLab space has it.
Vector seen(const Vector &rgb)
{
    // Takes linear sRGB, not encoded channels. White is a quick test of the numbers: each row here
    // sums to 1, so the cones are 1, 1, 1, and toLab turns them into a lightness of 1 with both
    // colour axes at 0.
    constexpr Matrix toCones{{{0.4122214708, 0.5363325363, 0.0514459929},
                              {0.2119034982, 0.6806995451, 0.1073969566},
                              {0.0883024619, 0.2817188376, 0.6299787005}}};
    constexpr Matrix toLab{{{0.2104542553, 0.7936177850, -0.0040720468},
                            {1.9779984951, -2.4285922050, 0.4505937099},
                            {0.0259040371, 0.7827717662, -0.8086757660}}};
    Vector cones = toCones * rgb;
    // The matrices for colour vision have negative entries and can push a strong colour slightly
    // out of range, so values below zero are cut off before the root.
    for (double &cone : cones)
        cone = std::cbrt(std::max(0.0, cone));
    return toLab * cones;
}

double distance(const Vector &a, const Vector &b)
{
    return std::hypot(a[0] - b[0], a[1] - b[1], a[2] - b[2]);
}

} // namespace

class tst_Contrast : public QObject
{
    Q_OBJECT
private Q_SLOTS:
    void textsCanBeRead()
    {
        // Each of these may stand on any of the grounds, so the whole grid is checked: 20 texts on
        // 8 grounds in two modes make 320 pairs.
        const QStringList texts{"Text/primary",
                                "Text/secondary",
                                "Text/tertiary",
                                "Text/quaternary",
                                "Neutral/600",
                                "Neutral/700",
                                "Brand/500",
                                "Ink/protein",
                                "Ink/carbs",
                                "Ink/fat",
                                "Ink/goal",
                                "Ink/water",
                                "Ink/steps",
                                "Ink/burnedCalories",
                                "Semantic/Status/success",
                                "Semantic/Status/warning",
                                "Semantic/Status/critical",
                                "gray6",
                                "gray7",
                                "gray9"};
        // The order matters: the first four are also taken as the pages that lie under input
        // fields.
        const QStringList grounds{"Background/primary",           "Background/secondary",
                                  "Background/tertiary",          "Background/elevatedPrimary",
                                  "Background/elevatedSecondary", "Neutral/100",
                                  "Default/primaryElevated",      "Default/elevatedCardBackground"};
        // These belong together only as listed, text first and ground second, and aren't crossed
        // with the lists above.
        const QList<std::pair<QString, QString>> fills{{"Text/contrast", "Brand/500"},
                                                       {"Text/contrast", "Blue/900"},
                                                       {"Text/contrast", "Orange/900"},
                                                       {"Text/primary", "Default/cardBackground"},
                                                       {"Text/primary", "Neutral/300"},
                                                       {"Neutral/700", "Neutral/300"},
                                                       {"Text/primary", "Brand/100"},
                                                       {"Text/primary", "Blue/100"},
                                                       {"Text/primary", "Orange/100"},
                                                       {"Goals/blue-image", "Goals/blue-background"},
                                                       {"Goals/pink-image", "Goals/pink-background"},
                                                       {"Goals/steps-image", "Goals/steps-background"},
                                                       {"Goals/orange-image", "Goals/orange-background"},
                                                       {"Goals/green-image", "Goals/green-background"}};
        QStringList poor;
        const auto check = [&poor](const QString &text, const QString &ground, bool dark) {
            const double ratio = contrast(ColorTable::named(text, dark), ColorTable::named(ground, dark));
            // WCAG asks for at least 4.5 for text of normal size at level AA.
            if (ratio < 4.5)
                poor.append(
                    QStringLiteral("%1 on %2, %3: %4").arg(text, ground, dark ? "dark" : "light").arg(ratio));
        };
        for (const bool dark : {false, true}) {
            // Fields to type into are a veil over any page.
            for (const QString &page : grounds.mid(0, 4)) {
                // The veil is flattened onto the page first, because contrast() would read it as
                // opaque and judge the placeholder against the wrong ground.
                const QColor field = over(ColorTable::named(u"dark-8", dark), ColorTable::named(page, dark));
                if (contrast(ColorTable::named(u"gray7", dark), field) < 4.5)
                    poor.append(QStringLiteral("placeholder over %1").arg(page));
            }
            for (const QString &text : texts) {
                for (const QString &ground : grounds)
                    check(text, ground, dark);
            }
            for (const auto &[text, ground] : fills)
                check(text, ground, dark);
        }
        QVERIFY2(poor.isEmpty(), qPrintable(poor.join('\n')));
    }

    void meaningsStayApartWithoutRedAndGreen()
    {
        // Machado, Oliveira and Fernandes, 2009, at full strength
        constexpr Matrix everyone{{{1, 0, 0}, {0, 1, 0}, {0, 0, 1}}};
        // Applied to linear light, before the step into OKLab. Each row sums to about 1, so white
        // and greys stay as they are, while colours that differ mainly in red against green move
        // together.
        constexpr Matrix withoutRed{{{0.152286, 1.052583, -0.204868},
                                     {0.114503, 0.786281, 0.099216},
                                     {-0.003882, -0.048116, 1.051998}}};
        constexpr Matrix withoutGreen{{{0.367322, 0.860646, -0.227968},
                                       {0.280085, 0.672501, 0.047413},
                                       {-0.011820, 0.042940, 0.968881}}};
        const QStringList meanings{"Semantic/protein", "Semantic/carbs",          "Semantic/fat",
                                   "Semantic/water",   "Semantic/steps",          "Semantic/burnedCalories",
                                   "Semantic/goal",    "Semantic/Status/critical"};
        QStringList close;
        for (const bool dark : {false, true}) {
            // The identity matrix sends full colour vision through the same steps as the other
            // two.
            for (const Matrix &eye : {everyone, withoutRed, withoutGreen}) {
                for (qsizetype i = 0; i < meanings.size(); ++i) {
                    // Stopping below i takes each pair once and never a colour with itself: 8
                    // meanings make 28 pairs, or 168 comparisons over three eyes and two modes.
                    for (qsizetype j = 0; j < i; ++j) {
                        const double apart =
                            distance(seen(eye * light(ColorTable::named(meanings.at(i), dark))),
                                     seen(eye * light(ColorTable::named(meanings.at(j), dark))));
                        // Three times what a careful eye just notices
                        if (apart < 0.06)
                            close.append(QStringLiteral("%1 and %2: %3")
                                             .arg(meanings.at(i), meanings.at(j))
                                             .arg(apart));
                    }
                }
            }
        }
        QVERIFY2(close.isEmpty(), qPrintable(close.join('\n')));
    }
};

// Runs without a GUI application, since QColor needs neither a window nor a display.
QTEST_GUILESS_MAIN(tst_Contrast)
#include "tst_Contrast.moc"
