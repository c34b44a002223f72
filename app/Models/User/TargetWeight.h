#pragma once

#include "SettingsTypes.h"

#include "TovuKoviKit/Records/UserAttributes.h"

#include <QList>

// Where somebody's weight is to go.
enum class WeightGoalType { lose, gain, maintain };

// Muscle can be gained on the way down, too, where that was chosen.
WeightGoalType weightGoalType(SettingsGoalType goal, const UserAttributes &body);

// The body that weights are judged by. Without a height, every weight is healthy.
struct BodyMeasures
{
    double height = 0; // centimetres
    int age = 30;
    // Those of the day on which the target was chosen
    double startWeight = 0; // kilograms
    int startAge = 30;

    static BodyMeasures of(const UserAttributes &body);
    bool isMinor() const;
    // Kilograms at a body mass index; 0 without a height.
    double weightAt(double index) const;
    bool isHeavy(double kilograms) const;
    bool operator==(const BodyMeasures &) const = default;
};

// How far somebody has come, after their latest weigh-in.
struct WeightProgress
{
    bool isReached = false;  // the plan's end
    bool isGood = false;     // so is what was wanted: nothing else is worth a tick
    bool isTooLight = false; // the plan leads back, until it's over
    // To eat less than the plan says. Whom it would harm has no energy target below the plan's.
    bool wouldLessHarm = false;

    bool operator==(const WeightProgress &) const = default;
};

// The weight that somebody wants, and what it means for their body: the one judgement that the questionnaire,
// the plan and every page share.
struct TargetWeight
{
    Q_GADGET
public:
    enum Direction { Loss, Gain, Maintain };
    Q_ENUM(Direction)
    enum Safety { Healthy, Average, Unsafe };
    Q_ENUM(Safety)
    // Its safety alone doesn't know who aims for it, and from where.
    enum Verdict { Good, FirstStep, WithCare, WithDoctor, TooLight, ForAdults, NotSafe };
    Q_ENUM(Verdict)

    // Kilograms. So far from the target the weight still counts as kept.
    static constexpr double tolerance = 1;

    WeightGoalType goal = WeightGoalType::lose;
    double kilograms = 0;
    BodyMeasures body = {};

    static TargetWeight of(SettingsGoalType goal, const UserAttributes &body);

    // By the body mass index
    static Safety safety(double kilograms, double centimeters);
    Direction direction() const; // from the day of the choice
    Verdict verdict() const;
    // No plan leads to such a target: it ends where it began.
    bool isDiscouraged() const;
    bool isHarmful() const { return isDiscouraged() || verdict() == TooLight; }
    // Where the plan ends, in kilograms: at the target, or before it would do harm.
    double end() const;
    bool endsEarly() const;
    // Whom less food would harm, and whoever is growing, never reads that they ate too much.
    bool judgesExcess(const WeightProgress &progress) const
    {
        return !progress.wouldLessHarm && !body.isMinor();
    }
    // What is to be said wherever the target stands: that it would do harm, or that the weight has become too
    // low. Empty where all is well.
    QString caution(const WeightProgress &progress) const; // a few words
    // With what the plan does about it, unless a target of the user's own does something else
    QString explanation(const WeightProgress &progress, bool isPlanFollowed = true) const;

    // A target that was reached stays so for as long as the weight is kept: a body is never the same for two
    // days. For the same reason nobody who is too light or slim is out of it at once.
    WeightProgress next(const WeightProgress &before, double weight) const;
    // By all weigh-ins since the choice, oldest first.
    WeightProgress after(const QList<double> &weighIns, WeightProgress progress = {}) const;
    // Whether it matters how the weight came there.
    bool dependsOnTheWay(double weight) const;

    // Kilograms a week to get from where it began to the end in so many weeks; negative to lose weight,
    // and no faster than a body gains well. None while the weight is to stay, and without a plan of at least
    // two weeks.
    double pace(int weeks) const;
    // What that adds to the energy of a day, in kilocalories, with what came of it so far.
    int dailyAdjustment(const WeightProgress &progress, int weeks) const;

    bool operator==(const TargetWeight &) const = default;

private:
    Verdict verdictOnWeight() const;
    bool isHeavy() const { return body.isHeavy(kilograms); }
    // The weight stays where it does harm, also once somebody has gained up to there.
    bool keepsHarm(const WeightProgress &progress) const;
    // Who weighs a kilogram less than this is too light, up to this weight again.
    double leastWeight() const;
    // Whom less food would harm weighs less than this.
    double slimWeight() const;
};
