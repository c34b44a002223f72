#include "MealWords.h"

#include "backend/Foods/SearchText.h"
#include "system/Storage/TabbedFile.h"

#include <QHash>
#include <algorithm>

namespace {

constexpr auto caseless =
    QRegularExpression::UseUnicodePropertiesOption | QRegularExpression::CaseInsensitiveOption;

// "150", "0,5" or "1/2"
double numberOf(QString text)
{
    const QStringList parts = text.replace(QLatin1Char(','), QLatin1Char('.')).split(QLatin1Char('/'));
    const double divisor = parts.size() > 1 ? parts[1].toDouble() : 1;
    return divisor > 0 ? parts[0].toDouble() / divisor : 0;
}

} // namespace

MealSpellings::MealSpellings(const QString &folder)
{
    for (const QStringList &row : readTabbedFile(folder + QStringLiteral("/spellings.tsv")))
        rows.emplace_back(QRegularExpression(row[0], caseless), row[1]);
}

QString MealSpellings::tidied(QString sentence) const
{
    for (const auto &[written, read] : rows)
        sentence.replace(written, read);
    return sentence;
}

std::vector<MealWord> MealWord::of(const QString &sentence)
{
    static const QRegularExpression piece(
        QStringLiteral("(?<break>[,;:!?\\n•()]|\\.(?!\\d))"
                       "|(?<number>\\d+([.,/]\\d+)?)(?<share>\\s?%|(e|er|ère|ème|eme|ere|st|nd|rd|th)\\b)?"
                       "|[+&]|(?<=\\d)-(?=\\d)"
                       "|(\\p{L}|qu)'(?=\\p{L}|$)"                         // « l'huile »
                       "|\\p{L}[\\p{L}\\p{M}\\d]*([&'][\\p{L}\\p{M}]+)*"), // "kellogg's", "m&ms"
        caseless);
    static const QHash<QString, Break> breaks{
        {QStringLiteral(","), Comma}, {QStringLiteral("("), Dash}, {QStringLiteral(":"), Colon}};
    std::vector<MealWord> words;
    Break before = Stop;
    for (const QRegularExpressionMatch &found : piece.globalMatch(sentence)) {
        const QString typed = found.captured().toLower();
        if (found.hasCaptured(QStringLiteral("break"))) {
            before = std::max(before, breaks.value(typed, Stop));
            continue;
        }
        MealWord word{
            typed.toStdString(), found.capturedStart(), found.capturedEnd(), {}, false, false, before};
        const std::vector<std::string> plain = SearchText::words(typed);
        if (!plain.empty() && !typed.endsWith(QLatin1Char('\'')))
            word.text = plain.front();
        const double number = numberOf(found.captured(QStringLiteral("number")));
        if (number > 0 && !found.hasCaptured(QStringLiteral("share"))) // not "2% milk", nor "beer 0.0"
            word.number = number;
        word.hasAccent = std::any_of(typed.begin(), typed.end(), [](QChar c) { return c > QChar(0x7f); });
        word.isPlural = (typed.back() == QLatin1Char('s') || typed.back() == QLatin1Char('x')) &&
                        word.text.back() != typed.back().toLatin1();
        words.push_back(std::move(word));
        before = None;
    }
    return words;
}
