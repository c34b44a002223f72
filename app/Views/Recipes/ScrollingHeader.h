#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// How the picture at the head of a page moves, blurs and fades while the page scrolls, and when its title
// has gone under the bar. Everything follows from the offset alone, however quick the scrolling is.
class ScrollingHeader : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(double offset MEMBER m_offset NOTIFY changed)
    // Of the row with the title, from the top.
    Q_PROPERTY(double titleHeight MEMBER m_titleHeight NOTIFY changed)
    Q_PROPERTY(double shift READ shift NOTIFY changed)     // of the picture, down
    Q_PROPERTY(double stretch READ stretch NOTIFY changed) // while the page is pulled
    Q_PROPERTY(double blur READ blur NOTIFY changed)
    Q_PROPERTY(double opacity READ opacity NOTIFY changed)
    Q_PROPERTY(bool showsBar READ showsBar NOTIFY changed)

public:
    using QObject::QObject;

    double shift() const;
    double stretch() const { return m_offset < 0 ? -m_offset : 0; }
    double blur() const;
    double opacity() const;
    bool showsBar() const;

Q_SIGNALS:
    void changed();

private:
    double m_offset = 0;
    double m_titleHeight = 0;
};
