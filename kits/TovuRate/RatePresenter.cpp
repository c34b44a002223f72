/*
 * Keeps which rating view the screen shows and the callback that waits for the answer to the
 * pre-prompt. Requests go to RateService, which comes back through presentPrePrompt() and
 * presentSystemPrompt(). Each callback is answered once, at the latest when the presenter is
 * destroyed.
 */
#include "RatePresenter.h"

#include "RateService.h"

#include "TovuApp/AppService.h"
#include "system/Application/AppLifecycle.h"
#include "system/Application/LinkOpener.h"
#include "system/Storage/Settings.h"

namespace {

const QString starsKey = QStringLiteral("TovuRateStars");

QUrl reviewPage()
{
    const QString page = AppService::exists() ? AppService::shared().appStorePageURL() : QString();
    return LinkOpener::address(page + QStringLiteral("?action=write-review"));
}

} // namespace

RatePresenter::~RatePresenter()
{
    answer(PrePromptAnswer::dismissed);
}

void RatePresenter::attemptDisplay(const QString &placement, bool isForced)
{
    RateService::shared().attemptDisplay({.placement = placement, .shouldForceAppearance = isForced}, *this);
}

void RatePresenter::rate(const QString &placement)
{
    RateService::shared().attemptDisplay({.placement = placement}, *this,
                                         [this](TovuRateDisplayAttemptResult result) {
                                             if (result == TovuRateDisplayAttemptResult::didNotShow)
                                                 presentSystemPrompt();
                                         });
}

void RatePresenter::show(PresentedRatingView view)
{
    if (std::exchange(m_view, view) != view)
        Q_EMIT presentedRatingViewChanged();
}

void RatePresenter::presentPrePrompt(const Answered &answered)
{
    // Has to come before the new callback is stored, or the older one would be lost without an
    // answer.
    answer(PrePromptAnswer::dismissed);
    m_answered = answered;
    show(PrePrompt);
}

bool RatePresenter::presentSystemPrompt()
{
    // The false makes RateService leave the user unrated, so the question can come again.
    if (AppLifecycle::exists() && !AppLifecycle::shared().isActive())
        return false;
    show(SystemPrompt);
    return true;
}

void RatePresenter::answer(PrePromptAnswer answer)
{
    // Taken out before it is called, so a second answer finds nothing and returns.
    const Answered answered = std::exchange(m_answered, {});
    if (!answered)
        return;
    // Hidden first; afterwards it would take away the stars that the callback may have shown.
    show(None);
    answered(answer); // may show the stars
}

void RatePresenter::dismiss()
{
    if (m_answered)
        answer(PrePromptAnswer::dismissed);
    else
        show(None);
}

int RatePresenter::stars()
{
    // A missing value reads as 0.
    return Settings::shared().value(starsKey).toInt();
}

void RatePresenter::setStars(int stars)
{
    Settings::shared().set(starsKey, stars);
    Q_EMIT starsChanged();
}

bool RatePresenter::hasStore()
{
    return !reviewPage().isEmpty();
}

bool RatePresenter::openStore()
{
    return LinkOpener::open(reviewPage());
}
