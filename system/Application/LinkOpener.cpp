#include "LinkOpener.h"

#include <QDesktopServices>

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
