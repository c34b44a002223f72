/*
 * Checks that the easing curve a Spring hands to animations stays close to the spring itself, and
 * that its overshoot and settling time come out as calculated.
 */
#include "DesignSystem/Motion/Spring.h"

#include <QTest>

// The easing that animations run on must move as the spring does.
class tst_Motion : public QObject
{
    Q_OBJECT
private Q_SLOTS:
    void easingFollowsTheSpring_data()
    {
        QTest::addColumn<qreal>("response");
        QTest::addColumn<qreal>("damping");
        QTest::addColumn<qreal>("velocity");
        QTest::newRow("level") << 0.5 << 1.0 << 0.0;
        QTest::newRow("card") << 0.15 << 0.85 << 0.0;
        QTest::newRow("lively") << 0.35 << 0.5 << 0.0;
        QTest::newRow("liveliest") << 0.32 << 0.4 << 0.0;
        QTest::newRow("pushed") << 0.4 << 0.6 << 0.6;
    }
    void easingFollowsTheSpring()
    {
        QFETCH(qreal, response);
        QFETCH(qreal, damping);
        QFETCH(qreal, velocity);
        const Spring spring(response, damping, velocity);
        const QEasingCurve easing = spring.easing();
        for (int i = 0; i <= 200; ++i) {
            const qreal part = i / 200.0;
            // Progress runs from 0 to 1 but the spring counts time, so progress 0.5 is compared
            // with the spring at half its duration.
            const qreal off = easing.valueForProgress(part) - spring.value(part * spring.duration());
            QVERIFY2(qAbs(off) < 0.012, qPrintable(QStringLiteral("%1 at %2").arg(off).arg(part)));
        }
        // The end must be exact, or an animation would stop beside its target.
        QCOMPARE(easing.valueForProgress(1), 1.0);
    }

    void overshootAndRest()
    {
        // A damping of 0.5 swings exp(-pi * 0.5 / sqrt(0.75)) beyond its end, half a damped period after the
        // start.
        const Spring spring(1, 0.5);
        // The exponent is about -1.814, which gives 0.163 beyond the end at time 0.577.
        QVERIFY(qAbs(spring.value(0.5 / std::sqrt(0.75)) - 1.163) < 0.001);
        // The first argument is the wished duration, met here within 0.03.
        QVERIFY(qAbs(Spring::settlingIn(0.4, 0.6, 0.6).duration() - 0.4) < 0.03);
    }
};

QTEST_GUILESS_MAIN(tst_Motion)
#include "tst_Motion.moc"
