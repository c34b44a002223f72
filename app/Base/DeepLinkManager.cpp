/*
 * Reads an address into a tab with parameters and tells listeners of it. open() asks
 * deepLinkPath() first, and an address that names no tab changes nothing and sends nothing.
 * Otherwise the path is kept before the signals go out, so a slot that reads latest() finds the
 * new one. Both readers of the query go through queryItems(), which keeps order and duplicates.
 */
#include "DeepLinkManager.h"

namespace {

struct QueryItem
{
    QString name;
    std::optional<QString> value; // none: written without "="
};

// QUrlQuery does not tell "a" from "a=", so the query is taken apart here. "+" stays "+".
QList<QueryItem> queryItems(const QUrl &url)
{
    QList<QueryItem> items;
    if (!url.hasQuery())
        return items;
    const auto decoded = [](const QStringView text) { return QUrl::fromPercentEncoding(text.toUtf8()); };
    // Split while still encoded: "a=1%262" is one item with the value "1&2", which decoding first
    // would tear apart at the "&".
    const QString query = url.query(QUrl::FullyEncoded);
    for (const QStringView item : QStringView(query).split(QLatin1Char('&'))) {
        const qsizetype equals = item.indexOf(QLatin1Char('='));
        if (equals < 0)
            items.append({decoded(item), std::nullopt});
        else
            items.append({decoded(item.first(equals)), decoded(item.sliced(equals + 1))});
    }
    return items;
}

} // namespace

std::optional<DeepLinkManager::DeepLinkPath> DeepLinkManager::deepLinkPath(const QUrl &url)
{
    using Tab = DeepLinkPath::Tab;
    static const QMap<QString, Tab> tabs{{QStringLiteral("home"), Tab::home},
                                         {QStringLiteral("program"), Tab::program},
                                         {QStringLiteral("recipes"), Tab::recipes},
                                         {QStringLiteral("profile"), Tab::profile}};
    QString key = url.host();
    if (key.isEmpty()) {
        const QStringList parts = url.path().split(QLatin1Char('/'), Qt::SkipEmptyParts);
        if (parts.isEmpty())
            return std::nullopt;
        key = parts.constFirst();
    }
    const auto tab = tabs.constFind(key.toLower());
    if (tab == tabs.cend())
        return std::nullopt;

    DeepLinkPath path{*tab, {}};
    // The last mention of a name wins, and a bare one takes back what came before: "a=X&a" leaves
    // no a, "a&a=X" leaves "x".
    for (const QueryItem &item : queryItems(url)) {
        if (item.value)
            path.params.insert(item.name, item.value->toLower());
        else
            path.params.remove(item.name);
    }
    return path;
}

std::optional<QString> DeepLinkManager::queryValue(const QUrl &url, const QString &name)
{
    std::optional<QString> value;
    for (const QueryItem &item : queryItems(url)) {
        if (item.name == name)
            value = item.value;
    }
    return value;
}

void DeepLinkManager::open(const QUrl &url)
{
    if (const auto path = deepLinkPath(url)) {
        m_latest = path;
        // Read from the address again, because params holds values in lower case and the id must
        // stay as written.
        if (const auto appUserId = queryValue(url, QStringLiteral("appUserId"));
            appUserId && !appUserId->isEmpty())
            Q_EMIT appUserIdOpened(*appUserId);
        Q_EMIT deepLinkOpened(*path);
    }
}
