#pragma once

#include "ProductDetailsViewModel.h"

// The two wheels that choose how much of a food, and in which serving. They stand on what is nearest to the
// quantity that is really held.
class QuantityWheels : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ProductDetailsViewModel *details READ details WRITE setDetails NOTIFY changed)
    Q_PROPERTY(QStringList quantities READ quantities NOTIFY servingChanged)
    Q_PROPERTY(QStringList servings READ servings NOTIFY changed)
    Q_PROPERTY(int quantityPlace READ quantityPlace NOTIFY changed)
    Q_PROPERTY(int servingPlace READ servingPlace NOTIFY changed)

public:
    using QObject::QObject;

    ProductDetailsViewModel *details() const { return m_details; }
    void setDetails(ProductDetailsViewModel *details);

    QStringList quantities() const;
    QStringList servings() const;
    int quantityPlace() const;
    int servingPlace() const;
    Q_INVOKABLE void pickQuantity(int place);
    // Another serving begins with 100 g or ml of it, or with one.
    Q_INVOKABLE void pickServing(int place);

Q_SIGNALS:
    void changed();
    void servingChanged();

private:
    struct Scale
    {
        double step;
        double most;
        double usual;
    };
    Scale scale() const;
    void follow();

    ProductDetailsViewModel *m_details = nullptr;
    bool m_isWeighed = false;
};
