#pragma once

#include "RatePresenter.h"

#include "TovuLogger/TovuLogger.h"
#include "system/Application/Shared.h"

class AppService;

// How often the user may be asked.
struct TovuRateConfiguration
{
    int maxDisplayCount = 5; // one more than that is still shown
    std::chrono::seconds frequency = std::chrono::hours(12);
    int minSessions = 2;
};

enum class TovuRateFlow { nativeAlertOnly, prePromptThenNative };

struct TovuRateRequest
{
    QString placement; // where in the application
    TovuRateFlow rateFlow = TovuRateFlow::prePromptThenNative;
    bool shouldForceAppearance = false; // whatever the rules say
    bool canRedirectToAppStore = false;
};

enum class TovuRateDisplayAttemptResult {
    didShowPrePromptButFailedAppleNative,
    didTryShowAppleNative,
    didShowPrePromptOnly,
    didShowAppStoreRatingOnWeb,
    didNotShow,
    failedToDisplayAppStoreRatingOnWeb
};

// Asks the user for a rating, rarely: first whether they like the application, and who does is asked for
// stars.
class RateService : public QObject, public Shared<RateService>
{
    Q_OBJECT
public:
    RateService(const TovuRateConfiguration &configuration, const AppService &app,
                const TovuLoggerFactory *loggerFactory = nullptr);

    // The application's own rules; they count in place of the sessions.
    std::function<bool(const TovuRateRequest &)> customRules;

    bool canShow(const TovuRateRequest &request) const;
    // Every attempt gets one answer.
    using Completion = std::function<void(TovuRateDisplayAttemptResult)>;
    void attemptDisplay(const TovuRateRequest &request, RatePresenter &presenter,
                        const Completion &completion = {});

private:
    void requestRating(RatePresenter &presenter, const Completion &completion);
    void log(const QString &message) const;

    TovuRateConfiguration m_configuration;
    const AppService &m_app;
    std::shared_ptr<TovuLoggerDescriptor> m_logger;
};
