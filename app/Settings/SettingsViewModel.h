/*
 * Declares the struct of texts and the view model that hands it to QML as one property with one
 * change signal. The view model owns the current texts and replaces them as a whole, so a view
 * never sees old and new values mixed.
 */
#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// All values that the settings show, as texts in the user's units. What was never answered is empty.
struct SettingsTexts
{
    // As a gadget it is passed to QML by value and has no signals of its own; changes are
    // announced by the object that holds it. A text needs both a member and a property of the same
    // name to reach QML.
    Q_GADGET
    QML_VALUE_TYPE(settingsTexts)
    Q_PROPERTY(QString gender MEMBER gender)
    Q_PROPERTY(QString age MEMBER age)
    Q_PROPERTY(QString height MEMBER height)
    Q_PROPERTY(QString activity MEMBER activity)
    Q_PROPERTY(QString trainings MEMBER trainings)
    Q_PROPERTY(QString goal MEMBER goal)
    Q_PROPERTY(QString targetWeight MEMBER targetWeight)
    Q_PROPERTY(QString targetCaution MEMBER targetCaution)
    Q_PROPERTY(QString dueDate MEMBER dueDate)
    Q_PROPERTY(QString caloriesTitle MEMBER caloriesTitle)
    Q_PROPERTY(QString calories MEMBER calories)
    Q_PROPERTY(QString macros MEMBER macros)
    Q_PROPERTY(QString burnedCaloriesTitle MEMBER burnedCaloriesTitle)
    Q_PROPERTY(QString burnedCalories MEMBER burnedCalories)
    Q_PROPERTY(QString steps MEMBER steps)
    Q_PROPERTY(QString water MEMBER water)
    Q_PROPERTY(QString diet MEMBER diet)
    Q_PROPERTY(QString meals MEMBER meals)
    Q_PROPERTY(QString exclusions MEMBER exclusions)
    Q_PROPERTY(QString energyUnit MEMBER energyUnit)
    Q_PROPERTY(QString weightUnit MEMBER weightUnit)
    Q_PROPERTY(QString volumeUnit MEMBER volumeUnit)
    Q_PROPERTY(QString distanceUnit MEMBER distanceUnit)
    Q_PROPERTY(QString heightUnit MEMBER heightUnit)

public:
    QString gender, age, height, activity, trainings;
    QString goal, targetWeight, targetCaution, dueDate;
    QString caloriesTitle, calories, macros, burnedCaloriesTitle, burnedCalories, steps, water;
    QString diet, meals, exclusions;
    QString energyUnit, weightUnit, volumeUnit, distanceUnit, heightUnit;

    // The defaulted comparison covers every member, so a new text takes part in the check in
    // reload without further work.
    bool operator==(const SettingsTexts &) const = default;
};

// What the settings show. It follows the records, the health data and the units by itself.
class SettingsViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(SettingsTexts texts READ texts NOTIFY textsChanged)
    Q_PROPERTY(QString appVersion READ appVersion CONSTANT)

public:
    explicit SettingsViewModel(QObject *parent = nullptr);

    // The reference leads to the member that reload overwrites; copy it to keep older texts for a
    // comparison.
    const SettingsTexts &texts() const { return m_texts; }
    static QString appVersion();

Q_SIGNALS:
    // Sent after the new texts are in place, and not for those read at construction.
    void textsChanged();

private:
    void reload();

    SettingsTexts m_texts;
};
