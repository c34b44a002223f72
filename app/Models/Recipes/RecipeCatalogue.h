#pragma once

#include "RMRecipe.h"

#include <QHash>

// The recipes that come with the application. Without a catalogue there are none, and everything else works.
class RecipeCatalogue
{
public:
    // Ingredients that must not be in a meal: for an allergy or a program, by its name ("gluten", "sport").
    struct Exclusion
    {
        QString reason;
        QList<int> ingredientIds;
    };

    RecipeCatalogue() = default;
    static DatabaseResult<RecipeCatalogue> open(const QString &path);
    // Makes a catalogue file.
    static DatabaseResult<> create(const QString &path, const std::vector<RMIngredient> &ingredients,
                                   const std::vector<RMRecipe> &recipes,
                                   const std::vector<Exclusion> &exclusions);

    bool isEmpty() const { return !m_database; }
    std::optional<RMRecipe> recipe(int id) const;
    std::vector<RMRecipe> recipes(const Where &condition) const;
    const QHash<int, RMIngredient> &ingredients() const; // read when they are first needed
    QList<int> excludedIngredientIds(const QString &reason) const { return m_exclusions.value(reason); }

private:
    std::shared_ptr<Database> m_database;
    std::shared_ptr<QHash<int, RMIngredient>> m_ingredients =
        std::make_shared<QHash<int, RMIngredient>>(); // of all copies
    QHash<QString, QList<int>> m_exclusions;
};

template<>
struct Table<RecipeCatalogue::Exclusion>
{
    static constexpr const char *name = "Exclusion";
    static constexpr auto columns =
        together(Column("reason", &RecipeCatalogue::Exclusion::reason, ColumnKind::PrimaryKey),
                 Column("ingredientIds", &RecipeCatalogue::Exclusion::ingredientIds));
};
