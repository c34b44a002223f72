#pragma once

#include <QObject>
#include <QVariantList>
#include <QtQml/qqmlregistration.h>

// What the kit's questions about the person offer, and where their answers go.
class ProfileAnswers : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    using QObject::QObject;

    // As options of a KoviOnboardingStep, the stored one preselected.
    Q_INVOKABLE static QVariantList genders();
    // An empty text takes the answer back. False when it could not be stored.
    Q_INVOKABLE static bool saveGender(const QString &gender);
};
