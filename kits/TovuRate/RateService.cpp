/*
 * Decides whether it is time to ask for a rating and leads the request to its end.
 * attemptDisplay() asks canShow(), notes the display and then goes one of three ways: the system
 * prompt at once, the store's page, or the pre-prompt, whose positive answer leads to the system
 * prompt. Counters, the time of the last display and the rated status live in Settings and not in
 * the service.
 */
#include "RateService.h"

#include "TovuApp/AppService.h"
#include "TovuTracking/TrackingService.h"
#include "system/Storage/Settings.h"
#include "system/Time/Clock.h"

namespace {

const QString lastDisplayKey = QStringLiteral("RatePopupLastDisplayKey");
const QString displayCountKey = QStringLiteral("rateDisplayCountKey");
const QString nativeCountKey = QStringLiteral("nativeRateDisplayCountKey");
const QString statusKey = QStringLiteral("TovuRateStatus");
// Differs from 0, which count() gives for a missing status.
constexpr int rated = 1;
constexpr int mostNativeRequests = 3;

int count(const QString &key)
{
    return Settings::shared().value(key).toInt();
}

void countOne(const QString &key)
{
    Settings::shared().set(key, count(key) + 1);
}

struct RateTrackingEvent
{
    static constexpr const char *eventName = "like popup answered";
    QString fromPlacement;
    bool likeChoice = false;

    QJsonObject parameters() const
    {
        return {{"from placement", fromPlacement}, {"like choice", likeChoice}};
    }
};

QString text(bool value)
{
    return value ? QStringLiteral("true") : QStringLiteral("false");
}

} // namespace

RateService::RateService(const TovuRateConfiguration &configuration, const AppService &app,
                         const TovuLoggerFactory *loggerFactory)
    : m_configuration(configuration), m_app(app)
{
    if (loggerFactory) {
        m_logger = loggerFactory->makeLogger({.modulePrefix = "👹",
                                              .moduleLogLevel = TovuLoggerLogLevel::Error,
                                              .moduleLogPrefix = "TovuRate - Service"});
    }
}

void RateService::log(const QString &message) const
{
    if (m_logger)
        m_logger->log(TovuLog::debug(message, TovuLog::Access::Public));
}

bool RateService::canShow(const TovuRateRequest &request) const
{
    const QDateTime last = Settings::shared().value(lastDisplayKey).toDateTime();
    const bool countRule = m_configuration.maxDisplayCount >= count(displayCountKey);
    // Passes if nothing was ever displayed. The count of `frequency` is compared with seconds.
    const bool frequencyRule =
        !last.isValid() || last.secsTo(Clock::now()) >= m_configuration.frequency.count();
    const bool sessionRule = m_app.sessions() >= m_configuration.minSessions;
    // Without customRules this is false, which does no harm as long as there are enough sessions.
    const bool customRule = customRules && customRules(request);
    const bool isRated = count(statusKey) == rated;
    // The rules are all worked out before this, so the log shows each of them and not just the
    // first that failed.
    log(QStringLiteral("maxDiplayCountIsValid: %1, frequencyIntervalIsValid: %2, minSessionIsValid: %3, "
                       "customRulesAreValid: %4, rateStatus: %5")
            .arg(text(countRule), text(frequencyRule), text(sessionRule), text(customRule),
                 isRated ? QStringLiteral("rated") : QStringLiteral("notDetermined")));
    // A custom rule can stand in for missing sessions, but for nothing else: with 1 session of 3
    // it may let the request through, yet not for a user who has rated.
    return countRule && frequencyRule && (sessionRule || customRule) && !isRated;
}

void RateService::attemptDisplay(const TovuRateRequest &request, RatePresenter &presenter,
                                 const Completion &completion)
{
    using Result = TovuRateDisplayAttemptResult;
    // Keeps its own copy of the completion, since the answer may come long after attemptDisplay()
    // has returned.
    const auto finish = [completion](Result result) {
        if (completion)
            completion(result);
    };
    // Force overrides every rule, the rated status included. A forced display is still noted below
    // and so delays the next unforced one.
    if (!canShow(request) && !request.shouldForceAppearance)
        return finish(Result::didNotShow);

    // Noted first: the answer may come at once.
    countOne(displayCountKey);
    Settings::shared().set(lastDisplayKey, Clock::now());
    if (request.rateFlow == TovuRateFlow::nativeAlertOnly) {
        countOne(nativeCountKey);
        return requestRating(presenter, finish);
    }
    if (count(nativeCountKey) > mostNativeRequests) {
        if (!request.canRedirectToAppStore)
            return finish(Result::didNotShow);
        return finish(RatePresenter::openStore() ? Result::didShowAppStoreRatingOnWeb
                                                 : Result::failedToDisplayAppStoreRatingOnWeb);
    }
    // The presenter is held weakly, as it may be gone by the time of the answer. The service is
    // held by plain pointer and has to outlive the open question.
    presenter.presentPrePrompt([this, finish, placement = request.placement,
                                shown = QPointer(&presenter)](RatePresenter::PrePromptAnswer answer) {
        const bool likes = answer == RatePresenter::PrePromptAnswer::positive;
        // A dismissed question is tracked like a negative answer, with a like choice of false.
        track(RateTrackingEvent{placement, likes});
        if (!likes || !shown)
            return finish(Result::didShowPrePromptOnly);
        countOne(nativeCountKey);
        requestRating(*shown, finish);
    });
}

void RateService::requestRating(RatePresenter &presenter, const Completion &completion)
{
    using Result = TovuRateDisplayAttemptResult;
    // Returns before the status is written, so a prompt that wasn't shown doesn't count as a
    // rating.
    if (!presenter.presentSystemPrompt())
        return completion(Result::didShowPrePromptButFailedAppleNative);
    // Means that the stars were shown, not that the user gave any. From here on canShow() refuses,
    // and only a forced request gets through.
    Settings::shared().set(statusKey, rated);
    completion(Result::didTryShowAppleNative);
}
