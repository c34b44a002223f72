#pragma once

#include "TovuKoviKit/Goals/GoalsManager.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "system/Health/LocalHealthStore.h"

#include <QTemporaryDir>

// The daily records of somebody who has been here for ten weeks, for the components that show them. It is
// always the evening of the same Wednesday, so that pictures can be compared.
class SampleRecords
{
public:
    SampleRecords();

private:
    QTemporaryDir m_home;
    DataPersistenceManager m_records;
    LocalHealthStore m_store;
    HealthKitManager m_health;
    GoalsManager m_goals;
};
