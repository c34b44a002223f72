/*
 * Keeps the handoff as compact JSON under one settings key, so that saving replaces the one
 * before. Both fields are required when loading, and a missing or unreadable value counts as no
 * handoff.
 */
#include "PendingHandoff.h"

#include "TovuUtils/Json.h"
#include "system/Storage/Settings.h"

#include <QJsonDocument>

namespace {

const QString key = QStringLiteral("webFunnel.pendingHandoff");

} // namespace

// Json::decode finds this through the type of its argument, so it belongs in the namespace of
// PendingHandoff and not in the unnamed one above.
static void readJson(const JsonNode &node, PendingHandoff &handoff)
{
    handoff.payload = node.required<QString>("payload");
    handoff.isLinked = node.required<bool>("isLinked");
}

std::optional<PendingHandoff> PendingHandoff::load()
{
    const auto handoff = Json::decode<PendingHandoff>(Settings::shared().value(key).toByteArray());
    return handoff ? std::optional(*handoff) : std::nullopt;
}

void PendingHandoff::save(const std::optional<PendingHandoff> &handoff)
{
    if (!handoff) {
        Settings::shared().remove(key);
        return;
    }
    const QJsonObject stored{{"payload", handoff->payload}, {"isLinked", handoff->isLinked}};
    Settings::shared().set(key, QJsonDocument(stored).toJson(QJsonDocument::Compact));
}

std::optional<QString> PendingHandoff::linkedAppUserId()
{
    const auto handoff = load();
    // A handoff that isn't linked yet gives none, just as when nothing is pending.
    return handoff && handoff->isLinked ? std::optional(handoff->payload) : std::nullopt;
}
