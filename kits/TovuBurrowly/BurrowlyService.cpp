/*
 * Asks the funnel for one user's answers over HTTP and turns what comes back into a profile or an
 * error value. The fetch without an id gets one from the linked-user callback and passes it to the
 * fetch with an id, which builds the request. The two read() steps then sort the outcome: first
 * the transport, then the status, then the JSON body. Whatever fails before sending comes back as
 * a finished future, so callers handle both cases alike.
 */
#include "BurrowlyService.h"

#include <QJsonDocument>

namespace {

using Kind = TovuBurrowlyError::Kind;

// The one part that is read of an error body such as {"error": {"code": "no_answers"}}.
struct ErrorAnswer
{
    QString code;
};

void readJson(const JsonNode &node, ErrorAnswer &answer)
{
    const JsonNode error = node.child(QStringLiteral("error"), node.value()[u"error"]);
    answer.code = error.required<QString>("code");
}

// Nothing when the body does not have that shape. read() uses this to tell the service's own 404
// from that of some other server.
std::optional<QString> errorCode(const QByteArray &body)
{
    const auto answer = Json::decode<ErrorAnswer>(body);
    return answer ? std::optional(answer->code) : std::nullopt;
}

QFuture<TovuBurrowlyResult> failed(const TovuBurrowlyError &error)
{
    return QtFuture::makeReadyFuture(TovuBurrowlyResult(tl::unexpected(error)));
}

} // namespace

void readJson(const JsonNode &node, TovuBurrowlyProfile &profile)
{
    const QString environment = node.required<QString>("env");
    // "live" needs no assignment, as a new profile starts out live; any other word is an error.
    if (environment == QLatin1String("preview"))
        profile.environment = TovuBurrowlyProfile::Environment::preview;
    else if (environment != QLatin1String("live"))
        node.child(QStringLiteral("env"), environment).fail(QStringLiteral("Neither live nor preview"));
    profile.funnelId = node.required<QString>("funnelId");
    profile.version = node.required<qint64>("version");
    const QJsonValue properties = node.value()[u"properties"];
    // Checked first, because toObject() would quietly turn a text or a list into an empty object.
    if (!properties.isObject())
        node.child(QStringLiteral("properties"), QJsonValue::Null).fail(QStringLiteral("Not a JSON object"));
    // QJsonObject keeps its keys sorted, so equal answers give equal bytes and profiles can be
    // compared with ==.
    profile.properties = QJsonDocument(properties.toObject()).toJson(QJsonDocument::Compact);
}

BurrowlyService::BurrowlyService(const TovuBurrowlyConfiguration &configuration,
                                 const TovuBurrowlyDependencies &dependencies)
    : m_configuration(configuration), m_linkedAppUserId(dependencies.linkedAppUserId)
{
    // The factory is used here and not kept; without one, log() does nothing.
    if (dependencies.loggerFactory) {
        m_logger = dependencies.loggerFactory->makeLogger({.bundleIdentifier = "TovuBurrowlyService",
                                                           .modulePrefix = "🕳️",
                                                           .moduleLogLevel = TovuLoggerLogLevel::Debug,
                                                           .moduleLogPrefix = "TovuBurrowly"});
    }
    const QUrl &address = configuration.baseURL;
    // A relative address can be valid and still name no host, so both are checked.
    if (!address.isValid() || address.host().isEmpty()) {
        log(TovuLog::error(QStringLiteral("The funnel's address is none: the funnel is off"),
                           TovuLog::Access::Public));
        // The empty address in the service's own copy is the switch that fetchProfile() looks at.
        m_configuration.baseURL.clear();
    }
}

void BurrowlyService::log(const TovuLog &entry) const
{
    if (m_logger)
        m_logger->log(entry);
}

QFuture<TovuBurrowlyResult> BurrowlyService::fetchProfile()
{
    // Asked anew at each call, so a user linked later is found. Calling an empty std::function
    // would throw, hence the check.
    const auto linked = m_linkedAppUserId ? m_linkedAppUserId() : std::nullopt;
    if (linked)
        return fetchProfile(*linked);
    log(TovuLog::info(QStringLiteral("No user is linked"), TovuLog::Access::Public));
    return failed({.kind = Kind::notLinked});
}

QFuture<TovuBurrowlyResult> BurrowlyService::fetchProfile(const QString &appUserId)
{
    // A funnel that is off answers just like a missing link.
    if (m_configuration.baseURL.isEmpty())
        return failed({.kind = Kind::notLinked});
    // The id comes from outside: whatever it holds, it stays one segment of the path.
    const QString id = appUserId.trimmed();
    // Percent-encoding turns a slash into %2F but leaves dots alone, and ".." would then lead one
    // step up the path, from "api/handoff/" to "api/".
    if (id == QLatin1String(".") || id == QLatin1String(".."))
        return failed({.kind = Kind::notFound});
    QString base = m_configuration.baseURL.toString(QUrl::FullyEncoded);
    // Without the slash, a base ending in "quiz" would run into the path as "quizapi/handoff/".
    if (!base.endsWith(u'/'))
        base += u'/';
    const HttpRequest request{
        .url = QUrl(base + QStringLiteral("api/handoff/") + QString::fromLatin1(QUrl::toPercentEncoding(id)),
                    QUrl::StrictMode),
        .headers = {{"Accept", "application/json"}},
        .transferTimeout =
            std::min(m_configuration.timeoutInterval, TovuBurrowlyConfiguration::longestTimeout)};
    // The client is the context of the continuation: once it is destroyed together with this
    // service, the continuation no longer runs, and `this` is not used after its end.
    return m_client.send(request).then(&m_client, [this](const HttpResult &result) { return read(result); });
}

TovuBurrowlyResult BurrowlyService::read(const HttpResult &result) const
{
    if (result)
        return read(*result);
    // Kept apart from a network failure, so that callers can tell a request that was called off
    // from one that broke.
    if (result.error().code == HttpError::Cancelled) {
        log(TovuLog::info(QStringLiteral("Handoff request cancelled"), TovuLog::Access::Public));
        return tl::unexpected(TovuBurrowlyError{.kind = Kind::cancelled});
    }
    log(TovuLog::error(QStringLiteral("Handoff request failed: ") + result.error().message,
                       TovuLog::Access::Public));
    return tl::unexpected(
        TovuBurrowlyError{.kind = Kind::networkFailure, .description = result.error().message});
}

TovuBurrowlyResult BurrowlyService::read(const HttpResponse &response) const
{
    // No other status counts as success: a 204 ends at the bottom as a network failure.
    if (response.status == 200) {
        const auto profile = Json::decode<TovuBurrowlyProfile>(response.body);
        if (profile) {
            log(TovuLog::info(
                QStringLiteral("Handoff read the answers (%1)").arg(rawText(profile->environment)),
                TovuLog::Access::Public));
            return *profile;
        }
        log(TovuLog::error(QStringLiteral("Burrowly's handoff answer could not be decoded: ") +
                               profile.error().text(),
                           TovuLog::Access::Public));
        return tl::unexpected(TovuBurrowlyError{.kind = Kind::invalidResponse});
    }
    const std::optional<QString> code = errorCode(response.body);
    // A 404 with a readable code is a normal answer, that this user has no answers, and is logged
    // as information.
    if (response.status == 404 && code) {
        log(TovuLog::info(QStringLiteral("Burrowly has no answers for this user (%1)").arg(*code),
                          TovuLog::Access::Public));
        return tl::unexpected(TovuBurrowlyError{.kind = Kind::notFound});
    }
    // A 404 without a code points to a wrong host. It is logged here and then falls through to be
    // returned as rejected, with no code.
    if (response.status == 404) {
        log(TovuLog::error(QStringLiteral("The funnel domain answered HTTP 404 without Burrowly's error "
                                          "body: is baseURL a Burrowly funnel host?"),
                           TovuLog::Access::Public));
    }
    if (response.status >= 400 && response.status < 500) {
        return tl::unexpected(
            TovuBurrowlyError{.kind = Kind::rejected, .statusCode = response.status, .code = code});
    }
    // What is left, such as 503 or an unexpected 302, is reported as "HTTP 503" or "HTTP 302".
    return tl::unexpected(TovuBurrowlyError{.kind = Kind::networkFailure,
                                            .description = QStringLiteral("HTTP %1").arg(response.status)});
}

std::unique_ptr<TovuBurrowlyServiceDescriptor>
TovuBurrowlyFactory::makeService(const TovuBurrowlyConfiguration &configuration,
                                 const TovuBurrowlyDependencies &dependencies)
{
    return std::make_unique<BurrowlyService>(configuration, dependencies);
}

QFuture<TovuBurrowlyResult> TovuBurrowlyServiceMock::fetchProfile()
{
    // Calls without an id are counted here, and those with one are listed below; neither touches
    // the other's record.
    ++fetchProfileCallCount;
    return QtFuture::makeReadyFuture(fetchProfileResult);
}

QFuture<TovuBurrowlyResult> TovuBurrowlyServiceMock::fetchProfile(const QString &appUserId)
{
    fetchProfileCalls.append(appUserId);
    return QtFuture::makeReadyFuture(fetchProfileResult);
}
