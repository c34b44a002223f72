#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// What reaching the target weight means for the days that follow.
class TargetReachedViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString title READ title CONSTANT)
    Q_PROPERTY(QString text READ text CONSTANT)

public:
    using QObject::QObject;

    static QString title();
    static QString text();
};
