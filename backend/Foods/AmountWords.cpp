#include "AmountWords.h"

#include "SearchText.h"
#include "system/Storage/TabbedFile.h"

#include <algorithm>

AmountWords::AmountWords(const QString &file)
{
    static const QHash<QString, Role> roles{
        {QStringLiteral("number"), Number},  {QStringLiteral("g"), Gram},
        {QStringLiteral("ml"), Millilitre},  {QStringLiteral("size"), Size},
        {QStringLiteral("some"), Some},      {QStringLiteral("of"), Of},
        {QStringLiteral("and"), And},        {QStringLiteral("with"), With},
        {QStringLiteral("made of"), MadeOf}, {QStringLiteral("without"), Without},
        {QStringLiteral("or"), Or},          {QStringLiteral("story"), Story}};
    for (const QStringList &row : readTabbedFile(file)) {
        Phrase phrase{roles.value(row[0], Serving),
                      row.value(1).section(QLatin1Char(' '), 0, 0).toDouble()};
        if (phrase.role == Serving) {
            phrase.serving = row[0];
            phrase.isVolume = row.value(1).endsWith(QLatin1String(" ml"));
        }
        phrase.isEnglish = true;
        add(row.value(2), phrase);
        phrase.isEnglish = false;
        phrase.isFrench = true;
        add(row.value(3), phrase);
    }
}

void AmountWords::add(const QString &wordings, const Phrase &phrase)
{
    for (const QString &wording : wordings.split(QStringLiteral(", "), Qt::SkipEmptyParts)) {
        QByteArray key;
        QString parted = wording;
        for (const QString &word :
             parted.replace(QLatin1Char('\''), QStringLiteral("' ")).split(QLatin1Char(' '))) {
            if (word.isEmpty())
                continue;
            const std::string text = word.endsWith(QLatin1Char('\'')) ? word.toStdString()
                                                                      : SearchText::words(word).front();
            key += (key.isEmpty() ? "" : " ") + QByteArray::fromStdString(text);
        }
        const auto known = m_phrases.find(key);
        if (known != m_phrases.end()) { // the same word in both languages
            known->isFrench = known->isEnglish = false;
            continue;
        }
        m_phrases.insert(key, phrase)->hasAccent =
            std::any_of(wording.begin(), wording.end(), [](QChar c) { return c > QChar(0x7f); });
    }
}

const AmountWords::Phrase *AmountWords::find(const std::string &words) const
{
    const auto found = m_phrases.constFind(QByteArray::fromRawData(words.data(), qsizetype(words.size())));
    return found == m_phrases.constEnd() ? nullptr : &*found;
}
