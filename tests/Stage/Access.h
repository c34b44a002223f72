#pragma once

#include "Ears.h"
#include "Keyboard.h"

#include <QTest>

// Whether a screen is there for everybody: for who doesn't see it, and for who has no mouse.
inline void verifyAccess(Hands &hands, const QString &screen)
{
    QStringList complaints;
    // Controls say how they stand a moment after somebody listens, and a page may still be filling.
    const auto isClear = [&](auto &&complain) {
        return QTest::qWaitFor([&] { return (complaints = complain()).isEmpty(); }, 1500);
    };
    if (isClear([&] { return Ears::complaints(hands.window()); }) &&
        isClear([&] { return Keyboard::complaints(hands); }))
        return;
    QFAIL(qPrintable(screen + QStringLiteral(":\n") + complaints.join(u'\n') + QStringLiteral("\nPicture: ") +
                     hands.keptPicture()));
}
