/*
 * Reads two tables into lookups from a wording to its Phrase, one for English and one for French.
 * The constructor makes a Phrase of each row, and add() files it under every wording of that row,
 * in the form that keyOf() gives it. find() and is() don't bring words into this form; their
 * callers must. Nothing changes after construction, so the pointers from find() hold as long as
 * the object.
 */
#include "AmountWords.h"

#include "SearchText.h"
#include "system/Storage/TabbedFile.h"

#include <QRegularExpression>
#include <algorithm>

AmountWords::AmountWords(const QString &folder)
{
    static const QHash<QString, Role> roles{{QStringLiteral("number"), Number},
                                            {QStringLiteral("g"), Gram},
                                            {QStringLiteral("ml"), Millilitre},
                                            {QStringLiteral("size"), Size},
                                            {QStringLiteral("kcal"), Kilocalorie},
                                            {QStringLiteral("never"), Never},
                                            {QStringLiteral("state"), State},
                                            {QStringLiteral("some"), Some},
                                            {QStringLiteral("of"), Of},
                                            {QStringLiteral("in"), In},
                                            {QStringLiteral("taste"), Taste},
                                            {QStringLiteral("and"), And},
                                            {QStringLiteral("with"), With},
                                            {QStringLiteral("made of"), MadeOf},
                                            {QStringLiteral("without"), Without},
                                            {QStringLiteral("except"), Without},
                                            {QStringLiteral("or"), Or},
                                            {QStringLiteral("avoided"), Avoided},
                                            {QStringLiteral("beside"), Beside},
                                            {QStringLiteral("share"), Share},
                                            {QStringLiteral("story"), Story},
                                            {QStringLiteral("others"), Others},
                                            {QStringLiteral("me"), Me}};
    for (const QStringList &row : readTabbedFile(folder + QStringLiteral("/amounts.tsv"))) {
        const QString &value = row[1];
        // A first column that isn't among the roles is the name of a serving. The number ends at
        // the first blank: "240 ml" gives 240 and a volume, "~3" gives 3 and is rough.
        Phrase phrase{roles.value(row[0], Serving),
                      QString(value).remove(QLatin1Char('~')).section(QLatin1Char(' '), 0, 0).toDouble()};
        phrase.isRough = value.startsWith(QLatin1Char('~'));
        phrase.name = row[0];
        phrase.isVolume = value.endsWith(QLatin1String(" ml"));
        phrase.isAdded = value.startsWith(QLatin1Char('+'));
        // "1/#" gives 0 others and "1/#+1" gives 1. Even 0 differs from the empty optional of all
        // other rows.
        if (value.startsWith(QLatin1String("1/#")))
            phrase.others = value.mid(3).toInt();
        // value() gives an empty text where a column is missing, so such a row adds nothing in
        // that language.
        add(phrase, row.value(2), false);
        add(phrase, row.value(3), true);
    }
    // Here the language comes first; whatever isn't "fr" is filed as English.
    for (const QStringList &row : readTabbedFile(folder + QStringLiteral("/talk.tsv")))
        add({Story, 0, QStringLiteral("story")}, row[1], row[0] == QLatin1String("fr"));
}

// The first phrase of a key stays, and later ones can only add the accent. So the order of the
// rows counts, and amounts go before talk. The phrase is a copy, since the accent is set anew for
// each wording.
void AmountWords::add(Phrase phrase, const QString &wordings, bool french)
{
    for (const QString &wording : wordings.split(QStringLiteral(", "), Qt::SkipEmptyParts)) {
        phrase.hasAccent =
            std::any_of(wording.begin(), wording.end(), [](QChar c) { return c > QChar(0x7f); });
        const QByteArray key = QByteArray::fromStdString(keyOf(wording));
        const auto known = m_phrases[french].find(key);
        if (known == m_phrases[french].end())
            m_phrases[french].insert(key, phrase);
        else
            known->hasAccent |= phrase.hasAccent; // "cas" and "càs"
    }
}

std::string AmountWords::keyOf(const QString &wording)
{
    std::string key;
    // "D'un", but "don't"
    static const QRegularExpression joint(QStringLiteral("\\b(\\w|qu)'"));
    // The blank behind the apostrophe parts the words: "qu'une" becomes "qu'" and "une".
    const QString parted = QString(wording).replace(joint, QStringLiteral("\\1' "));
    for (const QString &word : parted.split(QLatin1Char(' '), Qt::SkipEmptyParts)) {
        const std::vector<std::string> plain = SearchText::words(word);
        // Marks are kept as they are written, so "d'" doesn't become the same key as "d"; other
        // words take their plain form.
        const bool isMark = plain.size() != 1 || !word.back().isLetterOrNumber(); // "+", "#", "d'"
        key += (key.empty() ? "" : " ") + (isMark ? word.toStdString() : plain.front());
    }
    return key;
}

const AmountWords::Phrase *AmountWords::find(const std::string &words, bool french) const
{
    const auto &phrases = m_phrases[french];
    // Borrows the bytes instead of copying them, which will do for a lookup but not for a key that
    // is kept.
    const auto found = phrases.constFind(QByteArray::fromRawData(words.data(), qsizetype(words.size())));
    return found == phrases.constEnd() ? nullptr : &*found;
}

bool AmountWords::is(const std::string &word, Role role) const
{
    return std::any_of(m_phrases.begin(), m_phrases.end(), [&](const auto &phrases) {
        const auto found = phrases.constFind(QByteArray::fromStdString(word));
        return found != phrases.constEnd() && found->role == role;
    });
}
