/*
 * Counts and cuts texts at grapheme boundaries instead of at UTF-16 units.
 */
#include "Characters.h"

#include <QTextBoundaryFinder>

int Characters::count(const QString &text)
{
    QTextBoundaryFinder finder(QTextBoundaryFinder::Grapheme, text);
    int characters = 0;
    while (finder.toNextBoundary() > 0)
        ++characters;
    return characters;
}

QString Characters::shortened(const QString &text, int most)
{
    QTextBoundaryFinder finder(QTextBoundaryFinder::Grapheme, text);
    qsizetype end = 0;
    for (int i = 0; i < most && end >= 0; ++i)
        end = finder.toNextBoundary();
    // Spaces at the cut go, too: "Green tea" shortened to 6 becomes "Green…".
    return end < 0 || end == text.size() ? text : text.first(end).trimmed() + QChar(0x2026);
}
