#pragma once

#include "Models/StoredJson.h"

// A wording in one language.
struct RMLocalizedString
{
    QString locale; // a language code such as "en"
    QString name;

    // In the user's language, else in English, else nothing.
    static QString preferredName(const QList<RMLocalizedString> &names);

    bool operator==(const RMLocalizedString &) const = default;
};

void readJson(const JsonNode &node, RMLocalizedString &text);
QJsonValue toJson(const RMLocalizedString &text);
