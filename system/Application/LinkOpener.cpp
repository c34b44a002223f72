#include "LinkOpener.h"

#include <QDesktopServices>
#include <QProcess>
#include <QStandardPaths>
#include <QTimer>

QUrl LinkOpener::address(const QString &text)
{
    const QUrl address(text.trimmed(), QUrl::StrictMode); // which makes the scheme lower case
    if (!address.isValid())
        return {};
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
    const QString link =
        LinkOpener::address(address.toString(QUrl::FullyEncoded)).toString(QUrl::FullyEncoded);
    const QString program = QStandardPaths::findExecutable(QStringLiteral("xdg-open"));
    if (link.isEmpty() || program.isEmpty())
        return answer(open(address));
    auto *opener = new QProcess; // without a parent, whose end would end the program that it opens
    opener->setStandardOutputFile(QProcess::nullDevice());
    opener->setStandardErrorFile(QProcess::nullDevice());
    // Some programs run in it until they are closed: one that is still there after a while took the address.
    auto *patience = new QTimer(opener);
    patience->setSingleShot(true);
    QObject::connect(patience, &QTimer::timeout, asker, [answer] { answer(true); });
    QObject::connect(opener, &QProcess::finished, asker, [answer, patience](int code) {
        if (patience->isActive())
            answer(code == 0);
    });
    QObject::connect(opener, &QProcess::finished, opener, &QObject::deleteLater);
    opener->start(program, {link});
    if (opener->waitForStarted()) {
        patience->start(5000);
    } else {
        opener->deleteLater();
        answer(false);
    }
}
