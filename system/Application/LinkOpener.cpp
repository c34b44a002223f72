#include "LinkOpener.h"

#include <QDesktopServices>
#include <QProcess>
#include <QStandardPaths>

QUrl LinkOpener::address(const QString &text)
{
    const QUrl address(text.trimmed(), QUrl::StrictMode); // which makes the scheme lower case
    const bool isPage = address.scheme() == u"https" || address.scheme() == u"http";
    const bool isMail = address.scheme() == u"mailto";
    return (isPage && !address.host().isEmpty()) || isMail ? address : QUrl();
}

bool LinkOpener::open(const QUrl &address)
{
    const QUrl allowed = LinkOpener::address(address.toString(QUrl::FullyEncoded));
    return !allowed.isEmpty() && QDesktopServices::openUrl(allowed);
}

void LinkOpener::open(const QUrl &address, const QObject *asker, const std::function<void(bool)> &answer)
{
    const QString mail =
        LinkOpener::address(address.toString(QUrl::FullyEncoded)).toString(QUrl::FullyEncoded);
    const QString program = QStandardPaths::findExecutable(QStringLiteral("xdg-open"));
    if (!mail.startsWith(u"mailto:") || program.isEmpty())
        return answer(open(address));
    auto *opener = new QProcess; // without a parent, whose end would end the mail program
    QObject::connect(opener, &QProcess::finished, asker, [answer](int code) { answer(code == 0); });
    QObject::connect(opener, &QProcess::finished, opener, &QObject::deleteLater);
    opener->start(program, {mail});
    if (!opener->waitForStarted()) {
        opener->deleteLater();
        answer(false);
    }
}
