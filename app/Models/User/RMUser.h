/*
 * Holds the user and the liked recipes as plain records, each with a Table specialization that
 * ties column names to members. A record that is created without values takes the current time,
 * and a user the region of the locale, until other values are assigned.
 */
#pragma once

#include "RMUserSettings.h"

#include "system/Time/Clock.h"

// The one user.
struct RMUser
{
    int id = 0;
    std::optional<QDateTime> dbUpdatedDate; // not used
    QDateTime createdDate = Clock::now();
    std::optional<QDateTime> registrationDate; // none until the questionnaire is finished
    bool hasSeenFeedback = false;
    QString region = defaultRegion(); // "US", "FR" …
    bool hasSeenInstagram = false;    // not used

    static QString defaultRegion();

    bool operator==(const RMUser &) const = default;
};

// A recipe that the user likes.
struct RMFavoriteRecipe
{
    qint64 rowId = 0;
    int recipeId = 0;
    QDateTime createdDate = Clock::now();

    // The row id and the date are compared as well, so two likes of one recipe made at different
    // moments are not equal.
    bool operator==(const RMFavoriteRecipe &) const = default;
};

template<>
struct Table<RMUser>
{
    static constexpr const char *name = "RMUser";
    static constexpr auto columns = together(
        Column("id", &RMUser::id, ColumnKind::PrimaryKey), Column("dbUpdatedDate", &RMUser::dbUpdatedDate),
        Column("createdDate", &RMUser::createdDate), Column("registrationDate", &RMUser::registrationDate),
        Column("hasSeenFeedback", &RMUser::hasSeenFeedback), Column("region", &RMUser::region),
        Column("hasSeenInstagram", &RMUser::hasSeenInstagram));
};

template<>
struct Table<RMFavoriteRecipe>
{
    static constexpr const char *name = "RMFavoriteRecipe";
    // Named apart from the columns, so the list below holds only what describes the like itself.
    static constexpr auto rowId = &RMFavoriteRecipe::rowId;
    static constexpr auto columns = together(Column("recipeId", &RMFavoriteRecipe::recipeId),
                                             Column("createdDate", &RMFavoriteRecipe::createdDate));
};
