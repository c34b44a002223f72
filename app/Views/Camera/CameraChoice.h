#pragma once

#include "system/Camera/CameraSource.h"

#include <QMediaDevices>
#include <QtQml/qqmlregistration.h>

// Which camera the user wants, out of those that are there now.
class CameraChoice : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QStringList names READ names NOTIFY changed)
    Q_PROPERTY(int current READ current NOTIFY changed) // -1: there is none
    Q_PROPERTY(QString currentName READ currentName NOTIFY changed)

public:
    explicit CameraChoice(QObject *parent = nullptr);

    QStringList names() const;
    int current() const;
    QString currentName() const { return names().value(current()); }
    Q_INVOKABLE void choose(int index);

Q_SIGNALS:
    void changed();

private:
    QMediaDevices m_devices;
};
