#pragma once

#include "Managers/WeightPlan.h"
#include "Models/User/Pace.h"
#include "Onboarding/Plan/IdealWeightModel.h"

// What a number of weeks up to the target weight means: how much a week, until when, and whether that is
// wise.
class TimeToGoal : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // An OnboardingGoalItem; -1 while there is none
    Q_PROPERTY(int goal MEMBER m_goal NOTIFY changed)
    Q_PROPERTY(int weeks MEMBER m_weeks NOTIFY changed) // 0 until they are chosen or begin() proposes them
    Q_PROPERTY(QString title READ title NOTIFY changed)
    Q_PROPERTY(QString subtitle READ subtitle NOTIFY changed)
    Q_PROPERTY(QString weeklyChange READ weeklyChange NOTIFY changed)
    Q_PROPERTY(int bucket READ bucketNumber NOTIFY changed) // of a PaceBucket
    Q_PROPERTY(QString bucketTitle READ bucketTitle NOTIFY changed)
    Q_PROPERTY(int tone READ tone NOTIFY changed) // an IdealWeightModel::Tone
    Q_PROPERTY(QString headline READ headline NOTIFY changed)
    Q_PROPERTY(QString advice READ advice NOTIFY changed)
    // The name of the story that tells more: "paceLose"
    Q_PROPERTY(QString story READ story NOTIFY changed)

public:
    static constexpr int leastWeeks = 2;
    static constexpr int mostWeeks = 52;

    explicit TimeToGoal(QObject *parent = nullptr);

    // The stored weeks, else eight; more where that is too fast.
    Q_INVOKABLE void begin();

    QString title() const;
    QString subtitle() const;
    QString weeklyChange() const;
    int bucketNumber() const { return int(bucket()); }
    QString bucketTitle() const;
    // Of the target itself where that would do harm, else of the pace
    IdealWeightModel::Tone tone() const;
    QString headline() const;
    QString advice() const;
    QString story() const;

    // When the plan arrives: "May 11", in another year "January 4, 2028", and only "January 2028" where the
    // day can't be known. Empty where it never does.
    static QString dayText(const WeightPlan &plan);
    static QString byDayText(const WeightPlan &plan); // "by May 11"
    // What is said about a pace of somebody: "You lose fat …"
    static QString advice(PaceFlow flow, PaceBucket bucket);

Q_SIGNALS:
    void changed();

private:
    PaceFlow flow() const;
    PaceBucket bucket() const;
    bool isHarmful() const; // too fast even as the plan would go
    double perWeek() const; // kilograms, without a sign

    int m_goal = -1;
    int m_weeks = 0;
    const IdealWeightModel m_ideal;
    const double m_weight; // kilograms
    const double m_end;    // of the plan
};
