#pragma once

#include <QObject>
#include <QRectF>
#include <QtQml/qqmlregistration.h>

// Where the days of the calendar stand: five columns, with some days wider than one, so that every row is
// full.
class AdventMosaicLayout : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int days MEMBER m_days NOTIFY changed)
    Q_PROPERTY(qreal width MEMBER m_width NOTIFY changed)
    Q_PROPERTY(qreal spacing MEMBER m_spacing NOTIFY changed)
    Q_PROPERTY(QList<QRectF> places READ places NOTIFY changed)
    Q_PROPERTY(qreal height READ height NOTIFY changed)
public:
    using QObject::QObject;

    static constexpr int columns = 5;
    // How many columns each day takes.
    static QList<int> spans(int days);

    QList<QRectF> places() const;
    qreal height() const;

Q_SIGNALS:
    void changed();

private:
    qreal cell() const { return (m_width - (columns - 1) * m_spacing) / columns; }

    int m_days = 0;
    qreal m_width = 361;
    qreal m_spacing = 0;
};
