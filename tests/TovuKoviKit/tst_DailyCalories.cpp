/*
 * Runs five sample persons through DailyCalorieCalculation and checks every stage of the plan,
 * from base metabolism to the final target and its shortfall, against fixed figures.
 */
#include "TovuKoviKit/Health/DailyCalorieCalculation.h"

#include <QTest>

class TestDailyCalories : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void planOfADay()
    {
        struct Case
        {
            DailyCalorieCalculation person;
            double bmr, floor, needs, uncapped, target, shortfall;
        };
        using enum UserGender;
        using enum UserActivity;
        // In the first row 10 * 60 + 6.25 * 165 - 5 * 30 - 161 gives 1320.25; times 1.2 is 1584.3,
        // less 500 is 1084.3. That is under the floor, so the target becomes 1320.25 and the
        // shortfall 235.95.
        const Case cases[] = {
            {{female, 60, 165, 30, sedentary, -500}, 1320.25, 1320.25, 1584.3, 1084.3, 1320.25, 235.95},
            {{male, 80, 180, 40, active, -500}, 1730, 1730, 2681.5, 2181.5, 2181.5, 0},
            {{female, 45, 150, 70, sedentary, 0}, 876.5, 1200, 1051.8, 1051.8, 1200, 148.2},
            {{nonBinary, 70, 170, 35, moderate, 0}, 1509.5, 1509.5, 2075.5625, 2075.5625, 2075.5625, 0},
            {{male, 90, 178, 30, veryActive, 300}, 1867.5, 1867.5, 3221.4375, 3521.4375, 3521.4375, 0},
        };
        for (const Case &c : cases) {
            QCOMPARE(c.person.bmr(), c.bmr);
            QCOMPARE(c.person.floor(), c.floor);
            QCOMPARE(c.person.needs(), c.needs);
            QCOMPARE(c.person.uncapped(), c.uncapped);
            QCOMPARE(c.person.target(), c.target);
            // QCOMPARE takes doubles as equal within a relative margin, which vanishes next to 0,
            // so both sides are moved up by 1.
            QCOMPARE(c.person.shortfall() + 1, c.shortfall + 1);
        }
    }
};

QTEST_GUILESS_MAIN(TestDailyCalories)
#include "tst_DailyCalories.moc"
