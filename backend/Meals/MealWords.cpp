/*
 * Cuts a sentence into the words that foods and amounts are looked up by. First the spelling rows
 * are applied one after another, then a single regular expression walks over the result.
 * Punctuation and times of day become no words of their own but a mark on the word behind them.
 * The offsets in a word refer to the string given to the splitting, so they fit the tidied
 * sentence and not what was typed before.
 */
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
        m_rows.emplace_back(QRegularExpression(row[0], caseless), row.value(1));
}

QString MealSpellings::tidied(QString sentence) const
{
    // Each row works on what the rows before it left, so their order in the file matters.
    for (const auto &[written, read] : m_rows)
        sentence.replace(written, read);
    return sentence;
}

std::vector<MealWord> MealWord::of(const QString &sentence)
{
    // What parts sentences: also "8am" and « 12 h 30 », and the numbers of a list, "1) eggs 2) toast"
    static const QString end =
        QStringLiteral("[,;:!?\\n•()]|\\.(?!\\d)|(?<!\\S)\\d{1,2}[.)](?=\\s)"
                       "|(?<![\\d.,/])\\d{1,2}(:\\d\\d|\\s?h\\s?\\d\\d|([:.]\\d\\d)?\\s?[ap]\\.?m)\\b:?");
    // The alternatives are tried from left to right. The break comes first, or "8am" would become
    // the number 8 and the word "am". Characters that match nothing, such as spaces, are passed
    // over.
    static const QRegularExpression piece(
        QStringLiteral("(?<break>%1)"
                       "|(?<number>\\d+([.,]\\d+)?)(/"
                       "(?<divisor>\\d+))?(?<share>\\s?%|(e|er|ère|ème|eme|ere|st|nd|rd|th)\\b)?"
                       "|[+&]|(?<=\\d)-(?=\\d)"
                       "|(\\p{L}|qu)'(?=\\p{L}|$)" // « l'huile »
                       // "T-bone", "kellogg's", "m&ms"
                       "|((?<!\\p{L}-)\\p{L}-(?=\\p{L}{2}))?\\p{L}[\\p{L}\\p{M}\\d]*([&'][\\p{L}\\p{M}]+)*")
            .arg(end),
        caseless);
    static const QHash<QString, QByteArray> marks{
        {QStringLiteral(","), "comma"}, {QStringLiteral("("), "bracket"}, {QStringLiteral(":"), "colon"}};
    std::vector<MealWord> words;
    // The first word counts as standing behind a stop.
    QByteArray mark = "stop";
    for (const QRegularExpressionMatch &found : piece.globalMatch(sentence)) {
        const QString typed = found.captured().toLower();
        if (found.hasCaptured(QStringLiteral("break"))) {
            // Of several marks in a row the last one stays: in "ham), eggs" the comma replaces the
            // stop of the bracket.
            mark = marks.value(typed, "stop");
            continue;
        }
        MealWord word{typed.toStdString(), found.capturedStart(), found.capturedEnd()};
        word.mark = std::exchange(mark, {});
        const std::vector<std::string> plain = SearchText::words(QString(typed).remove(QLatin1Char('-')));
        if (!plain.empty() && !typed.endsWith(QLatin1Char('\'')))
            word.text = plain.front();
        const double number =
            found.captured(QStringLiteral("number")).replace(QLatin1Char(','), QLatin1Char('.')).toDouble() /
            std::max(1., found.captured(QStringLiteral("divisor")).toDouble());
        if (number > 0 && !found.hasCaptured(QStringLiteral("share"))) // not "2% milk", nor "beer 0.0"
            word.number = number;
        word.hasAccent = std::any_of(typed.begin(), typed.end(), [](QChar c) { return c > QChar(0x7f); });
        // A word is plural if its last s or x was typed but is gone from the search form.
        word.isPlural = (typed.back() == QLatin1Char('s') || typed.back() == QLatin1Char('x')) &&
                        word.text.back() != typed.back().toLatin1();
        word.isOwner = typed.endsWith(QLatin1String("'s"));
        if (words.size() < 250) // nobody says more of a meal
            words.push_back(std::move(word));
    }
    return words;
}
