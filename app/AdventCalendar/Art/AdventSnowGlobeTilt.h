#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// How a snow globe is held: tilted from -1 to 1 in both directions, softly following where it is aimed at,
// and how much its snow is whirled up.
class AdventSnowGlobeTilt : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(qreal x READ x NOTIFY changed)
    Q_PROPERTY(qreal y READ y NOTIFY changed)
    // The time of the snow, in seconds; it runs fast while the snow whirls.
    Q_PROPERTY(qreal snowTime READ snowTime NOTIFY changed)
public:
    using QObject::QObject;

    qreal x() const { return m_x; }
    qreal y() const { return m_y; }
    qreal snowTime() const { return m_snowTime; }

    // Beyond 1 it isn't tilted further.
    Q_INVOKABLE void aim(qreal x, qreal y);
    Q_INVOKABLE void shake();
    Q_INVOKABLE void advance(qreal seconds);
    // Level again, at once.
    Q_INVOKABLE void level();

Q_SIGNALS:
    void changed();

private:
    qreal m_x = 0;
    qreal m_y = 0;
    qreal m_targetX = 0;
    qreal m_targetY = 0;
    qreal m_whirl = 0;
    qreal m_snowTime = 0;
};
