#include "MealWords.h"

#include "backend/Foods/SearchText.h"

#include <QFile>
#include <QRegularExpression>

namespace {

constexpr size_t longestPhrase = 5;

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

} // namespace

std::vector<MealWord> MealWord::of(const QString &sentence)
{
    // A share ("2% milk") belongs to the food, a number before or behind "x" counts. The time of day,
    // energy and the numbers of a list count nothing.
    static const QRegularExpression piece(
        QStringLiteral("(?<end>(?<![\\d.,/])\\d{1,2}(:\\d{2}(\\s?[ap]m)?|\\s?[ap]m|\\s?h(\\s?\\d{2})?)\\b"
                       "|\\bat\\s\\d{1,2}(?=\\s\\D)(?!\\s(g|ml|kg|oz)\\b)"
                       "|\\d+\\s?(kcal|cal|calories?|kj)\\b|(?<=^|\\s)\\d{1,2}[.)](?=\\s)|(?<=^|\\s)[-–—](?="
                       "\\s)|[,;:!?\\n•]"
                       "|\\.(?=\\s*($|\\p{Lu}|\\n)))"
                       "|(?<without>\\bw/o\\b)|(?<with>\\bw/)"
                       "|(?<thousands>[1-9]\\d{0,2}[.,]\\d{3})(?=\\s?(g|gr|grams?|grammes?|ml)\\b)"
                       "|(?<share>\\d+([.,]\\d+)?)\\s?%"
                       "|(?<times>[x×]\\s?(?=\\d)|(?<=\\d)\\s?[x×](?![\\p{L}]))"
                       "|(?<cheeses>4(?=\\s+fromages))"
                       "|(?<number>\\d+\\s?/\\s?\\d+|\\d+([.,]\\d+)?|[½¼¾⅓⅔])"
                       "|(?<elided>\\b([cdjlmnst]|qu)['’])(?=\\p{L}|$)"
                       "|(?<word>[\\p{L}\\p{M}]+(['’][\\p{L}\\p{M}]+)*)"
                       "|(?<or>(?<=\\d)\\s?[-–]\\s?(?=\\d))"
                       "|(?<and>[&+])"),
        QRegularExpression::UseUnicodePropertiesOption | QRegularExpression::CaseInsensitiveOption);
    std::vector<MealWord> words;
    bool beginsClause = true;
    bool beginsPart = false;
    bool beginsList = false;
    bool isTimes = false;
    for (auto match = piece.globalMatch(sentence); match.hasNext();) {
        const QRegularExpressionMatch found = match.next();
        const auto has = [&found](const char *name) { return found.capturedLength(QLatin1String(name)) > 0; };
        if (has("times")) {
            isTimes = true;
            continue;
        }
        if (has("end")) {
            beginsClause = true;
            beginsPart |= found.captured() != QLatin1String(",");
            beginsList = found.captured() == QLatin1String(":");
            continue;
        }
        MealWord word{
            {},    found.capturedStart(), found.capturedEnd(), {},        std::exchange(isTimes, false),
            false, beginsClause,          beginsPart,          beginsList};
        if (has("cheeses")) // a pizza's
            word.text = "quatre";
        else if (has("without"))
            word.text = "without";
        else if (has("with"))
            word.text = "with";
        else if (has("thousands"))
            word.number = found.captured("thousands").remove(QRegularExpression("[.,]")).toDouble();
        else if (has("number"))
            word.number = numberOf(found.captured().remove(QLatin1Char(' ')));
        else if (has("elided"))
            word.text = found.captured().toLower().replace(QChar(0x2019), QLatin1Char('\'')).toStdString();
        else if (has("and"))
            word.text = "and";
        else if (has("or"))
            word.text = "or";
        else if (const auto all =
                     SearchText::words(has("share") ? found.captured("share") : found.captured());
                 !all.empty()) {
            word.text = all.front();
            const QString typed = found.captured();
            word.hasAccent = std::any_of(typed.begin(), typed.end(),
                                         [](QChar c) { return c > QChar(0x7f) && c.isLetter(); });
        }
        if (word.number || !word.text.empty()) {
            words.push_back(std::move(word));
            beginsClause = beginsPart = beginsList = false;
        }
    }
    return words;
}

const AmountWords::Phrase *phraseAt(const AmountWords &amounts, const std::vector<MealWord> &words,
                                    size_t first, size_t *length)
{
    const AmountWords::Phrase *longest = nullptr;
    std::string key;
    bool hasAccent = false;
    for (size_t i = first; i < words.size() && i < first + longestPhrase; ++i) {
        if (words[i].number || (i > first && words[i].beginsClause))
            break;
        key += (key.empty() ? "" : " ") + words[i].text;
        hasAccent |= words[i].hasAccent;
        const AmountWords::Phrase *found = amounts.find(key);
        // "Thé" isn't the article, and "maïs" no "mais".
        if (found && (found->hasAccent || !hasAccent)) {
            longest = found;
            *length = i - first + 1;
        }
    }
    return longest;
}
