#pragma once

#include <QObject>
#include <QQmlEngine>

// Whose data the next start shows.
class MockProfilePickerViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // Of each profile: id, title, subtitle.
    Q_PROPERTY(QVariantList profiles READ profiles CONSTANT)

public:
    using QObject::QObject;

    static QVariantList profiles();

    // Keeps the choice, the user's own data without an id, and ends the program. False, and nothing happens,
    // when the choice could not be stored.
    Q_INVOKABLE static bool quitFor(const QString &profileId);
};
