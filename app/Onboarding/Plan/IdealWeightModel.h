#pragma once

#include <QObject>
#include <QQmlEngine>

// What a target weight means for somebody: how healthy it is, and how far away.
class IdealWeightModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // The target, in kilograms
    Q_PROPERTY(double weight READ weight WRITE setWeight NOTIFY changed)
    Q_PROPERTY(double currentWeight MEMBER m_current CONSTANT)
    Q_PROPERTY(Verdict verdict READ verdict NOTIFY changed)
    Q_PROPERTY(QString pill READ pill NOTIFY changed)
    Q_PROPERTY(QString title READ title NOTIFY changed)
    Q_PROPERTY(QString advice READ advice NOTIFY changed)

public:
    enum IdealWeightDirection { Loss, Gain, Maintain };
    Q_ENUM(IdealWeightDirection)
    enum IdealWeightSafety { Healthy, Average, Unsafe };
    Q_ENUM(IdealWeightSafety)
    // What is said about the target. Its safety alone doesn't know who aims for it, and from where.
    enum Verdict { Good, FirstStep, WithCare, WithDoctor, TooLight, ForAdults, NotSafe };
    Q_ENUM(Verdict)

    explicit IdealWeightModel(QObject *parent = nullptr);

    // By the body mass index; a height that nobody gave makes every weight healthy.
    static IdealWeightSafety safety(double kilograms, double centimeters);

    double weight() const { return m_target; }
    void setWeight(double kilograms);
    // Where the ruler begins while nothing was chosen on it: at the stored target, if that leads where the
    // goal does (an OnboardingGoalItem), else at a first step towards it. Else the goal would quietly become
    // another one. Whom that step would harm is offered the present weight.
    Q_INVOKABLE void begin(int goal);

    IdealWeightDirection direction() const;
    Verdict verdict() const;
    // No day is promised for such a target, and nothing good.
    bool isDiscouraged() const;
    bool needsCare() const { return isHarmful() || verdict() == WithDoctor; }

    QString pill() const;
    QString title() const;
    QString warning() const; // the title where the target is discouraged
    QString advice() const;

Q_SIGNALS:
    void changed();

private:
    Verdict verdictOnWeight() const;
    bool isHarmful() const { return isDiscouraged() || verdict() == TooLight; }
    bool leadsTo(int goal) const;

    double m_target;
    const double m_current;
    const double m_height;
    const int m_age;
    const bool m_aimsLower;
    bool m_isChosen = false;
};
