#pragma once

#include "MetricFigures.h"
#include "SummaryFigures.h"
#include "WeekFigures.h"
#include "WeightFigures.h"

#include "WeeklyRecap/Week/RecapContext.h"

// What each page shows of a week: RecapFigures.calories(store.context)
class RecapFigures : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    using QObject::QObject;
    using Context = WeeklyRecap::RecapContext;

    Q_INVOKABLE static IntroFigures intro(const WeeklyRecap::RecapContext &context);
    Q_INVOKABLE static MealsFigures meals(const WeeklyRecap::RecapContext &context);
    Q_INVOKABLE static MetricFigures calories(const WeeklyRecap::RecapContext &context);
    Q_INVOKABLE static MetricFigures burned(const WeeklyRecap::RecapContext &context);
    Q_INVOKABLE static MetricFigures steps(const WeeklyRecap::RecapContext &context);
    Q_INVOKABLE static NutritionFigures nutrition(const WeeklyRecap::RecapContext &context);
    Q_INVOKABLE static TopMealFigures topMeal(const WeeklyRecap::RecapContext &context);
    Q_INVOKABLE static WeighInFigures weighIn(const WeeklyRecap::RecapContext &context);
    Q_INVOKABLE static WeightTrendFigures weightTrend(const WeeklyRecap::RecapContext &context);
    Q_INVOKABLE static KoviFigures kovi(const WeeklyRecap::RecapContext &context);
    Q_INVOKABLE static SummaryFigures summary(const WeeklyRecap::RecapContext &context);
    // What somebody may read in a full one: "1,780 kcal", "24%", "−0.4 kg"
    Q_INVOKABLE static QStringList examples(const WeeklyRecap::RecapContext &context);
    // "Oct 12–18"
    Q_INVOKABLE static QString range(const WeeklyRecap::RecapContext &context);
    // The same among weeks of other years: "Oct 12–18, 2025"
    Q_INVOKABLE static QString datedRange(const WeeklyRecap::RecapContext &context);

    // The text of a figure on its way: "1,234", "72.4", "+0.3"
    Q_INVOKABLE static QString number(double value, int decimals, bool isChange);
    // A day that doesn't count, for the legend.
    Q_INVOKABLE static Chart hatched();
    // Bold where the text says so; everything else in it stands as it is.
    Q_INVOKABLE static QString marked(const QString &text);

    // The letter of a day under its bar or in its dot.
    static QString letter(const Context &context, int day);
};
