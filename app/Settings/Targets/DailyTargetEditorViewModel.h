#pragma once

#include "Models/User/DailyTarget.h"

#include <QQmlEngine>

// A daily target on its way to a value of the user's own. Numbers are compared as they are shown: what reads
// like the recommendation is the recommendation.
class DailyTargetEditorViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // "calories", "burnedCalories", "steps" or "water"; to be set first.
    Q_PROPERTY(QString target READ target WRITE setTarget NOTIFY targetChanged)
    Q_PROPERTY(QString title READ title NOTIFY targetChanged)
    Q_PROPERTY(QString unit READ unit NOTIFY targetChanged)
    Q_PROPERTY(QString footnote READ footnote NOTIFY targetChanged)
    Q_PROPERTY(QString input READ input NOTIFY inputChanged)
    Q_PROPERTY(QString text READ text NOTIFY inputChanged)
    Q_PROPERTY(bool isEmpty READ isEmpty NOTIFY inputChanged)
    Q_PROPERTY(bool canSave READ canSave NOTIFY inputChanged)

public:
    using QObject::QObject;

    // In force, recommended, and the least that is accepted, as things stand now.
    static DailyTargetValues values(DailyTarget target);

    QString target() const { return rawText(m_target); }
    void setTarget(const QString &target);
    QString title() const { return ::title(m_target); }
    QString unit() const { return displayUnit(m_target); }
    QString footnote() const;
    QString input() const { return m_input; }
    QString text() const;
    bool isEmpty() const;
    bool canSave() const;

    // The first digits take the place of the number that stands there.
    Q_INVOKABLE void beginTyping() { m_isTyped = false; }
    // Takes a typed text when it can become a value.
    Q_INVOKABLE void propose(const QString &proposed);
    // Once; false when it could not be stored.
    Q_INVOKABLE bool save();

Q_SIGNALS:
    void targetChanged();
    void inputChanged();

private:
    double shown(double stored) const { return displayValue(m_target, stored); }
    bool typesDecimals() const;

    DailyTarget m_target = DailyTarget::calories;
    DailyTargetValues m_values;
    QString m_input;
    bool m_isTyped = false;
    bool m_isSaved = false;
};
