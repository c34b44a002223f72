#pragma once

#include "Models/User/MacroSplit.h"

#include <QQmlEngine>

// The share of one macronutrient in the day's energy.
struct MacroShare
{
    Q_GADGET
    QML_VALUE_TYPE(macroShare)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString grams MEMBER grams)
    Q_PROPERTY(QString percentText MEMBER percentText)
    Q_PROPERTY(int percent MEMBER percent)
    Q_PROPERTY(double fraction MEMBER fraction)

public:
    QString title;
    QString grams;
    QString percentText;
    int percent = 0;
    double fraction = 0; // of the three together, whatever they add up to

    bool operator==(const MacroShare &) const = default;
};

// How the day's energy is shared between protein, carbs and fat, while the user shifts it.
class MacroBalanceEditorViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QList<MacroShare> shares READ shares NOTIFY splitChanged) // protein, carbs, fat
    Q_PROPERTY(QString totalText READ totalText NOTIFY splitChanged)
    Q_PROPERTY(bool isWhole READ isWhole NOTIFY splitChanged)
    Q_PROPERTY(bool isRecommended READ isRecommended NOTIFY splitChanged)
    Q_PROPERTY(bool canSave READ canSave NOTIFY splitChanged)
    Q_PROPERTY(QString footnote READ footnote NOTIFY splitChanged)

public:
    explicit MacroBalanceEditorViewModel(QObject *parent = nullptr);

    QList<MacroShare> shares() const;
    QString totalText() const;
    bool isWhole() const { return total() == 100; }
    bool isRecommended() const { return m_split == m_recommended; }
    bool canSave() const { return isWhole() && m_split != m_current; }
    QString footnote() const;

    Q_INVOKABLE void change(int macro, int by);
    Q_INVOKABLE void reset();
    // Once; false when it could not be stored.
    Q_INVOKABLE bool save();

Q_SIGNALS:
    void splitChanged();

private:
    int total() const { return m_split.protein + m_split.carbs + m_split.fat; }

    const SettingsGoalType m_goal;
    const MacroSplit m_recommended;
    const MacroSplit m_current;
    const int m_calories;
    MacroSplit m_split;
    bool m_isSaved = false;
};
