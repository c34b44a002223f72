/*
 * Chooses an emoji and a colour for a food from its texts. Both lookups bring text into plain
 * words and pass phrases to match, which tries them against a table loaded once from a resource.
 * The key that matched can be stored with the food, and stored() later finds the same visual by
 * it, or falls back on the category. colorHex then derives the colour from the emoji, again with
 * the category as fallback.
 */
#include "FoodVisual.h"

#include "TovuUtils/PlainWords.h"
#include "system/Storage/TabbedFile.h"

#include <QHash>
#include <algorithm>

namespace {

// Built on the first call and never changed afterwards, so references and iterators into it stay
// valid. Each row needs three columns: category, emoji and the words, parted by a comma and a
// blank.
const QHash<QString, FoodVisual> &visualsByWord()
{
    static const QHash<QString, FoodVisual> visuals = [] {
        QHash<QString, FoodVisual> result;
        for (const QStringList &row : readTabbedFile(QStringLiteral(":/foods/emojis.tsv"))) {
            // A category name that isn't known becomes other, but the row keeps its emoji and its
            // words can still be found.
            const FoodVisual visual(fromRawText<FoodCategory>(row[0]).value_or(FoodCategory::other), row[1]);
            // One entry for each word, all with the row's visual. If a word stands in two rows,
            // the later row replaces the earlier.
            for (const QString &word : row[2].split(QStringLiteral(", ")))
                result.insert(word, visual);
        }
        return result;
    }();
    return visuals;
}

// Gives an empty string for an emoji in none of the groups; colorHex relies on that to fall back.
QString colorOf(const QString &emoji)
{
    // Literals side by side are joined without a separator, so the blank at the end of each piece
    // is needed: without it two emojis would become one entry that nothing matches.
    static constexpr std::pair<const char *, const char *> groups[] = {
        {"#A07553", "☕ 🌭 🌰 🍄 🍗 🍪 🍫 🍲 🐄 🐑 🥔 🥜 🥟 🥥 🥪 🦃 🦆 🦬 🧅 🫘 "
                    "🫙 "
                    "🫚"},
        {"#F76B15", "🌮 🌯 🍁 🍊 🍑 🍔 🍕 🍛 🍜 🍝 🍟 🍠 🍤 🎃 🥕 🥘 🥙 🥭 🫔"},
        {"#30A46C", "🌱 🌿 🍈 🍏 🍐 🍵 🥑 🥒 🥗 🥝 🥦 🥬 🫑 🫒 🫛"},
        {"#12A594", "🌴 🍙 🍣 🐙 🐚 🐟 💧 🦑 🦪 🧋"},
        {"#E5484D", "🌶 🍅 🍉 🍎 🍒 🍓 🍖 🥓 🥩 🥫 🦀 🦐 🦞"},
        {"#F5B300", "🌻 🌽 🌾 🍋 🍌 🍍 🍘 🍞 🍯 🍳 🍺 🍾 🍿 🥂 🥃 🥐 🥖 🥚 🥞 "
                    "🥣 "
                    "🥧 "
                    "🥨 "
                    "🥯 "
                    "🧀 "
                    "🧆 🧇 🧈 🫓"},
        {"#8E4EC6", "🍆 🍇 🍡 🍬 🍭 🍷 🫐 🫜"},
        {"#8B8D98", "🍚 🍽 🧂 🧄 🫗"},
        {"#E93D82", "🍦 🍩 🍮 🍰 🍹 🎂 🐖 🧁"},
        {"#3E63DD", "🍧 🍨 🍸 💊 🥛 🥤 🧃"}};
    static const QHash<QString, QString> colors = [] {
        QHash<QString, QString> result;
        for (const auto &[color, emojis] : groups) {
            for (const QString &one : QString::fromUtf8(emojis).split(QLatin1Char(' ')))
                result.insert(one, QString::fromLatin1(color));
        }
        return result;
    }();
    return colors.value(emoji);
}

// Every emoji returned here must stand in one of colorOf's groups, because colorHex has no further
// fallback after the category's emoji.
const char *emojiOf(FoodCategory category)
{
    switch (category) {
    case FoodCategory::beansAndLegumes:
        return "🫘";
    case FoodCategory::beverages:
        return "🥤";
    case FoodCategory::breadsAndCereals:
        return "🍞";
    case FoodCategory::dairy:
        return "🧀";
    case FoodCategory::eggs:
        return "🥚";
    case FoodCategory::fastFood:
        return "🍔";
    case FoodCategory::fishAndSeafood:
        return "🐟";
    case FoodCategory::fruit:
        return "🍎";
    case FoodCategory::meat:
        return "🥩";
    case FoodCategory::nutsAndSeeds:
        return "🥜";
    case FoodCategory::pastaRiceAndNoodles:
        return "🍝";
    case FoodCategory::salads:
        return "🥗";
    case FoodCategory::saucesSpicesAndSpreads:
        return "🫙";
    case FoodCategory::snacks:
        return "🍿";
    case FoodCategory::soups:
        return "🍲";
    case FoodCategory::sweets:
        return "🍰";
    case FoodCategory::vegetables:
        return "🥦";
    case FoodCategory::other:
        break;
    }
    // Outside the switch, which has no default, so that a compiler can warn about a category
    // without a case.
    return "🍽";
}

// Evens out a plural in "s" either way, the exact phrase first. With "eggs" in the table, "egg" is
// found as its second candidate; with "bread" in it, "breads" is found as its third. Other plurals
// need a word of their own in the table. The key returned is the table's spelling, not the
// phrase's, because stored() compares it exactly.
std::optional<FoodVisual::Match> match(const QString &phrase)
{
    QStringList candidates{phrase, phrase + QLatin1Char('s')};
    if (phrase.endsWith(QLatin1Char('s')))
        candidates.append(phrase.chopped(1));
    for (const QString &candidate : candidates) {
        const auto found = visualsByWord().constFind(candidate);
        if (found != visualsByWord().cend())
            return FoodVisual::Match{candidate, *found};
    }
    return std::nullopt;
}

} // namespace

FoodVisual::FoodVisual(FoodCategory foodCategory)
    : category(foodCategory), emoji(QString::fromUtf8(emojiOf(foodCategory)))
{
}

std::optional<FoodVisual> FoodVisual::stored(const std::optional<QString> &categoryValue,
                                             const std::optional<QString> &subCategoryValue)
{
    // The word decides over the stored category: the visual comes whole from the table, with the
    // category that its row has now. No plural is tried, as the stored word is expected to be a
    // key already.
    const auto byWord = visualsByWord().constFind(subCategoryValue.value_or(QString()));
    if (byWord != visualsByWord().cend())
        return *byWord;
    if (const auto known = fromRawText<FoodCategory>(categoryValue.value_or(QString())))
        return FoodVisual(*known);
    return std::nullopt;
}

std::optional<FoodVisual::Match> FoodVisual::lookup(const QStringList &subCategories)
{
    for (const QString &text : subCategories) {
        // The whole text is one phrase here, however many words it has, so keys of more than three
        // words can be found this way but not by the lookup of a name.
        if (const auto found = match(plainWords(text).join(QLatin1Char(' '))))
            return found;
    }
    return std::nullopt;
}

std::optional<FoodVisual::Match> FoodVisual::lookup(const QString &name)
{
    const QStringList words = plainWords(name);
    QStringList phrases;
    // Every run of one to three neighbouring words: "grilled chicken breast" gives three single
    // words, two pairs and the full name. A name without words gives no phrases and ends in
    // nullopt.
    for (qsizetype length = 1; length <= std::min<qsizetype>(words.size(), 3); ++length) {
        for (qsizetype first = 0; first + length <= words.size(); ++first)
            phrases.append(words.mid(first, length).join(QLatin1Char(' ')));
    }
    // Longest means characters, not words: after the full name come "grilled chicken" (15),
    // "chicken breast" (14), then "grilled" and "chicken" (7 each) and "breast" (6). The sort is
    // stable, so among equals the phrase with fewer words comes first, then the one further left.
    std::stable_sort(phrases.begin(), phrases.end(),
                     [](const QString &one, const QString &other) { return one.size() > other.size(); });
    for (const QString &phrase : phrases) {
        if (const auto found = match(phrase))
            return found;
    }
    return std::nullopt;
}

QString FoodVisual::colorHex() const
{
    // An emoji that has no colour of its own takes the one of its category, so a new emoji in the
    // table of words still gets a background.
    const QString own = colorOf(emoji);
    return own.isEmpty() ? colorOf(QString::fromUtf8(emojiOf(category))) : own;
}
