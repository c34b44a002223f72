#include "SearchText.h"

#include <QList>
#include <algorithm>
#include <array>

namespace {

bool endsWith(const std::string &word, std::string_view ending)
{
    return word.size() > ending.size() &&
           std::string_view(word).substr(word.size() - ending.size()) == ending;
}

// English and French plurals, as far as a food has one. What counts is that both forms become the same.
void makeSingular(std::string &word)
{
    if (word.size() < 4)
        return;
    if (endsWith(word, "ies") && word.size() > 4) { // "pies" have a pie
        word.replace(word.size() - 3, 3, "y");      // berries
    } else if (endsWith(word, "oes") || endsWith(word, "shes") || endsWith(word, "ches") ||
               endsWith(word, "sses") || endsWith(word, "xes")) {
        word.resize(word.size() - 2);
    } else if (endsWith(word, "eaux") || endsWith(word, "oux")) {
        word.pop_back(); // gateaux, choux
    } else if (word.back() == 's' && !endsWith(word, "ss") && !endsWith(word, "us")) {
        word.pop_back();
    }
    if (endsWith(word, "che") || endsWith(word, "sse"))
        word.pop_back(); // quiche and saucisse, as in quiches and saucisses
    if (endsWith(word, "ie") && word.size() > 3)
        word.replace(word.size() - 2, 2, "y"); // cookie, as in cookies
}

// In the order of the alphabet
constexpr std::array<std::string_view, 19> fillers{"a",  "and", "au", "aux", "avec", "de",  "du",
                                                   "en", "et",  "in", "la",  "le",   "les", "of",
                                                   "on", "or",  "un", "une", "with"};

// A finger that slips hits the next key, and who doesn't know a spelling writes what sounds alike. Any other
// letter makes another word: "baileys" isn't barley.
bool areMixedUp(char a, char b)
{
    static constexpr std::string_view alike[] = {"aeiouy", "ckqsxz", "fv", "gj", "dt", "bp", "mn"};
    static constexpr std::string_view keys[] = {"qwertyuiop", "asdfghjklm", "zxcvbnm",
                                                "azerty",     "qsdf",       "wxcvbn"};
    return std::any_of(std::begin(alike), std::end(alike),
                       [=](std::string_view group) {
                           return group.find(a) != group.npos && group.find(b) != group.npos;
                       }) ||
           std::any_of(std::begin(keys), std::end(keys), [=](std::string_view row) {
               const size_t at = row.find(a);
               return at != row.npos &&
                      ((at > 0 && row[at - 1] == b) || (at + 1 < row.size() && row[at + 1] == b));
           });
}

} // namespace

std::vector<std::string> SearchText::words(const QString &text)
{
    // Most names are plain ASCII; only the others need the slow way.
    const bool plain = std::all_of(text.begin(), text.end(), [](QChar c) { return c.unicode() < 0x80; });
    QString folded = text;
    if (!plain) // « pâté » isn't « pâtes »
        folded = folded.replace(QStringLiteral("pâté"), QStringLiteral("patee"), Qt::CaseInsensitive)
                     .normalized(QString::NormalizationForm_KD);
    if (!plain) {
        folded.replace(QChar(0x153), QStringLiteral("oe")).replace(QChar(0x152), QStringLiteral("oe"));
        folded.replace(QChar(0xe6), QStringLiteral("ae")).replace(QChar(0xc6), QStringLiteral("ae"));
    }
    constexpr QChar acute(0x301);
    std::vector<std::string> words;
    std::string word;
    const auto finish = [&] {
        if (word.empty())
            return;
        makeSingular(word);
        words.push_back(std::move(word));
        word.clear();
    };
    for (const QChar c : std::as_const(folded)) {
        if (c.isMark() || c == QLatin1Char('\'') || c == QChar(0x2019)) {
            // An accent, or what joins: "kellogg's". After one letter it parts: "d'orange".
            if (!c.isMark() && word.size() == 1)
                finish();
            // The only two foods that an accent tells apart: "pâté" and "pâtes".
            if (c == acute && word == "pate")
                word = "patee";
        } else if (c == QLatin1Char('&') && !word.empty() && word.size() <= 2) {
            continue; // "m&ms", "pb&j"
        } else if (c.isLetterOrNumber()) {
            const QChar small = c.toLower();
            if (small.unicode() < 0x80)
                word += char(small.unicode());
            else
                word += QString(small).toStdString();
        } else {
            finish();
        }
    }
    finish();
    return words;
}

bool SearchText::isFiller(const std::string &word)
{
    return (word.size() == 1 && !std::isdigit(static_cast<unsigned char>(word[0]))) ||
           std::binary_search(fillers.begin(), fillers.end(), word);
}

bool SearchText::beginsFiller(const std::string &word)
{
    const auto next = std::lower_bound(fillers.begin(), fillers.end(), word);
    return next != fillers.end() && next->substr(0, word.size()) == word;
}

std::vector<std::string> SearchText::tellingWords(const QString &text)
{
    std::vector<std::string> all = words(text);
    std::vector<std::string> telling;
    std::copy_if(all.begin(), all.end(), std::back_inserter(telling),
                 [](const auto &word) { return !isFiller(word); });
    return telling.empty() ? all : telling;
}

std::string SearchText::inEnglish(const std::string &word)
{
    return word == "pate" ? "patee" : word;
}

int SearchText::slips(std::string_view typed, std::string_view meant, int most)
{
    constexpr int longest = 32;
    const int rows = int(typed.size());
    const int columns = int(meant.size());
    constexpr int mostDoubled = 2;
    if (std::abs(rows - columns) > most + mostDoubled || rows > longest || columns > longest)
        return most + 1;
    std::array<std::array<int, longest + 1>, 3> table; // the row before the last, the last, this one
    for (int column = 0; column <= columns; ++column)
        table[1][size_t(column)] = column;
    for (int row = 1; row <= rows; ++row) {
        auto &now = table[2];
        const auto &last = table[1];
        now[0] = row;
        int best = row;
        for (int column = 1; column <= columns; ++column) {
            const auto at = size_t(column);
            const char a = typed[size_t(row - 1)];
            const char b = meant[at - 1];
            // Doubled or not is no slip: "brocolli".
            const bool isDoubled = row > 1 && a == typed[size_t(row - 2)];
            const bool isToBeDoubled = column > 1 && b == meant[at - 2];
            int steps = std::min({last[at] + !isDoubled, now[at - 1] + !isToBeDoubled,
                                  a == b ? last[at - 1] : last[at - 1] + 1 + !areMixedUp(a, b)});
            if (row > 1 && column > 1 && a == meant[at - 2] && typed[size_t(row - 2)] == b)
                steps = std::min(steps, table[0][at - 2] + 1);
            now[at] = steps;
            best = std::min(best, steps);
        }
        if (best > most)
            return most + 1;
        table[0] = table[1];
        table[1] = table[2];
    }
    return std::min(table[1][size_t(columns)], most + 1);
}
