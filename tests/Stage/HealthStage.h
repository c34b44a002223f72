#pragma once

#include "TovuKoviKit/Health/HealthKitAccess.h"
#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Health/HealthKitWriter.h"
#include "TovuKoviKit/Health/HealthMocks.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "system/Health/LocalHealthStore.h"
#include "system/Time/Clock.h"

#include <QTemporaryDir>

// A person's daily records and health data, in a folder of their own and at a moment that the test chooses:
// for what needs nothing else of the application. The rest has a Stage.
class HealthStage
{
    struct Surroundings
    {
        explicit Surroundings(const QDateTime &now)
        {
            qputenv("NOMIVO_HOME", folder.path().toUtf8());
            Clock::shared().set(now);
        }
        QTemporaryDir folder;
    } m_surroundings;

public:
    explicit HealthStage(const QDateTime &now, const UserAttributes &person = {}, bool inMemory = true)
        : m_surroundings(now), records(inMemory), health(of(person), store)
    {
    }

    DataPersistenceManager records;
    LocalHealthStore store{QStringLiteral("app")};
    HealthKitManager health;

private:
    // Someone without a creation date never opened the application.
    DataPersistenceManager &of(const UserAttributes &person)
    {
        if (person.creationDate.isValid() && !records.save(person))
            qFatal("The records take nobody.");
        return records;
    }
};
