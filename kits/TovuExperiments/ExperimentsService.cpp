/*
 * Keeps the variants the client last answered with and turns them into flag answers, log lines and
 * a debug page. Each refresh numbers its fetch, sets the status to loading and hands the answer to
 * finish, which stores the variants before it changes the status. Whoever listens to
 * statusChanged, as followFlag does, therefore reads the new variants at once. A failed fetch
 * leaves the former variants in place, so the error status doesn't mean that nothing is known.
 */
#include "ExperimentsService.h"

#include "TovuUtils/ApplicationEnvironment.h"
#include "system/Application/Cancel.h"

#include <QJsonArray>
#include <QJsonDocument>
#include <QTimer>
#include <algorithm>
#include <array>

namespace {

// Not connected, connection lost, timed out, no such host, data not allowed.
constexpr std::array networkErrors{-1009, -1005, -1001, -1003, -1020};

// A string stays as it is and an undefined payload gives an empty one. The number 5 is written as
// [5] and comes out as 5.
QString payloadText(const QJsonValue &payload)
{
    if (payload.isString() || payload.isUndefined())
        return payload.toString();
    // A document holds no lone number: write it as a list and take the brackets off.
    return QString::fromUtf8(QJsonDocument(QJsonArray{payload}).toJson(QJsonDocument::Compact))
        .mid(1)
        .chopped(1);
}

} // namespace

ExperimentsService::ExperimentsService(std::unique_ptr<ExperimentClient> client,
                                       const TovuExperimentsUserConfiguration &user,
                                       const TovuExperimentsOptions &options,
                                       const TovuLoggerFactory *loggerFactory)
    : m_client(std::move(client)), m_user(user), m_options(options)
{
    if (loggerFactory) {
        const bool production = ApplicationEnvironment::current() == ApplicationEnvironment::Production;
        m_logger = loggerFactory->makeLogger(
            {.bundleIdentifier = "TovuExperiments",
             .modulePrefix = moduleEmoji(),
             .moduleLogLevel = production ? TovuLoggerLogLevel::Error : TovuLoggerLogLevel::Debug,
             .moduleLogPrefix = "TovuExperiments"});
    }
    // Connected before the first fetch, so that a change announced during it isn't missed, and
    // after the logger is made, which that fetch may use.
    connect(m_client.get(), &ExperimentClient::changed, this, &ExperimentsService::refresh);
    refresh();
}

ExperimentsService::~ExperimentsService()
{
    cancelRunning(m_fetch);
}

void ExperimentsService::setUser(const TovuExperimentsUserConfiguration &user)
{
    // Equality looks at the two ids alone: new userProperties by themselves are neither kept nor
    // fetched for.
    if (user == m_user)
        return;
    m_user = user;
    refresh();
}

void ExperimentsService::refresh()
{
    // Only the newest answer counts: an earlier one may be for another user.
    const int number = ++m_fetches;
    cancelRunning(m_fetch);
    setStatus(Status::loading);
    m_fetch = m_client->fetch(m_user);
    // An answer that is already there is taken within this call, so with the client that reads a
    // file the constructor ends with the status ready.
    if (m_fetch.isFinished() && !m_fetch.isCanceled()) {
        finish(m_fetch.result());
        return;
    }
    // If the user changes while fetch 1 is out, m_fetches becomes 2, and answer 1 is dropped even
    // where the cancelling came too late.
    m_fetch.then(this, [this, number](const ExperimentClient::Result &result) {
        if (number == m_fetches)
            finish(result);
    });
}

void ExperimentsService::finish(const ExperimentClient::Result &result)
{
    if (result) {
        m_variants = *result;
    } else if (m_logger) {
        // Without a network there is nothing to mend; any other failure is one.
        const QString text = QStringLiteral("Fetch experiments failed. Reason: ") + result.error().message;
        if (std::ranges::find(networkErrors, result.error().code) != std::end(networkErrors))
            m_logger->log(TovuLog::notice(text, TovuLog::Access::Private));
        else
            m_logger->log(TovuError(text));
    }
    setStatus(result ? Status::ready : Status::error);
}

void ExperimentsService::setStatus(Status status)
{
    if (status == m_status)
        return;
    m_status = status;
    if (m_logger) {
        // In the order of the enum, whose value is the index.
        static constexpr std::array texts{"Loading...", "Ready ✅", "Error ❌"};
        m_logger->log(
            TovuLog::info(QStringLiteral("Status changed: ") + QString::fromUtf8(texts[size_t(status)]),
                          TovuLog::Access::Public));
    }
    Q_EMIT statusChanged(status);
}

bool ExperimentsService::isFlagOn(const TovuExperimentsFlag &flag) const
{
    const std::optional<QString> value = m_variants.value(QString::fromUtf8(flag.identifier)).value;
    // A value other than "on" switches the flag off even if its default is true. The default
    // counts only where there is no value.
    return value ? value->compare(u"on", Qt::CaseInsensitive) == 0 : flag.defaultValue;
}

void ExperimentsService::followFlag(const TovuExperimentsFlag &flag, QObject *context,
                                    std::function<void(bool)> callback)
{
    // Shared by the copies of tell in the connection and in the timer. It starts empty, which
    // differs from both true and false, so the first call gets through and later ones only with
    // another answer.
    const auto last = std::make_shared<std::optional<bool>>();
    const auto tell = [this, flag, last, callback = std::move(callback)] {
        const bool on = isFlagOn(flag);
        if (std::exchange(*last, on) != on)
            callback(on);
    };
    connect(this, &ExperimentsService::statusChanged, context, [this, tell] {
        if (m_status != Status::loading)
            tell();
    });
    if (m_status != Status::loading) {
        tell();
        return;
    }
    // If it is still loading by then, the callback gets what is known so far or the default. The
    // context may outlive the service, hence the guarded pointer.
    QTimer::singleShot(m_options.fallbackTimeoutInterval, context, [tell, service = QPointer(this)] {
        if (service)
            tell();
    });
}

void ExperimentsService::trackExposure(const char *identifier)
{
    const QString key = QString::fromUtf8(identifier);
    m_client->exposure(key);
    if (m_logger)
        m_logger->log(
            TovuLog::debug(QStringLiteral("Did track exposure of ") + key, TovuLog::Access::Public));
}

std::shared_ptr<TovuDebugComponentBuilder> ExperimentsService::debugComponentsBuilder()
{
    QString listing;
    for (auto entry = m_variants.begin(); entry != m_variants.end(); ++entry) {
        listing += QStringLiteral("\n    Identifier: %1,\n    Value: %2\n    Payload: %3\n\n")
                       .arg(entry.key(), entry->value.value_or(QString()), payloadText(entry->payload));
    }
    listing.chop(1);
    auto page = TovuDebugComponentBuilder::make(QStringLiteral("TovuExperiments"));
    page->addStaticPrimitive(listing, QString());
    return page;
}
