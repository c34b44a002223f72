#pragma once

#include <QObject>
#include <QVariantMap>
#include <QtQml/qqmlregistration.h>

// A screen of any feature, by its name, and the properties that it opens with.
struct Route
{
    Q_GADGET
    QML_VALUE_TYPE(route)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QVariantMap properties MEMBER properties)

public:
    QString name;
    QVariantMap properties;

    bool operator==(const Route &) const = default;
};
