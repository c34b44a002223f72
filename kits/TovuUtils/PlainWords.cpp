/*
 * Splits text into lower-case words without accents, by decomposing letters and turning everything
 * that is no part of a word into blanks.
 */
#include "PlainWords.h"

QStringList plainWords(const QString &text)
{
    QString plain;
    for (const char32_t letter : text.normalized(QString::NormalizationForm_D).toLower().toUcs4()) {
        // Decomposition made é an e and a separate accent, which is dropped here.
        if (QChar::category(letter) == QChar::Mark_NonSpacing)
            continue;
        if (letter == U'œ')
            plain += QStringLiteral("oe");
        else if (letter == U'æ')
            plain += QStringLiteral("ae");
        else if (QChar::isLetterOrNumber(letter) || QChar::category(letter) == QChar::Mark_SpacingCombining)
            plain += QStringView(QChar::fromUcs4(letter));
        else
            plain += QLatin1Char(' ');
    }
    return plain.split(QLatin1Char(' '), Qt::SkipEmptyParts);
}
