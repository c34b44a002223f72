#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// What reaching the target weight means for the days that follow.
class TargetReachedViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // What the plan gave for a day until now, in kilocalories
    Q_PROPERTY(int energyBefore MEMBER m_energyBefore NOTIFY energyBeforeChanged)
    Q_PROPERTY(QString title READ title CONSTANT)
    Q_PROPERTY(QString text READ text NOTIFY energyBeforeChanged)

public:
    using QObject::QObject;

    static QString title();
    QString text() const;

Q_SIGNALS:
    void energyBeforeChanged();

private:
    int m_energyBefore = 0;
};
