/*
 * Stands in for the health data of the device, answering from a MockProfileWorld.
 */
#pragma once

#include "MockProfileWorld.h"

#include "TovuKoviKit/Health/HealthMocks.h"

// The steps and the energy of a made-up person.
class MockHealthSource : public HealthDataMocking
{
public:
    explicit MockHealthSource(std::shared_ptr<const MockProfileWorld> world) : m_world(std::move(world)) {}

    bool isHealthDataAvailable() const override { return !m_world->input.noHealth; }
    std::optional<double> value(MockHealthMetric metric, const QDateTime &date) const override;

private:
    // Shared with whoever activated the profile and const, so health values and seeded records
    // come from the same unchanging world.
    const std::shared_ptr<const MockProfileWorld> m_world;
};
