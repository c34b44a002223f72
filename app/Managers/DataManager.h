#pragma once

#include "Models/Recipes/RecipeCatalogue.h"

#include "system/Application/Shared.h"

#include <QObject>

// Owns the personal database (the user, the diary, drafts and favourites) and the recipes.
class DataManager : public QObject, public Shared<DataManager>
{
    Q_OBJECT
public:
    // Opens the user's file, or for a mock profile a database in memory that leaves no trace. A file that
    // can't be opened is left as it is.
    static DatabaseResult<std::unique_ptr<DataManager>> open(const QString &mockProfile = {});

    static QString personalPath();
    Database &personal() { return *m_personal; }
    // One transaction around everything that `change` writes; it returns a DatabaseResult. See
    // Database::write().
    template<class F>
    auto write(F &&change) -> std::invoke_result_t<F>
    {
        return m_personal->write(std::forward<F>(change));
    }

    // Those that ship with the application, read when they are first asked for. Without them it goes on.
    const RecipeCatalogue &recipes();

private:
    explicit DataManager(std::unique_ptr<Database> personal) : m_personal(std::move(personal)) {}

    std::unique_ptr<Database> m_personal;
    std::optional<RecipeCatalogue> m_recipes;
};
