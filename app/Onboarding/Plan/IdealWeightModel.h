#pragma once

#include <QObject>
#include <QQmlEngine>

// What a target weight means for somebody: how healthy it is, and how far away.
class IdealWeightModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // The target, in kilograms
    Q_PROPERTY(double weight MEMBER m_target NOTIFY changed)
    Q_PROPERTY(double currentWeight MEMBER m_current CONSTANT)
    Q_PROPERTY(IdealWeightSafety safety READ safety NOTIFY changed)
    Q_PROPERTY(QString safetyTitle READ safetyTitle NOTIFY changed)
    Q_PROPERTY(QString title READ title NOTIFY changed)
    Q_PROPERTY(QString advice READ advice NOTIFY changed)

public:
    enum IdealWeightDirection { Loss, Gain, Maintain };
    Q_ENUM(IdealWeightDirection)
    enum IdealWeightSafety { Healthy, Average, Unsafe };
    Q_ENUM(IdealWeightSafety)

    explicit IdealWeightModel(QObject *parent = nullptr);

    // By the body mass index; a height that nobody gave makes every weight healthy.
    static IdealWeightSafety safety(double kilograms, double centimeters);

    // Where the ruler begins for somebody who has no target yet: a first step towards the goal, an
    // OnboardingGoalItem, that is healthy for them. Else the goal would quietly become another one.
    Q_INVOKABLE void begin(int goal);

    IdealWeightSafety safety() const { return safety(m_target, m_height); }
    IdealWeightDirection direction() const;
    QString safetyTitle() const;
    QString title() const;
    QString advice() const;

Q_SIGNALS:
    void changed();

private:
    double m_target;
    const double m_current;
    const double m_height;
};
