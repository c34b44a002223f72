/*
 * Checks when the rating service may ask for a rating and how each attempt reports its result. The
 * rules are read from counters and dates in the settings, which rules() writes directly. The other
 * tests go through a presenter: an attempt opens a pre-prompt, and the result arrives through a
 * callback once the presenter is answered, replaced or destroyed. Settings and clock are shared by
 * the process, so init() resets both.
 */
#include "TovuApp/AppService.h"
#include "TovuRate/RateService.h"
#include "system/Storage/Settings.h"
#include "system/Time/Clock.h"

#include <QTest>

class tst_RateService : public QObject
{
    Q_OBJECT
private:
    using Result = TovuRateDisplayAttemptResult;

    const QDateTime m_now{QDate(2026, 3, 12), QTime(12, 0)};

    // Returns the result only if the callback ran during the call. An empty return means that a
    // prompt is still open, and its later answer lands in m_result, which is why the callback
    // writes to a member and not to a local variable.
    std::optional<Result> attempt(RateService &service, RatePresenter &presenter,
                                  TovuRateRequest request = {})
    {
        m_result.reset();
        service.attemptDisplay(request, presenter, [this](Result result) { m_result = result; });
        return m_result;
    }
    std::optional<Result> m_result;

private Q_SLOTS:
    void init()
    {
        Settings::useMemory();
        // Keys written by an earlier test would otherwise change the counts and dates seen by the
        // next one.
        for (const QString &key : Settings::shared().keys())
            Settings::shared().remove(key);
        Clock::shared().set(m_now);
    }

    void rules_data()
    {
        QTest::addColumn<int>("sessions");
        QTest::addColumn<int>("shown");
        // A value of -1 means never shown, and no date is stored.
        QTest::addColumn<int>("secondsAgo");
        QTest::addColumn<int>("status");
        QTest::addColumn<bool>("canShow");
        QTest::newRow("second session") << 2 << 0 << -1 << 0 << true;
        QTest::newRow("first session") << 1 << 0 << -1 << 0 << false;
        // The limits are inclusive: five earlier displays and exactly 43200 seconds, or 12 hours,
        // still pass, while six displays or 43199 seconds do not.
        QTest::newRow("five times shown") << 2 << 5 << 43200 << 0 << true;
        QTest::newRow("too often") << 2 << 6 << 43200 << 0 << false;
        QTest::newRow("too soon") << 2 << 1 << 43199 << 0 << false;
        // Sessions, count and time would all pass here, so the refusal comes from the status
        // alone.
        QTest::newRow("rated") << 9 << 1 << 99999 << 1 << false;
    }
    void rules()
    {
        QFETCH(int, sessions);
        QFETCH(int, shown);
        QFETCH(int, secondsAgo);
        QFETCH(int, status);
        QFETCH(bool, canShow);
        Settings &settings = Settings::shared();
        settings.set("TovuApp_session_count", sessions);
        settings.set("rateDisplayCountKey", shown);
        settings.set("TovuRateStatus", status);
        if (secondsAgo >= 0)
            settings.set("RatePopupLastDisplayKey", m_now.addSecs(-secondsAgo));
        // Without counting this session, the number stored above stays as the row gives it.
        const AppService app({.appStoreIdentifier = {}, .countsSession = false});
        QCOMPARE(RateService({}, app).canShow({}), canShow);
    }

    void whoLikesItIsAskedForStars()
    {
        const AppService app({});
        // Zero limits let attempts follow each other at once.
        RateService service({.frequency = std::chrono::seconds(0), .minSessions = 0}, app);
        RatePresenter presenter;
        QVERIFY(!attempt(service, presenter));
        QCOMPARE(presenter.presentedRatingView(), RatePresenter::PrePrompt);
        // A negative answer ends the attempt without the system prompt, and a further attempt is
        // still allowed.
        presenter.answerNegative();
        QCOMPARE(m_result, Result::didShowPrePromptOnly);
        QCOMPARE(presenter.presentedRatingView(), RatePresenter::None);

        attempt(service, presenter);
        presenter.answerPositive();
        QCOMPARE(m_result, Result::didTryShowAppleNative);
        QCOMPARE(presenter.presentedRatingView(), RatePresenter::SystemPrompt);
        presenter.dismiss();
        QCOMPARE(presenter.presentedRatingView(), RatePresenter::None);
        // After a positive answer an ordinary attempt is refused at once, while a forced one opens
        // a prompt again and so has no result yet.
        QCOMPARE(attempt(service, presenter), Result::didNotShow);
        QVERIFY(!attempt(service, presenter, {.placement = {}, .shouldForceAppearance = true}));
    }

    void everyAttemptIsAnswered()
    {
        const AppService app({});
        RateService service({.frequency = std::chrono::seconds(0), .minSessions = 0}, app);
        auto presenter = std::make_unique<RatePresenter>();
        int first = 0, second = 0;
        service.attemptDisplay({}, *presenter, [&](Result) { ++first; });
        // A second attempt on the same presenter ends the first one, which gets its answer now.
        service.attemptDisplay({}, *presenter, [&](Result) { ++second; });
        QCOMPARE(first, 1);
        QCOMPARE(second, 0);
        // Destroying the presenter answers the attempt that is still open.
        presenter.reset();
        QCOMPARE(second, 1);
    }
};

QTEST_MAIN(tst_RateService)
#include "tst_RateService.moc"
