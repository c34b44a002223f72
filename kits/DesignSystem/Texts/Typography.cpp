/*
 * Turns style names into fonts and prepares texts for their layout. font() looks up a row of the
 * table, scales it and hands it to face(), which picks family and weight. Further methods work on
 * the text itself: markup for emphasis, breaks at bullets and a trial layout that finds a better
 * width. The fonts rely on registered typefaces; the constructor sees to that, and code without an
 * instance has to call registerFonts() itself.
 */
#include "Typography.h"

#include <QCoreApplication>
#include <QFontDatabase>
#include <QFontMetricsF>
#include <QRegularExpression>
#include <QResource>
#include <QTextDocumentFragment>
#include <QTextLayout>
#include <QtMath>
#include <algorithm>
#include <mutex>

namespace {

const QString family = QStringLiteral("Nomivo Sans");
const QString titleFamily = QStringLiteral("Nomivo Titles");
// bulletLines() splits at exactly this, spaces included; a bullet without them stays inside its
// part.
const QString bullet = QStringLiteral(" • ");
constexpr qreal smallestSize = 10;

constexpr Typography::Style styleTable[] = {
    {"title1", "semiBold", 35, -0.75, 31.0 / 35},
    {"title1Emphasized", "bold", 35, -0.75, 31.0 / 35},
    {"title2", "semiBold", 25, -0.75, 28.0 / 25},
    {"title2Emphasized", "bold", 25, -0.75, 28.0 / 25},
    {"title3", "semiBold", 19, 0, 23.0 / 19},
    {"title3Emphasized", "bold", 19, 0, 23.0 / 19},
    {"title4", "semiBold", 16, 0, 1},
    {"title4Emphasized", "bold", 16, 0, 1},
    {"headline", "semiBold", 16, 0, 1},
    {"headlineEmphasized", "bold", 16, 0, 1},
    {"body", "medium", 15, 0, 17.0 / 15},
    {"bodyEmphasized", "semiBold", 15, 0, 17.0 / 15},
    {"bodyLarge", "medium", 16, 0, 19.0 / 16},
    {"bodyLargeEmphasized", "semiBold", 16, 0, 19.0 / 16},
    {"callout", "medium", 14, 0, 1},
    {"calloutEmphasized", "semiBold", 14, 0, 1},
    {"callout2", "semiBold", 14, 0.75, 1},
    {"callout2Emphasized", "bold", 14, 0.75, 1},
    {"subheadline", "medium", 12, 0, 1},
    {"subheadlineEmphasized", "bold", 12, 0, 1},
    {"subheadline2", "semiBold", 12, 0, 1},
    {"subheadline2Emphasized", "bold", 12, 0, 1},
    {"footnote", "medium", 10, 0, 1},
    {"footnoteEmphasized", "semiBold", 10, 0.5, 1},
    {"caption", "medium", 10, 1.2, 1},
    {"caption2", "semiBold", 10, 3, 1},
    {"caption2Emphasized", "bold", 10, 3, 1},
};

const Typography::Style &style(const QString &name)
{
    const auto found =
        std::find_if(std::begin(styleTable), std::end(styleTable),
                     [&name](const auto &candidate) { return name == QLatin1String(candidate.name); });
    if (found != std::end(styleTable))
        return *found;
    qWarning("There is no text style \"%s\".", qUtf8Printable(name));
    // This is "body"; a row inserted above it would move the fallback.
    return styleTable[10];
}

QFont::Weight weight(const QString &face)
{
    if (face == QLatin1String("regular"))
        return QFont::Normal;
    if (face == QLatin1String("medium"))
        return QFont::Medium;
    if (face == QLatin1String("semiBold"))
        return QFont::DemiBold;
    if (face == QLatin1String("bold") || face == QLatin1String("title"))
        return QFont::Bold;
    if (face == QLatin1String("extraBold"))
        return QFont::ExtraBold;
    qWarning("There is no typeface \"%s\".", qUtf8Printable(face));
    return QFont::Medium;
}

// Letters get grey edges: coloured ones show as soon as a text moves or shrinks. Qt asks for this before its
// first window, and only in this way.
void useGrayEdges()
{
    constexpr const char *name = "QSG_DISTANCEFIELD_ANTIALIASING";
    if (!qEnvironmentVariableIsSet(name))
        qputenv(name, "gray");
}
// Runs while the application object is made, so main() needs no call.
Q_COREAPP_STARTUP_FUNCTION(useGrayEdges)

} // namespace

Typography::Typography(QObject *parent) : QObject(parent)
{
    registerFonts();
}

std::span<const Typography::Style> Typography::styles()
{
    return styleTable;
}

void Typography::registerFonts()
{
    static std::once_flag once;
    std::call_once(once, [] {
        for (const char *file :
             {"NomivoSans-Regular", "NomivoSans-Medium", "NomivoSans-SemiBold", "NomivoSans-Bold",
              "NomivoSans-ExtraBold", "NomivoTitles", "NomivoSymbols"}) {
            // As they lie in the program: by their file names they would be read into memory twice.
            const QResource data(QStringLiteral(":/fonts/%1.ttf").arg(QLatin1String(file)));
            // fromRawData() doesn't copy and data() doesn't unpack, so the fonts have to be stored
            // uncompressed.
            if (QFontDatabase::addApplicationFontFromData(QByteArray::fromRawData(
                    reinterpret_cast<const char *>(data.data()), qsizetype(data.size()))) < 0)
                qWarning("The typeface %s is missing.", file);
        }
    });
}

QFont Typography::font(const QString &name, qreal scale, qreal growth)
{
    // The growth isn't scaled: "body" at 0.8 with a growth of 2 has 15 * 0.8 + 2 = 14 pixels. At
    // 0.5 without growth, its 7.5 becomes 10.
    const Style &chosen = style(name);
    // The smallest ones don't get smaller still.
    const qreal size = std::max(chosen.size * scale + growth, smallestSize);
    return face(QLatin1String(chosen.face), size, chosen.tracking * scale);
}

qreal Typography::lineHeight(const QString &name)
{
    return style(name).lineHeight;
}

QFont Typography::face(const QString &face, qreal size, qreal tracking)
{
    QFont font(face == QLatin1String("title") ? titleFamily : family);
    font.setWeight(weight(face));
    // Qt takes whole pixel sizes above 0, so 16.5 becomes 17.
    font.setPixelSize(std::max(1, qRound(size)));
    // Letters keep their own widths, or small texts look uneven.
    font.setHintingPreference(QFont::PreferNoHinting);
    if (tracking != 0)
        font.setLetterSpacing(QFont::AbsoluteSpacing, tracking);
    return font;
}

QString Typography::emphasized(const QString &text, const QString &emphasisStyle, const QColor &color,
                               qreal growth)
{
    // Plain passages land at even places and emphasised ones at odd: "a **b** c" gives "a ", "b"
    // and " c". After a lone "**" the whole rest is emphasised.
    const QStringList parts = withWholeFigures(text).split(QStringLiteral("**"));
    QString markup;
    for (qsizetype i = 0; i < parts.size(); ++i) {
        // Escaped before the tags are added, so that a "<" in the text doesn't become markup.
        const QString escaped = parts.at(i).toHtmlEscaped().replace(u'\n', QLatin1String("<br>"));
        if (i % 2 == 0 || escaped.isEmpty()) {
            markup += escaped;
            continue;
        }
        const QFont emphasis = font(emphasisStyle, 1, growth);
        // One call fills all four places, so a "%1" in the text stays as it is.
        markup += QStringLiteral("<span style=\"font-weight:%1;font-size:%2px;color:%3\">%4</span>")
                      .arg(QString::number(emphasis.weight()), QString::number(emphasis.pixelSize()),
                           color.name(), escaped);
    }
    return markup;
}

// Narrows a trial layout step by step. Each step leaves slightly less room than the line before
// the last one takes, so that line's last word has to move down, until the last line holds two. If
// that line takes 180 of 200, 179 is tried; where this is enough, the result is 21.
qreal Typography::spareWidth(const QString &text, const QFont &font, qreal width, int maximumLines)
{
    QString plain = Qt::mightBeRichText(text) ? QTextDocumentFragment::fromHtml(text).toPlainText() : text;
    // QTextLayout breaks lines at this separator, not at a plain line feed.
    plain.replace(u'\n', QChar::LineSeparator);
    if (width <= 0 || !plain.contains(u' '))
        return 0;
    QTextLayout layout(plain, font);
    QTextOption option;
    option.setWrapMode(QTextOption::WordWrap);
    option.setUseDesignMetrics(true); // as texts are drawn
    layout.setTextOption(option);
    // None where a word is longer than a line.
    const auto linesWithin = [&layout](qreal room) {
        bool fits = true;
        layout.beginLayout();
        for (QTextLine line = layout.createLine(); line.isValid(); line = layout.createLine()) {
            line.setLineWidth(room);
            fits = fits && line.naturalTextWidth() <= room;
        }
        layout.endLayout();
        return fits ? layout.lineCount() : 0;
    };
    const int lines = linesWithin(width);
    if (lines < 2 || lines > maximumLines)
        return 0;
    for (qreal room = width;;) {
        const QTextLine last = layout.lineAt(lines - 1);
        // A no-break space doesn't count: a figure and its unit joined by one are a single word.
        if (QStringView(plain).sliced(last.textStart()).trimmed().contains(u' '))
            return width - room;
        const qreal less = layout.lineAt(lines - 2).naturalTextWidth() - 1; // without its last word
        // The room has to shrink with each pass, or the loop wouldn't end. Another count means one
        // more line, or a word that no longer fits.
        if (less <= 0 || less >= room || linesWithin(less) != lines)
            return 0;
        room = less;
    }
}

// A part joins the last line if both fit with the bullet and a pixel to spare; otherwise a line
// break replaces the bullet. With room for two, "a • b • c" becomes "a • b" and "c". A part that
// is too wide still gets a line of its own.
QString Typography::bulletLines(const QString &text, const QFont &font, qreal width)
{
    const QFontMetricsF metrics(font);
    QStringList lines;
    for (const QString &part : text.split(bullet)) {
        if (!lines.isEmpty() && metrics.horizontalAdvance(lines.constLast() + bullet + part) < width - 1)
            lines.last() += bullet + part;
        else
            lines.append(part);
    }
    return lines.join(u'\n');
}

QString Typography::spoken(QString text)
{
    // The space goes with the bullet: "A • B" becomes "A, B".
    return text.replace(QStringLiteral(" •"), QStringLiteral(","));
}

QString Typography::withWholeFigures(QString text)
{
    // The digit and the letter are looked at but not matched, so just the space is replaced. "5
    // km" stays together, while "12 34" can still break.
    static const QRegularExpression afterFigure(QStringLiteral("(?<=\\d) (?=\\p{L})"));
    return text.replace(afterFigure, QStringLiteral("\u00a0"));
}

QFont Typography::emoji(qreal size)
{
    QFont font(QStringLiteral("Noto Color Emoji"));
    font.setPixelSize(std::max(1, qRound(size)));
    return font;
}
