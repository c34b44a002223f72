#pragma once

#include <QList>
#include <QObject>
#include <QtQml/qqmlregistration.h>
#include <optional>

// Where the pages of a recap lie, one below the other, and where a scroll comes to rest.
class RecapPaging : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // Of the window; a page is at least as high.
    Q_PROPERTY(qreal viewport MEMBER viewport NOTIFY changed)
    Q_PROPERTY(QList<qreal> heights MEMBER heights NOTIFY changed)
    // The page that isn't left by chance; -1 for none.
    Q_PROPERTY(int guarded MEMBER guarded NOTIFY changed)
public:
    // A drag as it was when the finger left.
    struct Drag
    {
        qreal start = 0;       // where it began
        qreal now = 0;         // where it was let go
        qreal restBefore = 10; // seconds that nothing had moved when it began
    };

    using QObject::QObject;

    Q_INVOKABLE qreal top(int page) const;
    // Where the foot of a page meets the foot of the window.
    Q_INVOKABLE qreal end(int page) const;
    Q_INVOKABLE bool isLong(int page) const { return end(page) > top(page) + 1; }
    // The page that counts as the present one.
    Q_INVOKABLE int pageAt(qreal y) const;
    // The last page that begins at or above a height, and how far the next one has come in, from 0 to 1.
    Q_INVOKABLE int pageAbove(qreal y) const;
    Q_INVOKABLE qreal turned(qreal y) const;

    // `momentum`: where the drag would come to rest by itself.
    qreal target(const Drag &drag, qreal momentum) const;
    Q_INVOKABLE qreal target(qreal start, qreal now, qreal momentum, qreal restBefore) const
    {
        return target({start, now, restBefore}, momentum);
    }

    qreal viewport = 0;
    QList<qreal> heights;
    int guarded = -1;

Q_SIGNALS:
    void changed();

private:
    int count() const { return int(heights.size()); }
    bool mayLeaveGuarded(const Drag &drag, qreal end) const;
};
