/*
 * Flattens the sections of nutrients into one list and keeps their bounds as flags.
 */
#include "NutritionRow.h"

QList<NutritionRow> NutritionRow::of(const NutritionalInformations &informations)
{
    QList<NutritionRow> rows;
    for (const auto &section : informations.detailedRows()) {
        // Stays true for a whole section; empty ones before it don't count.
        const bool isFirstSection = rows.isEmpty();
        for (const auto &row : section)
            rows.append({row.name, row.value, isFirstSection, row.isSubRow, &row == &section.constFirst()});
    }
    return rows;
}
