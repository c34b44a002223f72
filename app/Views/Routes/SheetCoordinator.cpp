/*
 * Holds at most one Route; showing another overwrites it, and closing leaves an invalid QVariant.
 */
#include "SheetCoordinator.h"

void SheetCoordinator::show(const QString &route, const QVariantMap &properties)
{
    m_sheet = QVariant::fromValue(Route{route, properties});
    Q_EMIT sheetChanged();
}

void SheetCoordinator::closeSheet()
{
    m_sheet = {};
    Q_EMIT sheetChanged();
}
