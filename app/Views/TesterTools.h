#pragma once

#include <QObject>
#include <QQmlEngine>

// The ways into the tools for testers. In production none of them does anything.
class TesterTools : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool areAvailable READ areAvailable CONSTANT)
    // The made-up person whose data this run shows; empty for the user's own.
    Q_PROPERTY(QString mockProfile READ mockProfile CONSTANT)

public:
    using QObject::QObject;

    static bool areAvailable();
    static QString mockProfile();

    Q_INVOKABLE void presentDebugMenu();

Q_SIGNALS:
    void debugMenuRequested();
};
