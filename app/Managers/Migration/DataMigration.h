#pragma once

#include "system/Storage/Database.h"

#include <QHash>
#include <QVariant>

class DataPersistenceManager;
class UserManager;

// The objects of an old personal database: a list for each class, with their fields by name.
using OldObjects = QHash<QString, QList<QVariantMap>>;

namespace DataMigration {

// The last version of the personal database that kept body data, water, weights and workouts itself.
inline constexpr int lastOldSchema = 13;

// Moves them to the daily records. All of it is kept or nothing; doing it again adds nothing.
DatabaseResult<> migrate(const OldObjects &objects, DataPersistenceManager &records, UserManager &user);

} // namespace DataMigration
