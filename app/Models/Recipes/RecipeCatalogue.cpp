/*
 * Reads a catalogue file and writes one. create() fills the tables and stamps the format number
 * that open() insists on. open() loads the exclusions at once, while recipes and ingredients are
 * queried later through the database it keeps. Recipe lookups pass through recipes(), which swaps
 * the bare ids in the stored lines for full ingredients from the map that ingredients() fills and
 * all copies share.
 */
#include "RecipeCatalogue.h"

namespace {
// A file is accepted only with exactly this number; an older or a newer one is refused.
constexpr int formatVersion = 3;
}

DatabaseResult<RecipeCatalogue> RecipeCatalogue::open(const QString &path)
{
    auto database = Database::open(path, Database::Access::ReadOnly);
    if (!database)
        return tl::unexpected(database.error());
    if (const int version = (*database)->userVersion(); version != formatVersion) {
        return tl::unexpected(
            DatabaseError{DatabaseError::Kind::Damaged, QStringLiteral("recipes of format %1").arg(version)});
    }
    RecipeCatalogue catalogue;
    const auto exclusions = Records::select<Exclusion>(**database);
    if (!exclusions)
        return tl::unexpected(exclusions.error());
    // Kept in memory, so excludedIngredientIds() needs no query. Unlike a failed recipe query
    // later, a failure to read these makes the whole open() fail.
    for (const Exclusion &exclusion : *exclusions)
        catalogue.m_exclusions.insert(exclusion.reason, exclusion.ingredientIds);
    // Moved only now, because the reads above still go through it. From here on isEmpty() is
    // false.
    catalogue.m_database = std::move(*database);
    return catalogue;
}

namespace {

template<class Record>
DatabaseResult<> fill(Database &database, const std::vector<Record> &records)
{
    // The table is made even for an empty list, so that a later select finds it. The first error
    // ends the loop and is returned.
    auto result = Records::createTable<Record>(database);
    for (size_t i = 0; result && i < records.size(); ++i)
        result = Records::upsert(database, records[i]);
    return result;
}

} // namespace

DatabaseResult<> RecipeCatalogue::create(const QString &path, const std::vector<RMIngredient> &ingredients,
                                         const std::vector<RMRecipe> &recipes,
                                         const std::vector<Exclusion> &exclusions)
{
    auto opened = Database::open(path);
    if (!opened)
        return tl::unexpected(opened.error());
    Database &database = **opened;
    // The number is set last, and and_then skips it after an error, so a new file that could not
    // be filled is not marked as readable.
    const auto written = database.write([&] {
        return fill(database, ingredients)
            .and_then([&] { return fill(database, recipes); })
            .and_then([&] { return fill(database, exclusions); })
            .and_then([&] { return database.setUserVersion(formatVersion); });
    });
    // A file that is only read must not need a log beside it.
    return written.and_then([&] { return database.execute("PRAGMA journal_mode = DELETE"); });
}

const QHash<int, RMIngredient> &RecipeCatalogue::ingredients() const
{
    // An empty map means "not read yet". After a failed read it stays empty, and the next call
    // tries again.
    if (m_database && m_ingredients->isEmpty()) {
        for (RMIngredient &ingredient :
             Records::select<RMIngredient>(*m_database).value_or(std::vector<RMIngredient>()))
            m_ingredients->insert(ingredient.id, std::move(ingredient));
    }
    return *m_ingredients;
}

std::optional<RMRecipe> RecipeCatalogue::recipe(int id) const
{
    // Goes through recipes() so that the ingredients are filled in; the id is the primary key, so
    // at most one row matches.
    auto found = recipes(where("id = ?", id));
    return found.empty() ? std::nullopt : std::optional(std::move(found.front()));
}

std::vector<RMRecipe> RecipeCatalogue::recipes(const Where &condition) const
{
    if (!m_database)
        return {};
    // A failed query looks the same to the caller as one without matches: an empty list.
    auto found = Records::select<RMRecipe>(*m_database, condition).value_or(std::vector<RMRecipe>());
    const QHash<int, RMIngredient> &known = ingredients();
    for (RMRecipe &recipe : found) {
        for (RMRecipeIngredient &line : recipe.ingredients) {
            // A line without an ingredient looks for -1. When nothing is found the line stays with
            // its amount, but its ingredient is none.
            const auto ingredient = known.constFind(line.ingredient ? line.ingredient->id : -1);
            line.ingredient = ingredient == known.cend() ? std::nullopt : std::optional(*ingredient);
        }
    }
    return found;
}
