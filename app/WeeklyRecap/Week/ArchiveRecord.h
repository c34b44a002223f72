#pragma once

#include "Input.h"

#include <QSet>

namespace WeeklyRecap {

// How far the user came with the recap of a week, and what was done in it. Kept in the settings as JSON.
struct ArchiveRecord
{
    RecapStatus status = RecapStatus::ready;
    int index = 0;                       // of the page
    std::optional<ScreenKind> page = {}; // earlier versions don't know it
    std::optional<IntakeAnswer> answer = {};
    std::optional<double> weightLogged = {}; // in kilograms
    std::optional<QDate> weightLoggedOn = {};
    bool weightSkipped = false;
    bool added = false; // the focus was taken into the week
    QList<FocusItem> focus = {};
    // Places in the focus.
    QSet<int> focusDone = {};
    QSet<int> focusReminders = {};

    bool operator==(const ArchiveRecord &) const = default;

    // Whose week it is, when it isn't the user's: the id of a made-up person.
    static inline QString owner = QStringLiteral("user");
    static QString key(const QDate &weekStart);
    // None when nothing was kept or it can't be read.
    static std::optional<ArchiveRecord> load(const QDate &weekStart);
    [[nodiscard]] bool save(const QDate &weekStart) const;
};

} // namespace WeeklyRecap
