#include <QElapsedTimer>
#include <QTest>

// QTRY_… would look 20 times a second. This way it looks a moment after something has happened, and a test
// with many of them takes half the time.
#if QT_VERSION < QT_VERSION_CHECK(6, 5, 0) // later ones look often by themselves, and do it otherwise
#undef QTRY_LOOP_IMPL
#define QTRY_LOOP_IMPL(expr, timeoutValue, step)                                                             \
    Q_UNUSED(step)                                                                                           \
    QElapsedTimer qt_test_clock;                                                                             \
    qt_test_clock.start();                                                                                   \
    qint64 qt_test_i = 0;                                                                                    \
    for (; qt_test_i < timeoutValue && !(QTest::runningTest() && QTest::currentTestFailed()) && !(expr);     \
         qt_test_i = qt_test_clock.elapsed()) {                                                              \
        QTest::qWait(1);                                                                                     \
    }
#endif
