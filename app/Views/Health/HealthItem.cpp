/*
 * Lists the kinds of health data that are asked for, each with a translated name and a note
 * whether it is read, added or both.
 */
#include "HealthItem.h"

#include <algorithm>

namespace {

QString nameOf(HealthDataKind kind)
{
    switch (kind) {
    case HealthDataKind::dateOfBirth:
        return qtTrId("health.kind.dateOfBirth");
    case HealthDataKind::biologicalSex:
        return qtTrId("health.kind.biologicalSex");
    case HealthDataKind::bodyMassIndex:
        return qtTrId("health.kind.bodyMassIndex");
    case HealthDataKind::height:
        return qtTrId("health.kind.height");
    case HealthDataKind::bodyMass:
        return qtTrId("health.kind.bodyMass");
    case HealthDataKind::activeEnergy:
        return qtTrId("health.kind.activeEnergy");
    case HealthDataKind::dietaryWater:
        return qtTrId("health.kind.dietaryWater");
    case HealthDataKind::stepCount:
        return qtTrId("health.kind.stepCount");
    case HealthDataKind::walkingDistance:
        return qtTrId("health.kind.walkingDistance");
    case HealthDataKind::heartRate:
        return qtTrId("health.kind.heartRate");
    case HealthDataKind::workout:
        return qtTrId("health.kind.workout");
    }
    // The switch has no default, so a compiler can warn when a new kind has no name here.
    return {};
}

} // namespace

QList<HealthItem> HealthItem::of(const HealthAccess &asked)
{
    const QSet<HealthDataKind> all = asked.read | asked.share;
    QList<HealthDataKind> kinds(all.begin(), all.end());
    // A QSet has no fixed order; sorting by enum value keeps the items in the same places each
    // time.
    std::sort(kinds.begin(), kinds.end());
    QList<HealthItem> items;
    for (const HealthDataKind kind : kinds) {
        // Each kind comes from at least one of the two sets, so one that isn't shared must be
        // read.
        const QString use = !asked.share.contains(kind)  ? qtTrId("health.use.read")
                            : !asked.read.contains(kind) ? qtTrId("health.use.add")
                                                         : qtTrId("health.use.both");
        // isAllowed isn't given here and keeps its default, true.
        items.append({int(kind), nameOf(kind), use});
    }
    return items;
}
