#pragma once

#include "DesignSystem/Painting/PaintedItem.h"

#include <QColor>
#include <QtQml/qqmlregistration.h>

// One of the application's pictures by its name, sharp at any size: Picture { name: "Home/glass-full" }.
// Names that are mere symbols show theirs, and need a tint.
class Picture : public PaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString name READ name WRITE setName NOTIFY nameChanged)
    // Draws everything in this one colour, light parts fainter.
    Q_PROPERTY(QColor tint MEMBER m_tint NOTIFY lookChanged)
    // Covers the whole item and cuts off what lies outside, instead of fitting in.
    Q_PROPERTY(bool fills MEMBER m_fills NOTIFY lookChanged)
    // Where the item is wider than the drawing, shows all of that at the right, and its edges reach to the
    // sides.
    Q_PROPERTY(bool spreads MEMBER m_spreads NOTIFY lookChanged)
    // What a drawing that fills its frame stands on: the colour of its corner
    Q_PROPERTY(QColor ground READ ground NOTIFY lookChanged)
    // Shows that ground dark, in its hue: what a drawing marks with the class "ground".
    Q_PROPERTY(bool darkGround MEMBER m_darkGround NOTIFY lookChanged)
    // Of the item's corners
    Q_PROPERTY(qreal radius MEMBER m_radius NOTIFY lookChanged)

public:
    using PaintedItem::PaintedItem;

    QString name() const { return m_name; }
    void setName(const QString &name);
    QColor ground() const;
    // The file of a picture; empty when there is none.
    static QString file(const QString &name);

Q_SIGNALS:
    void nameChanged();
    void lookChanged();

protected:
    void paint(QPainter &painter) const override;

private:
    void paintSymbol(QPainter &painter) const;
    QByteArray drawing() const;

    QString m_name;
    QString m_file;
    QColor m_tint;
    bool m_fills = false;
    bool m_spreads = false;
    bool m_darkGround = false;
    qreal m_radius = 0;
};
