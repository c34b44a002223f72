#pragma once

#include <QDate>
#include <QObject>
#include <QtQml/qqmlregistration.h>

// A weigh-in that is being told, for a day.
class UpdateWeightViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QDate day MEMBER m_day WRITE setDay NOTIFY dayChanged) // today when it is not set
    Q_PROPERTY(QString title READ title NOTIFY titleChanged)
    // In kilograms: what was weighed on that day, else last before it
    Q_PROPERTY(double weight READ weight NOTIFY dayChanged)
    // What was logged is the weight that the plan led to.
    Q_PROPERTY(bool reachesTarget READ reachesTarget NOTIFY logged)
    // What was logged is the first weight that is too low.
    Q_PROPERTY(QString caution READ caution NOTIFY logged)

public:
    explicit UpdateWeightViewModel(QObject *parent = nullptr);

    void setDay(const QDate &day);
    QString title() const;
    double weight() const;

    // False when it could not be stored.
    Q_INVOKABLE bool log(double kilograms);
    bool reachesTarget() const { return m_reachesTarget; }
    const QString &caution() const { return m_caution; }

Q_SIGNALS:
    void dayChanged();
    void titleChanged();
    void logged();

private:
    QDate m_day;
    bool m_reachesTarget = false;
    QString m_caution;
};
