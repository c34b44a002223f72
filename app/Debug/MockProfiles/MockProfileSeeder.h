#pragma once

#include "MockProfileWorld.h"

class DataManager;
class DataPersistenceManager;

// Writes the life of a made-up person into the application's stores, so that every screen takes it for real.
// Only into stores in memory: a file is left as it is. What can't be written is logged.
class MockProfileSeeder
{
public:
    explicit MockProfileSeeder(const MockProfileWorld &world) : m_world(world) {}

    // The user and the diary: before anybody asks for the user.
    void seed(DataManager &data) const;
    // Everything else.
    void seed(DataPersistenceManager &records) const;

private:
    const MockProfileWorld &m_world;
};
