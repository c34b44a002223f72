#pragma once

#include "RMTrackedFood.h"

// What a quantity of food contains, and the table that shows it.
struct NutritionalInformations : NutritionFacts
{
    // A row of the flat table.
    struct NutritionalInfosContent
    {
        enum class Kind { title, subtitle, separator };
        Kind kind = Kind::separator;
        QString name;
        QString value;

        bool operator==(const NutritionalInfosContent &) const = default;
    };

    // A row of the grouped table.
    struct DetailedRow
    {
        QString name;
        QString value;
        bool isSubRow = false;

        bool operator==(const DetailedRow &) const = default;
    };

    NutritionalInformations() = default;
    NutritionalInformations(const FoodServing &serving, double multiplier);
    explicit NutritionalInformations(const FoodDescriptor &food);
    explicit NutritionalInformations(const std::vector<RMTrackedFood> &foods);

    QList<NutritionalInfosContent> content() const;
    QList<QList<DetailedRow>> detailedRows() const;

    bool operator==(const NutritionalInformations &) const = default;
};
