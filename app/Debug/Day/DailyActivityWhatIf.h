#pragma once

#include "DebugCard.h"

#include "Models/User/MacroSplit.h"
#include "TovuKoviKit/Health/DailyCalorieCalculation.h"

#include <QQmlEngine>

// The day's energy for a person and a plan that are made up on the spot. Nothing is written anywhere. Beside
// what the application computes stand two ideas that it does not use: an addition for exercise, and a pace in
// percent of the body's weight.
class DailyActivityWhatIf : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(double weightKg MEMBER m_weightKg NOTIFY changed)
    Q_PROPERTY(double heightCm MEMBER m_heightCm NOTIFY changed)
    Q_PROPERTY(int ageYears MEMBER m_ageYears NOTIFY changed)
    Q_PROPERTY(int gender MEMBER m_gender NOTIFY changed)
    Q_PROPERTY(int lifestyle MEMBER m_lifestyle NOTIFY changed)
    Q_PROPERTY(int goal MEMBER m_goal NOTIFY changed)
    Q_PROPERTY(double startWeightKg MEMBER m_startWeightKg NOTIFY changed)
    Q_PROPERTY(double targetWeightKg MEMBER m_targetWeightKg NOTIFY changed)
    Q_PROPERTY(int weeksToGoal MEMBER m_weeksToGoal NOTIFY changed)
    Q_PROPERTY(int exerciseFrequency MEMBER m_exerciseFrequency NOTIFY changed)
    Q_PROPERTY(int paceMode MEMBER m_paceMode NOTIFY changed)
    Q_PROPERTY(bool isMaintaining READ isMaintaining NOTIFY changed)

    // The inputs as texts.
    Q_PROPERTY(QString weightText READ weightText NOTIFY changed)
    Q_PROPERTY(QString heightText READ heightText NOTIFY changed)
    Q_PROPERTY(QString ageText READ ageText NOTIFY changed)
    Q_PROPERTY(QString startWeightText READ startWeightText NOTIFY changed)
    Q_PROPERTY(QString targetWeightText READ targetWeightText NOTIFY changed)
    Q_PROPERTY(QString weeksText READ weeksText NOTIFY changed)
    Q_PROPERTY(QString lifestyleText READ lifestyleText NOTIFY changed)
    Q_PROPERTY(QString exerciseText READ exerciseText NOTIFY changed)
    Q_PROPERTY(QString wayText READ wayText NOTIFY changed)

    Q_PROPERTY(DebugCard pace READ pace NOTIFY changed)
    Q_PROPERTY(DebugCard production READ production NOTIFY changed)
    Q_PROPERTY(DebugCard exploratory READ exploratory NOTIFY changed)

public:
    // Begins with the user's own profile.
    explicit DailyActivityWhatIf(QObject *parent = nullptr);

    bool isMaintaining() const { return goalType() == SettingsGoalType::stayInShape; }
    QString weightText() const;
    QString heightText() const;
    QString ageText() const;
    QString startWeightText() const;
    QString targetWeightText() const;
    QString weeksText() const;
    QString lifestyleText() const;
    QString exerciseText() const;
    QString wayText() const;

    DebugCard pace() const;
    DebugCard production() const;
    DebugCard exploratory() const;

Q_SIGNALS:
    void changed();

private:
    SettingsGoalType goalType() const { return SettingsGoalType(m_goal); }
    DailyCalorieCalculation calculation() const;
    int exerciseCalories() const { return m_exerciseFrequency * 100; }

    double m_weightKg = 0;
    double m_heightCm = 0;
    int m_ageYears = 0;
    int m_gender = 0;                  // of a UserGender
    int m_lifestyle = 0;               // of a UserActivity
    int m_goal = 0;                    // of a SettingsGoalType
    double m_startWeightKg = 0;        // on the day on which target and weeks were chosen
    std::optional<double> m_reachedKg; // the target that the person has reached already
    double m_targetWeightKg = 0;
    int m_weeksToGoal = 0;
    int m_exerciseFrequency = 0; // none, once or twice, three or four times, five or six times a week, daily
    int m_paceMode = 0;          // weeks, or cards
};
