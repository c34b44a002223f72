#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// The latest weigh-in, and the way to a new one.
class WeightCardViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // Empty as long as nothing was weighed
    Q_PROPERTY(QString weight READ weight NOTIFY changed)
    Q_PROPERTY(QString unit READ unit NOTIFY changed)
    Q_PROPERTY(QString date READ date NOTIFY changed)
    Q_PROPERTY(QString target READ target NOTIFY changed)

public:
    explicit WeightCardViewModel(QObject *parent = nullptr);

    QString weight() const;
    static QString unit();
    QString date() const;
    static QString target();

    // In the user's unit, for today. False when it could not be stored.
    Q_INVOKABLE static bool log(double weight);

Q_SIGNALS:
    void changed();
};
