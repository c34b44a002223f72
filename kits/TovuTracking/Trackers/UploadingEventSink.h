#pragma once

#include "EventSink.h"

#include "system/Network/HttpClient.h"

#include <QJsonArray>
#include <QTimer>

// Sends entries to the service's address, several at a time: {"key": …, "entries": […]}. What is still
// waiting when the program ends goes out after the next start.
class UploadingEventSink : public QObject, public EventSink
{
    Q_OBJECT
public:
    explicit UploadingEventSink(const EventService &service);
    ~UploadingEventSink() override;

    void send(const QJsonObject &entry) override;
    // Uploads all that waits.
    void flush();

private:
    void finish(const HttpResult &result);

    EventService m_service;
    QString m_store;
    HttpClient m_client;
    QTimer m_timer;
    QJsonArray m_waiting;
    QJsonArray m_batch; // on its way, or to be sent again
    bool m_uploading = false;
    int m_refusals = 0; // of this batch
};
