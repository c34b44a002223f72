#include "FileExperimentClient.h"

#include "TovuUtils/Json.h"

#include <QFile>
#include <QFileInfo>

FileExperimentClient::FileExperimentClient(const QString &path) : m_path(path)
{
    read();
    if (path.startsWith(QLatin1Char(':')))
        return; // a resource never changes
    // Editors replace a file instead of writing into it, which only its folder tells.
    m_watcher.addPaths({path, QFileInfo(path).absolutePath()});
    const auto onChange = [this] {
        m_watcher.addPath(m_path);
        const QByteArray before = m_content;
        read();
        if (m_content != before)
            Q_EMIT changed();
    };
    connect(&m_watcher, &QFileSystemWatcher::fileChanged, this, onChange);
    connect(&m_watcher, &QFileSystemWatcher::directoryChanged, this, onChange);
}

void FileExperimentClient::read()
{
    QFile file(m_path);
    m_content = file.open(QFile::ReadOnly) ? file.readAll() : QByteArray();
}

QFuture<ExperimentClient::Result> FileExperimentClient::fetch(const TovuExperimentsUserConfiguration &)
{
    const auto variants = Json::decode<QJsonObject>(m_content).transform([](const QJsonObject &entries) {
        ExperimentVariants found;
        for (auto entry = entries.begin(); entry != entries.end(); ++entry) {
            const QJsonObject variant = entry.value().toObject();
            const QJsonValue value = variant[u"value"];
            found.insert(entry.key(), {value.isString() ? std::optional(value.toString()) : std::nullopt,
                                       variant[u"payload"]});
        }
        return found;
    });
    return QtFuture::makeReadyFuture(variants.map_error([](const JsonError &error) {
        return ExperimentError{0, error.text()};
    }));
}
