/*
 * Finds the user's identifier at the start, or makes one, and keeps two copies of it. The
 * constructor tries the forced one, the settings, the file and a new one in this order until one
 * is not empty. It hands the result to setUserIdentifier(), which writes wherever the stored copy
 * differs, so a lost copy is restored from the other.
 */
#include "UserIdentifierManager.h"

#include "system/Storage/AppPaths.h"
#include "system/Storage/Settings.h"
#include "system/Time/Clock.h"

#include <QFile>
#include <QRandomGenerator>
#include <QSaveFile>

namespace {

const QString key = QStringLiteral("TOVUAPP_USERID");

QString filePath()
{
    return AppPaths::applicationSupport() + u'/' + key;
}

QString readFile()
{
    // A missing file reads like an empty one, and the caller goes on to the next source.
    QFile file(filePath());
    return file.open(QFile::ReadOnly) ? QString::fromUtf8(file.readAll()) : QString();
}

// When this fails the settings still have it, and the next start tries again.
void writeFile(const QString &identifier)
{
    QSaveFile file(filePath());
    // The permissions are set before anything is written, so the identifier is not readable to
    // others even for a moment.
    if (file.open(QFile::WriteOnly) && file.setPermissions(QFile::ReadOwner | QFile::WriteOwner)) {
        file.write(identifier.toUtf8());
        if (file.flush()) // else a full disk leaves an empty file
            file.commit();
    }
}

// The milliseconds since 1970 and six digits by chance.
QString makeIdentifier()
{
    // The bound is exclusive, 0 to 999999, and padding keeps six digits: 42 becomes "000042".
    const quint32 chance = QRandomGenerator::system()->bounded(1'000'000u);
    return QStringLiteral("%1%2").arg(Clock::now().toMSecsSinceEpoch()).arg(chance, 6, 10, QLatin1Char('0'));
}

} // namespace

UserIdentifierManager::UserIdentifierManager(const std::optional<QString> &forcedIdentifier)
{
    // An identifier forced as an empty string passes over the settings and goes straight to the
    // file.
    QString identifier = forcedIdentifier.value_or(Settings::shared().value(key).toString());
    if (identifier.isEmpty())
        identifier = readFile();
    if (identifier.isEmpty())
        identifier = makeIdentifier();
    setUserIdentifier(identifier);
}

void UserIdentifierManager::setUserIdentifier(const QString &identifier)
{
    m_identifier = identifier;
    if (Settings::shared().value(key).toString() != identifier)
        Settings::shared().set(key, identifier);
    if (readFile() != identifier)
        writeFile(identifier);
}
