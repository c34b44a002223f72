#pragma once

#include <QString>
#include <optional>

// Whose answers from the web's questionnaire wait to be fetched. At most one handoff is pending.
struct PendingHandoff
{
    QString payload;       // the user's id at the questionnaire's service
    bool isLinked = false; // to this installation

    static std::optional<PendingHandoff> load();
    // None removes it.
    static void save(const std::optional<PendingHandoff> &handoff);
    // The id of the pending handoff once that is linked.
    static std::optional<QString> linkedAppUserId();

    bool operator==(const PendingHandoff &) const = default;
};
