/*
 * Moves a person's web answers into the profile in two stages. First resume(), take() or replay()
 * marks the manager as linked and emits linked(). Then importProfile() fetches the answers, has
 * WebFunnelProfile read and store them, and emits imported() with the outcome. A replayed id is
 * kept in m_replayed and from then on decides whose answers are fetched.
 */
#include "WebFunnelManager.h"

#include "WebFunnelProfile.h"

#include "Analytics/UserProperty.h"
#include "Services/WebFunnel/PendingHandoff.h"
#include "Services/WebFunnel/WebQuiz.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuUtils/ApplicationEnvironment.h"
#include "system/Log/CrashReporter.h"
#include "system/Network/HttpClient.h"

#include <QJsonDocument>

namespace {

// Nomivo's own service knows made-up people only. A link to one of them, which any page on the web can have,
// is for testers.
bool isAnswered()
{
    // Outside production this holds whatever the host is; in production it holds when the quiz
    // runs on a host other than HttpClient::ownHost.
    return ApplicationEnvironment::current() != ApplicationEnvironment::Production ||
           webQuizURL().host() != QLatin1String(HttpClient::ownHost);
}

} // namespace

WebFunnelManager::WebFunnelManager(TovuBurrowlyServiceDescriptor &answers, QObject *parent)
    : QObject(parent), m_answers(answers)
{
}

void WebFunnelManager::resume()
{
    if (const auto user = PendingHandoff::linkedAppUserId(); user && isAnswered())
        link(*user);
    // An unset variable gives an empty string, which replay() ignores.
    replay(qEnvironmentVariable("BURROWLY_REPLAY_APP_USER_ID"));
}

void WebFunnelManager::take(const QString &appUserId)
{
    if (UserManager::shared().user().registrationDate || !isAnswered())
        return; // there is a profile already, or nobody who knows them
    // Saved before link(), so the id is on record by the time listeners of linked() run.
    PendingHandoff::save(PendingHandoff{.payload = appUserId, .isLinked = true});
    link(appUserId);
}

void WebFunnelManager::replay(const QString &appUserId)
{
    if (ApplicationEnvironment::current() == ApplicationEnvironment::Production ||
        appUserId.trimmed().isEmpty())
        return;
    // Neither saved nor set as a user property: the id lasts as long as this object, and a
    // registered user doesn't stop it as in take().
    m_replayed = appUserId.trimmed();
    m_isLinked = true;
    Q_EMIT linked();
}

void WebFunnelManager::link(const QString &appUserId)
{
    setUserProperty(UserProperty::burrowlyUserId, appUserId);
    // Set before the signal, so a listener that asks isLinked() gets true.
    m_isLinked = true;
    Q_EMIT linked();
}

void WebFunnelManager::importProfile()
{
    (m_replayed.isEmpty() ? m_answers.fetchProfile() : m_answers.fetchProfile(m_replayed))
        .then(this, [this](const TovuBurrowlyResult &answers) {
            const Result result = import(answers);
            // Having no answers is an ordinary outcome and isn't reported. If the fetch worked,
            // the fault lies in reading or storing, hence the fixed reason.
            if (result == Result::failed)
                CrashReporter::shared().notify({.name = QStringLiteral("Web funnel profile import failed"),
                                                .reason = answers
                                                              ? QStringLiteral("The answers can't be used.")
                                                              : answers.error().text()});
            Q_EMIT imported(result);
        });
}

WebFunnelManager::Result WebFunnelManager::import(const TovuBurrowlyResult &answers) const
{
    using Kind = TovuBurrowlyError::Kind;
    if (!answers) {
        const Kind kind = answers.error().kind;
        // Nobody linked, an unknown person and a cancelled fetch all mean there is nothing to
        // import; other kinds count as failures.
        const bool isNobody = kind == Kind::notLinked || kind == Kind::notFound || kind == Kind::cancelled;
        qWarning("The answers from the web can't be fetched: %ls", qUtf16Printable(answers.error().text()));
        return isNobody ? Result::noAnswers : Result::failed;
    }
    qInfo("Burrowly answers read: funnel %ls v%lld (%ls)", qUtf16Printable(answers->funnelId),
          answers->version, qUtf16Printable(rawText(answers->environment)));
    const WebFunnelProfile profile(QJsonDocument::fromJson(answers->properties).object());
    // Checked before store(), so a profile without age, height or weight writes nothing.
    if (!profile.isSufficient()) {
        qWarning("The answers from the web hold no age, height or weight.");
        return Result::failed;
    }
    if (const auto stored = profile.store(UserManager::shared()); !stored) {
        qWarning("The answers from the web can't be stored: %ls", qUtf16Printable(stored.error().message));
        return Result::failed;
    }
    HealthKitManager::shared().refreshAll();
    // Everything understood has been stored by now; the result just tells whether the allergy
    // question is still open.
    return profile.hasUnknownAllergy ? Result::unknownAllergy : Result::done;
}
