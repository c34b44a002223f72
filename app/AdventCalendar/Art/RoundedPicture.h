#pragma once

#include "TovuKoviUIKit/Kit/Picture.h"

// A picture that is seen through round-cornered windows, or through a single one as large as it is.
class RoundedPicture : public Picture
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(qreal radius MEMBER m_radius NOTIFY lookChanged)
    Q_PROPERTY(QList<QRectF> places MEMBER m_places NOTIFY lookChanged)
public:
    explicit RoundedPicture(QQuickItem *parent = nullptr);

    void paint(QPainter &painter) const override;

private:
    qreal m_radius = 0;
    QList<QRectF> m_places;
};
