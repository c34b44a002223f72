#include "MealWords.h"

#include "backend/Foods/SearchText.h"
#include "system/Storage/TabbedFile.h"

#include <QHash>
#include <algorithm>

namespace {

constexpr auto caseless =
    QRegularExpression::UseUnicodePropertiesOption | QRegularExpression::CaseInsensitiveOption;

} // namespace

MealSpellings::MealSpellings(const QString &folder)
{
    for (const QStringList &row : readTabbedFile(folder + QStringLiteral("/spellings.tsv")))
        rows.emplace_back(QRegularExpression(row[0], caseless), row.value(1));
}

QString MealSpellings::tidied(QString sentence, size_t firstRow) const
{
    for (size_t row = firstRow; row < rows.size(); ++row)
        sentence.replace(rows[row].first, rows[row].second);
    return sentence;
}

std::vector<MealWord> MealWord::of(const QString &sentence)
{
    static const QRegularExpression piece(
        QStringLiteral("(?<break>[,;:!?\\n•()]|\\.(?!\\d))"
                       "|(?<number>\\d+([.,]\\d+)?)(/"
                       "(?<divisor>\\d+))?(?<share>\\s?%|(e|er|ère|ème|eme|ere|st|nd|rd|th)\\b)?"
                       "|[+&]|(?<=\\d)-(?=\\d)"
                       "|(\\p{L}|qu)'(?=\\p{L}|$)"                         // « l'huile »
                       "|\\p{L}[\\p{L}\\p{M}\\d]*([&'][\\p{L}\\p{M}]+)*"), // "kellogg's", "m&ms"
        caseless);
    static const QHash<QString, QByteArray> marks{
        {QStringLiteral(","), "comma"}, {QStringLiteral("("), "bracket"}, {QStringLiteral(":"), "colon"}};
    std::vector<MealWord> words;
    QByteArray mark = "stop";
    for (const QRegularExpressionMatch &found : piece.globalMatch(sentence)) {
        const QString typed = found.captured().toLower();
        if (found.hasCaptured(QStringLiteral("break"))) {
            mark = marks.value(typed, "stop");
            continue;
        }
        MealWord word{
            typed.toStdString(), found.capturedStart(), found.capturedEnd(), {}, false, false, mark};
        const std::vector<std::string> plain = SearchText::words(typed);
        if (!plain.empty() && !typed.endsWith(QLatin1Char('\'')))
            word.text = plain.front();
        const double number =
            found.captured(QStringLiteral("number")).replace(QLatin1Char(','), QLatin1Char('.')).toDouble() /
            std::max(1., found.captured(QStringLiteral("divisor")).toDouble());
        if (number > 0 && !found.hasCaptured(QStringLiteral("share"))) // not "2% milk", nor "beer 0.0"
            word.number = number;
        word.hasAccent = std::any_of(typed.begin(), typed.end(), [](QChar c) { return c > QChar(0x7f); });
        word.isPlural = (typed.back() == QLatin1Char('s') || typed.back() == QLatin1Char('x')) &&
                        word.text.back() != typed.back().toLatin1();
        if (words.size() < 250) // nobody says more of a meal
            words.push_back(std::move(word));
        mark.clear();
    }
    return words;
}
