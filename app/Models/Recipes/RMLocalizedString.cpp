/*
 * Picks a wording by language and carries wordings to and from JSON.
 */
#include "RMLocalizedString.h"

#include "TovuUtils/UserLocale.h"

QString RMLocalizedString::preferredName(const QList<RMLocalizedString> &names)
{
    // The order of the languages decides, not that of the names; within one language the first
    // wording wins. With English as the user's language the second pass finds nothing new.
    for (const QString &language : {UserLocale::language(), QStringLiteral("en")}) {
        for (const RMLocalizedString &text : names) {
            if (text.locale == language)
                return text.name;
        }
    }
    return {};
}

void readJson(const JsonNode &node, RMLocalizedString &text)
{
    text.locale = node.required<QString>("locale");
    text.name = node.required<QString>("name");
}

QJsonValue toJson(const RMLocalizedString &text)
{
    return QJsonObject{{QStringLiteral("locale"), text.locale}, {QStringLiteral("name"), text.name}};
}
