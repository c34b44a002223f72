#pragma once

#include "Looks.h"

#include <QTest>

// Whether people can read all that a window says.
namespace Readable {

// Of what is seen: texts that are cut, run out of what they stand on or into one another, or are smaller than
// 12 points.
QStringList complaints(const QQuickWindow *window);
// Of the page in front, from its top to its end.
QStringList complaintsOfPage(QQuickWindow *window);

} // namespace Readable

inline void verifyReadable(QQuickWindow *window, const QString &screen)
{
    Looks::draw(window, QString::number(window->width()) + u'-' + QString::fromUtf8(QTest::currentDataTag()) +
                            u'-' + QString(screen).replace(u'/', u'.'));
    const QStringList complaints = Readable::complaintsOfPage(window);
    QVERIFY2(complaints.isEmpty(), qPrintable(screen + QStringLiteral(":\n") + complaints.join(u'\n')));
}
