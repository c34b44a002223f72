#pragma once

#include "system/Application/Shared.h"

#include <QMap>
#include <QObject>
#include <QUrl>
#include <optional>

// Turns an opened address into the tab it names, and keeps the latest one for whoever comes later.
class DeepLinkManager : public QObject, public Shared<DeepLinkManager>
{
    Q_OBJECT
public:
    struct DeepLinkPath
    {
        enum class Tab { home, program, recipes, profile };
        Tab tab = Tab::home;
        QMap<QString, QString> params; // names as written, values in lower case
        bool operator==(const DeepLinkPath &) const = default;
    };

    // The host names the tab, or without a host the first part of the path. Anything else is no path.
    static std::optional<DeepLinkPath> deepLinkPath(const QUrl &url);
    // One value of the address's query, as written.
    static std::optional<QString> queryValue(const QUrl &url, const QString &name);

    const std::optional<DeepLinkPath> &latest() const { return m_latest; }
    // Follows the address when it leads anywhere.
    void open(const QUrl &url);

Q_SIGNALS:
    // Also sent when the same path comes again.
    void deepLinkOpened(const DeepLinkManager::DeepLinkPath &path);
    // Before it: the address names somebody who answered the web's questionnaire.
    void appUserIdOpened(const QString &appUserId);

private:
    std::optional<DeepLinkPath> m_latest;
};
