/*
 * Collects entries in m_waiting and moves them together into m_batch, which is kept until the
 * service accepts it or has refused it too often. Ten waiting entries, the timer or the move to
 * the background start an upload, and finish() decides what follows. Only one upload runs at a
 * time, so entries that come meanwhile wait for a later batch. What is left at destruction goes to
 * a file that the next constructor reads.
 */
#include "UploadingEventSink.h"

#include "system/Application/AppLifecycle.h"
#include "system/Storage/AppPaths.h"
#include "system/Storage/WholeFile.h"

#include <QJsonDocument>

using namespace std::chrono_literals;

namespace {

constexpr int uploadSize = 10;
constexpr auto uploadInterval = 10s;
constexpr int mostRetries = 6;

} // namespace

UploadingEventSink::UploadingEventSink(const EventService &service)
    : m_service(service),
      m_store(AppPaths::applicationSupport() + QStringLiteral("/waiting-%1.json").arg(service.name))
{
    m_timer.setSingleShot(true);
    m_timer.setInterval(uploadInterval);
    connect(&m_timer, &QTimer::timeout, this, &UploadingEventSink::flush);
    if (AppLifecycle::exists())
        connect(&AppLifecycle::shared(), &AppLifecycle::didEnterBackground, this, &UploadingEventSink::flush);

    if (QFile store(m_store); store.open(QFile::ReadOnly)) {
        m_waiting = QJsonDocument::fromJson(store.readAll()).array();
        // Removed once read, so that a later start does not load the same entries again.
        store.remove();
        m_timer.start();
    }
}

UploadingEventSink::~UploadingEventSink()
{
    // The batch holds the older entries and stays in front. One still on its way counts as
    // undelivered and is stored too.
    for (const QJsonValue &entry : std::as_const(m_waiting))
        m_batch.append(entry);
    if (m_batch.isEmpty())
        return;
    writeWhole(m_store, QJsonDocument(m_batch).toJson(QJsonDocument::Compact));
}

void UploadingEventSink::send(const QJsonObject &entry)
{
    m_waiting.append(entry);
    if (m_waiting.size() >= uploadSize)
        flush();
    else if (!m_timer.isActive())
        m_timer.start();
}

void UploadingEventSink::flush()
{
    if (m_uploading)
        return;
    // An undelivered batch goes out again unchanged before anything newer, so m_refusals counts
    // for one batch.
    if (m_batch.isEmpty())
        m_batch = std::exchange(m_waiting, {});
    if (m_batch.isEmpty())
        return;
    m_uploading = true;
    const QJsonObject body{{"key", m_service.key}, {"entries", m_batch}};
    m_client
        .send({.url = m_service.address,
               .method = "POST",
               .headers = {{"Content-Type", "application/json"}},
               .body = QJsonDocument(body).toJson(QJsonDocument::Compact)})
        .then(this, [this](const HttpResult &result) { finish(result); });
}

void UploadingEventSink::finish(const HttpResult &result)
{
    m_uploading = false;
    const bool delivered = result && result->status / 100 == 2;
    // A service that keeps refusing a batch won't ever take it; without a network it only has to wait.
    if (result && !delivered)
        ++m_refusals;
    // With mostRetries at 6, the seventh refusal drops the batch.
    if (delivered || m_refusals > mostRetries) {
        m_batch = {};
        m_refusals = 0;
    }
    if (m_batch.isEmpty() && m_waiting.size() >= uploadSize)
        flush();
    else if (!m_batch.isEmpty() || !m_waiting.isEmpty())
        m_timer.start();
}
