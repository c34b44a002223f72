/*
 * Turns JSON files into variants and answers each fetch from memory with a finished future. The
 * shipped map is filled once, the own one again at each notice of the watcher, and fetch lays the
 * second over the first. When reading has made the own map a different one, changed() asks for a
 * new fetch.
 */
#include "FileExperimentClient.h"

#include "TovuUtils/Json.h"

#include <QFile>
#include <QFileInfo>

namespace {

tl::expected<ExperimentVariants, QString> variantsIn(const QString &path)
{
    QFile file(path);
    if (!file.open(QFile::ReadOnly))
        return tl::unexpected(file.errorString());
    const auto entries = Json::decode<QJsonObject>(file.readAll());
    if (!entries)
        return tl::unexpected(entries.error().text());
    ExperimentVariants found;
    for (auto entry = entries->begin(); entry != entries->end(); ++entry) {
        const QJsonObject variant = entry.value().toObject();
        // Only text is a value: {"value": true} has none, and a flag then falls back to its
        // default.
        const QJsonValue value = variant[u"value"];
        found.insert(entry.key(), {value.isString() ? std::optional(value.toString()) : std::nullopt,
                                   variant[u"payload"]});
    }
    return found;
}

} // namespace

FileExperimentClient::FileExperimentClient(const QString &path, const QString &shipped) : m_path(path)
{
    if (!shipped.isEmpty())
        m_shipped = variantsIn(shipped).value_or(ExperimentVariants());
    read();
    if (path.startsWith(QLatin1Char(':')))
        return; // a resource never changes
    // Editors replace a file instead of writing into it, which only its folder tells.
    m_watcher.addPaths({path, QFileInfo(path).absolutePath()});
    // The watcher drops a file that was removed or replaced, so its path is added again. The
    // folder also reports changes to other files, which is why the signal needs a difference in
    // the variants.
    const auto onChange = [this] {
        m_watcher.addPath(m_path);
        const ExperimentVariants before = m_own;
        read();
        if (m_own != before)
            Q_EMIT changed();
    };
    connect(&m_watcher, &QFileSystemWatcher::fileChanged, this, onChange);
    connect(&m_watcher, &QFileSystemWatcher::directoryChanged, this, onChange);
}

void FileExperimentClient::read()
{
    const auto variants = variantsIn(m_path);
    if (variants)
        m_own = *variants;
    const QString problem = variants ? QString() : variants.error();
    // The same problem is reported once in a row; a good read empties m_problem, after which it
    // would be reported anew.
    if (std::exchange(m_problem, problem) != problem && !problem.isEmpty())
        qWarning("The features in %ls can't be read: %ls", qUtf16Printable(m_path), qUtf16Printable(problem));
}

QFuture<ExperimentClient::Result> FileExperimentClient::fetch(const TovuExperimentsUserConfiguration &)
{
    ExperimentVariants all = m_shipped;
    // An own entry replaces the shipped one of the same key as a whole, payload included.
    all.insert(m_own);
    return QtFuture::makeReadyFuture(Result(all));
}
