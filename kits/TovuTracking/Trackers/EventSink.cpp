/*
 * Decides where the entries of a service go and holds the sinks that stay on this computer. open()
 * gives a sink in every case, so its callers need no check for null.
 */
#include "EventSink.h"

#include "UploadingEventSink.h"

#include <QJsonDocument>

namespace {

class NoEventSink : public EventSink
{
public:
    void send(const QJsonObject &) override {}
};

} // namespace

std::unique_ptr<EventSink> EventService::open() const
{
    if (!address.isEmpty())
        return std::make_unique<UploadingEventSink>(*this);
    if (!file.isEmpty())
        return std::make_unique<FileEventSink>(file, name);
    return std::make_unique<NoEventSink>();
}

FileEventSink::FileEventSink(const QString &path, const QString &service) : m_file(path), m_service(service)
{
}

// The file is opened by the first entry. If that fails, the entry is dropped and the next one
// tries again.
void FileEventSink::send(const QJsonObject &entry)
{
    // What somebody does is nobody else's business.
    if (!m_file.isOpen() && !(m_file.open(QFile::WriteOnly | QFile::Append) &&
                              m_file.setPermissions(QFile::ReadOwner | QFile::WriteOwner)))
        return;
    QJsonObject line = entry;
    // Tells the lines apart when several services share a file.
    line.insert(QStringLiteral("service"), m_service);
    m_file.write(QJsonDocument(line).toJson(QJsonDocument::Compact) + '\n');
    m_file.flush();
}
