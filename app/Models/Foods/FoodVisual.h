#pragma once

#include "FoodCategory.h"

#include <QStringList>

// The face of a food without a picture: an emoji on a colour.
struct FoodVisual
{
    struct Match;

    FoodCategory category = FoodCategory::other;
    QString emoji;

    explicit FoodVisual(FoodCategory foodCategory); // with the category's own emoji
    FoodVisual(FoodCategory foodCategory, const QString &foodEmoji) : category(foodCategory), emoji(foodEmoji)
    {
    }
    // Of a stored food: by the word that matched when it was stored, else by its category.
    static std::optional<FoodVisual> stored(const std::optional<QString> &categoryValue,
                                            const std::optional<QString> &subCategoryValue);

    // The first text that is a known word decides.
    static std::optional<Match> lookup(const QStringList &subCategories);
    // The longest known phrase of up to three words decides.
    static std::optional<Match> lookup(const QString &name);

    QString colorHex() const;

    bool operator==(const FoodVisual &) const = default;
};

struct FoodVisual::Match
{
    QString key; // as it stands in the table of words
    FoodVisual visual;
};
