/*
 * Strips all but digits and a few separators from the input and keeps the cursor behind the same
 * characters.
 */
#include "FiguresValidator.h"

#include <QRegularExpression>

QValidator::State FiguresValidator::validate(QString &input, int &cursor) const
{
    static const QRegularExpression others(QStringLiteral("[^0-9.,:hH/ -]"));
    const QString before = input.left(cursor).remove(others);
    input = before + input.mid(cursor).remove(others);
    cursor = int(before.size());
    return Acceptable;
}
