#pragma once

#include "Models/User/TargetWeight.h"

#include <QObject>
#include <QQmlEngine>

// What a target weight that is being chosen means for somebody: how healthy it is, and how far away.
class IdealWeightModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // The target, in kilograms
    Q_PROPERTY(double weight READ weight WRITE setWeight NOTIFY changed)
    Q_PROPERTY(double currentWeight READ currentWeight CONSTANT)
    Q_PROPERTY(Tone tone READ tone NOTIFY changed)
    Q_PROPERTY(QString pill READ pill NOTIFY changed)
    Q_PROPERTY(QString title READ title NOTIFY changed)
    Q_PROPERTY(QString advice READ advice NOTIFY changed)

public:
    enum Tone { Good, Careful, Warning, Critical };
    Q_ENUM(Tone)

    explicit IdealWeightModel(QObject *parent = nullptr);

    double weight() const { return m_target.kilograms; }
    double currentWeight() const { return m_target.body.startWeight; }
    void setWeight(double kilograms);
    // Where the ruler begins while nothing was chosen on it: at the stored target, if that leads where the
    // goal does (an OnboardingGoalItem), else at a first step towards it. Else the goal would quietly become
    // another one. Whom that step would harm is offered the present weight.
    Q_INVOKABLE void begin(int goal);

    TargetWeight::Direction direction() const { return m_target.direction(); }
    TargetWeight::Verdict verdict() const { return m_target.verdict(); }
    Tone tone() const;
    // No day is promised for such a target, and nothing good.
    bool needsWarning() const;
    bool isBadChoice() const { return needsWarning() || verdict() == TargetWeight::TooLight; }
    bool needsCare() const;
    // Where a plan for it ends, in kilograms
    double end() const { return m_target.end(); }

    QString pill() const;
    QString title() const;
    QString warning() const; // the title where one is needed
    QString advice() const;

Q_SIGNALS:
    void changed();

private:
    bool leadsTo(int goal) const;

    TargetWeight m_target; // as if it were chosen now
    const bool m_aimsLower;
    bool m_isChosen = false;
};
