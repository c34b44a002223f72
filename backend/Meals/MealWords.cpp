#include "MealWords.h"

#include "backend/Foods/SearchText.h"

#include <QHash>
#include <QRegularExpression>
#include <algorithm>

namespace {

double numberOf(const QString &text)
{
    static const QHash<QString, double> fractions{{QStringLiteral("½"), 0.5},
                                                  {QStringLiteral("¼"), 0.25},
                                                  {QStringLiteral("¾"), 0.75},
                                                  {QStringLiteral("⅓"), 1. / 3},
                                                  {QStringLiteral("⅔"), 2. / 3}};
    const auto fraction = fractions.constFind(text);
    if (fraction != fractions.constEnd())
        return *fraction;
    const QStringList parts = text.split(QLatin1Char('/'));
    const double number = QString(parts[0]).replace(QLatin1Char(','), QLatin1Char('.')).toDouble();
    const double divisor = parts.size() > 1 ? parts[1].toDouble() : 1;
    return divisor > 0 ? number / divisor : number;
}

MealWord::Break breakOf(const QString &mark)
{
    return mark == QLatin1String(",")                                 ? MealWord::Comma
           : mark == QLatin1String("(")                               ? MealWord::Dash
           : mark == QLatin1String(":")                               ? MealWord::Colon
           : mark.size() == 1 && QStringLiteral("-–—").contains(mark) ? MealWord::Dash
                                                                      : MealWord::Stop;
}

} // namespace

std::vector<MealWord> MealWord::of(const QString &sentence)
{
    // The time of day and the numbers of a list part what is said, as marks do.
    static const QRegularExpression piece(
        QStringLiteral(
            "(?<break>(?<![\\d.,/])\\d{1,2}(:\\d{2}|\\s?h\\s?\\d{2}|\\s?h(?=\\s?:))\\b"
            "|(?<!\\S)\\d{1,2}[.)](?=\\s)|(?<!\\S)[-–—](?=\\s)|[,;:!?\\n•()]"
            "|\\.(?=\\s*($|\\p{Lu}|\\n))|(?<=[\\p{L}\\d]{4})(?<!approx|cuil|cuill|tbsp)\\.(?=\\s)|(?<=\\s)/"
            "(?=\\s))"
            "|(?<half>1/2(?=\\s?[eé]cr[eé]m))"
            "|(?<thousands>[1-9]\\d{0,2}[.,]\\d{3})(?=\\s?(g|gr|grams?|grammes?|ml)\\b)"
            "|(?<share>\\d+([.,]\\d+)?(?=\\s?%)|\\d+(e|er|ère|ème|eme|ere|st|nd|rd|th)\\b)" // "2% milk"
            "|(?<number>\\d+\\s?/\\s?\\d+|\\d+([.,]\\d+)?|[½¼¾⅓⅔])"
            "|(?<sign>\\bw/"
            "o?|\\b(\\p{L}|qu)['’](?=\\p{L}|$)|(?<![\\d,.]\\s)(?<!\\d|vitamin\\s)\\b([dljcnsmt]|qu)(?= "
            "[aeiouyhéèêœ]\\p{L})|[+&]|(?<=\\d)(\"|”|'')|(?<=\\d)\\s?[-–](?=\\s?\\d))"
            "|x(?=\\s?\\d)|\\p{L}{3,}(?=\\d+\\s?(g|gr|ml|cl)\\b)|\\p{L}{1,2}&\\p{L}+(['’]s)?|\\p{L}[\\p{L}"
            "\\p{M}\\d]*"
            "(['’][\\p{L}\\p{M}]+)*"),
        QRegularExpression::UseUnicodePropertiesOption | QRegularExpression::CaseInsensitiveOption);
    // "75 g (dry) linguine" are as long without the brackets.
    static const QRegularExpression bracketed(QStringLiteral("\\((\\p{L}+|\\d+%( fat)?)\\)"));
    std::vector<MealWord> words;
    Break before = Stop;
    for (auto match = piece.globalMatch(QString(sentence).replace(bracketed, QStringLiteral(" \\1 ")));
         match.hasNext();) {
        const QRegularExpressionMatch found = match.next();
        const auto has = [&found](const char *name) { return found.capturedLength(QLatin1String(name)) > 0; };
        QString typed = has("half")
                            ? QStringLiteral("demi") // « lait 1/2 écrémé »
                            : found.captured().trimmed().toLower().replace(QChar(0x2019), QLatin1Char('\''));
        if (has("sign") && typed.size() <= 2 && typed.back().isLetter()) // « un filet d huile »
            typed += QLatin1Char('\'');
        if (has("break")) {
            // "Curry - rice, lentils" says what is in it, "soup - yogurt" what came next.
            const bool isList =
                typed == QLatin1String("(") || sentence.indexOf(QLatin1Char(','), found.capturedEnd()) > 0;
            const Break mark = breakOf(typed) == Dash && !isList ? Stop : breakOf(typed);
            before = mark == Dash && before != None ? before : std::max(before, mark); // a dash begins a line
            continue;
        }
        MealWord word{{}, found.capturedStart(), found.capturedEnd(), {}, false, false, before};
        const std::vector<std::string> plain = SearchText::words(typed);
        if (has("sign") || plain.empty())
            word.text = typed.toStdString();
        else
            word.text = plain.front();
        if (typed == QLatin1String("\"") || typed == QStringLiteral("”") || typed == QLatin1String("''"))
            word.text = "inch";
        if (word.text == "&" || word.text == "–")
            word.text = word.text == "&" ? "+" : "-";
        if (has("thousands"))
            word.number = QString(typed).remove(typed[typed.size() - 4]).toDouble();
        else if (has("number"))
            word.number = numberOf(QString(typed).remove(QLatin1Char(' ')));
        constexpr double grown = 18;
        const bool isAge = word.number < grown && !words.empty() &&
                           (words.back().text == "age" || words.back().text == "aged");
        if (word.number == 0. || isAge ||
            (typed.contains(QLatin1Char('/')) &&
             typed.section(QLatin1Char('/'), 0, 0).toInt() >= 10)) // "beer 0.0", "beef 93/7"
            word.number.reset();
        word.hasAccent =
            std::any_of(typed.begin(), typed.end(), [](QChar c) { return c > QChar(0x7f) && c.isLetter(); });
        word.isPlural = (typed.back() == QLatin1Char('s') || typed.back() == QLatin1Char('x')) &&
                        word.text.back() != typed.back().toLatin1();
        // "Toast x2, an egg", but "2 x 150 g"
        const bool isTimes = word.number && !words.empty() && words.back().text == "x" &&
                             (words.size() == 1 || !words[words.size() - 2].number);
        words.push_back(std::move(word));
        before = isTimes ? Times : None;
    }
    return words;
}
