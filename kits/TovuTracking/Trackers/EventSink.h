#pragma once

#include <QFile>
#include <QJsonObject>
#include <QString>
#include <QUrl>
#include <memory>

// Takes what is meant for an outside service, one object an entry.
class EventSink
{
public:
    virtual ~EventSink() = default;
    virtual void send(const QJsonObject &entry) = 0;
};

// An outside service. Without an address its entries stay on this computer: as lines of JSON in the file, and
// nowhere when there is none either.
struct EventService
{
    QString name;
    QUrl address = {};
    QString key = {}; // goes to the address only
    QString file = {};

    std::unique_ptr<EventSink> open() const;
};

class FileEventSink : public EventSink
{
public:
    FileEventSink(const QString &path, const QString &service);
    void send(const QJsonObject &entry) override;

private:
    QFile m_file;
    QString m_service;
};
