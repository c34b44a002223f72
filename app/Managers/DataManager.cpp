#include "DataManager.h"

#include "Models/Diary/FoodTables.h"
#include "Models/Recipes/RMMeal.h"
#include "Models/User/RMUser.h"
#include "UnsettledMeals.h"

#include "TovuUtils/UserLocale.h"
#include "system/Storage/AppPaths.h"

namespace {

// Of everything that is stored: the daily records (db-kovi.sqlite) and the health store (health.sqlite) have
// no number of their own. Who adds a column or a table to any of the three raises it, so that an older
// program leaves the files alone.
constexpr int schemaVersion = 30;

// Reserved: nothing reads or writes them.
constexpr const char *reservedTables[] = {
    "CREATE TABLE IF NOT EXISTS RMPellixScore (startDate TEXT NOT NULL, score REAL NOT NULL)",
    "CREATE TABLE IF NOT EXISTS RMUserNotificationsSettings (lastRequestDate TEXT, requestCount INTEGER NOT "
    "NULL)",
    "CREATE TABLE IF NOT EXISTS RMUserOnboardingAB (id INTEGER PRIMARY KEY, showProgramPresentation INTEGER "
    "NOT NULL, flow "
    "TEXT)",
};

// English used to call crustaceans alone "Shellfish": who left them out meant mussels, too.
DatabaseResult<> addMolluscs(Database &database)
{
    constexpr int versionThatTellsThemApart = 30;
    if (database.userVersion() >= versionThatTellsThemApart || UserLocale::textLanguage() != u"en")
        return {};
    return Records::updateWhere<RMUserSettings>(
               database, where(R"(allergies = replace(allergies, '"shellfish"', '"shellfish","molluscs"'))"),
               where(R"(allergies NOT LIKE '%"molluscs"%')"))
        .map([](qint64) {});
}

DatabaseResult<> createTables(Database &database)
{
    DatabaseResult<> result;
    const auto create = [&]<class... Record>(std::type_identity<Record>...) {
        ((result = result ? Records::createTable<Record>(database) : result), ...);
    };
    create(std::type_identity<RMDraftedFood>(), std::type_identity<RMFavoriteFood>(),
           std::type_identity<RMFavoriteMeal>(), std::type_identity<RMFavoriteRecipe>(),
           std::type_identity<RMMealSchedule>(), std::type_identity<RMTrackedFood>(),
           std::type_identity<RMUser>(), std::type_identity<RMUserSettings>(),
           std::type_identity<UnsettledMeals>());
    for (const char *table : reservedTables)
        result = result ? database.execute(table) : result;
    result = result ? addMolluscs(database) : result;
    // The same number again would be a write, too.
    return result && database.userVersion() != schemaVersion ? database.setUserVersion(schemaVersion)
                                                             : result;
}

DatabaseResult<> checkVersion(int version)
{
    if (version <= schemaVersion)
        return {};
    return tl::unexpected(
        DatabaseError{DatabaseError::Kind::Newer, QStringLiteral("%1 > %2").arg(version).arg(schemaVersion)});
}

} // namespace

QString DataManager::personalPath()
{
    return AppPaths::applicationSupport() + QStringLiteral("/nomivo_personal_db.realm");
}

DatabaseResult<std::unique_ptr<DataManager>> DataManager::open(const QString &mockProfile)
{
    // Before anything touches the file: whoever wrote it may keep its log in another way.
    auto database = mockProfile.isEmpty()
                        ? checkVersion(Database::userVersion(personalPath())).and_then([] {
                              return Database::open(personalPath());
                          })
                        : Database::openInMemory(QStringLiteral("mock-profile-") + mockProfile);
    if (!database)
        return tl::unexpected(database.error());
    Database &personal = **database;
    const int version = personal.userVersion();
    if (const auto known = checkVersion(version); !known) // the number lay in the log
        return tl::unexpected(known.error());
    // On a disk that takes no writes, what was written before can still be read.
    const auto created = personal.makeTables([&personal] { return createTables(personal); });
    if (!created && (version <= 0 || !created.error().isOfDisk()))
        return tl::unexpected(created.error());
    return std::unique_ptr<DataManager>(new DataManager(std::move(*database)));
}

const RecipeCatalogue &DataManager::recipes()
{
    if (!m_recipes) {
        auto opened = RecipeCatalogue::open(QStringLiteral(":/recipes/nomivo_initial_content_db.realm"));
        if (!opened)
            qWarning("There are no recipes: %ls", qUtf16Printable(opened.error().message));
        m_recipes = std::move(opened).value_or(RecipeCatalogue());
    }
    return *m_recipes;
}
