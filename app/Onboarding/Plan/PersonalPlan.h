#pragma once

#include "Onboarding/Flow/OnboardingDraft.h"

#include <QDate>
#include <QQmlEngine>

class OnboardingCoordinatorViewModel;

// A line of the plan's summary.
struct PlanDetail
{
    Q_GADGET
    QML_VALUE_TYPE(planDetail)
    Q_PROPERTY(QString emoji MEMBER emoji)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString detail MEMBER detail)

public:
    QString emoji;
    QString title;
    QString detail = {};

    bool operator==(const PlanDetail &) const = default;
};

struct PlanMeal
{
    Q_GADGET
    QML_VALUE_TYPE(planMeal)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString picture MEMBER picture)

public:
    QString title;
    QString picture;

    bool operator==(const PlanMeal &) const = default;
};

// What the answers come to, in words: read once, when the plan is shown.
struct PersonalPlan
{
    Q_GADGET
    QML_VALUE_TYPE(personalPlan)
    Q_PROPERTY(QString greeting MEMBER greeting)
    Q_PROPERTY(QString promise MEMBER promise) // with "**" around the weight
    Q_PROPERTY(QString goalDate MEMBER goalDate)
    // What speaks against the target or its pace, and what leads back to where it was chosen
    Q_PROPERTY(QString caution MEMBER caution)
    Q_PROPERTY(QString reconsiderText MEMBER reconsiderText)
    Q_PROPERTY(int reconsideredPage MEMBER reconsideredPage)
    Q_PROPERTY(QString curve MEMBER curve) // a picture; none where no way is shown
    Q_PROPERTY(QString startWeight MEMBER startWeight)
    Q_PROPERTY(QString targetWeight MEMBER targetWeight)
    Q_PROPERTY(QString startDay MEMBER startDay)
    Q_PROPERTY(QString targetDay MEMBER targetDay)
    Q_PROPERTY(QStringList progress MEMBER progress)
    Q_PROPERTY(QList<PlanMeal> meals MEMBER meals)
    Q_PROPERTY(QString exclusions MEMBER exclusions)
    Q_PROPERTY(QList<PlanDetail> details MEMBER details)
    Q_PROPERTY(QString water MEMBER water)
    Q_PROPERTY(QString waterUnit MEMBER waterUnit)

public:
    static PersonalPlan of(const OnboardingDraft &draft);

    static double waterLiters(double kilograms);
    // What is left out of somebody's food, in a line.
    static QString exclusionsText(const FoodExclusions &exclusions);

    bool operator==(const PersonalPlan &) const = default;

    QString greeting;
    QString promise;
    QString goalDate;
    QString caution;
    QString reconsiderText;
    int reconsideredPage = -1;
    QString curve;
    QString startWeight;
    QString targetWeight;
    QString startDay;
    QString targetDay;
    QStringList progress; // only what is true for this target and pace
    QList<PlanMeal> meals;
    QString exclusions;
    QList<PlanDetail> details;
    QString water;
    QString waterUnit;
};

class PersonalPlans : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    using QObject::QObject;

    Q_INVOKABLE static PersonalPlan of(const OnboardingCoordinatorViewModel *run);
};
