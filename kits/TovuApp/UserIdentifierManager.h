#pragma once

#include <QString>
#include <optional>

// The one identifier of the person who uses the application here: digits, made at the first start. It is kept
// in the settings and in a small file beside them, so that it outlives either one.
class UserIdentifierManager
{
public:
    // A forced identifier replaces whatever was kept.
    explicit UserIdentifierManager(const std::optional<QString> &forcedIdentifier = {});

    QString userIdentifier() const { return m_identifier; }
    void setUserIdentifier(const QString &identifier);

private:
    QString m_identifier;
};
