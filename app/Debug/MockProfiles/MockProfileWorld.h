#pragma once

#include "WeeklyRecap/Week/MockProfile.h"

#include <map>

// The life of a made-up person up to now: the profile's week is the one that is recapped now, another lies
// before it, and it repeats until today.
struct MockProfileWorld
{
    MockProfileWorld(const WeeklyRecap::MockProfile &profile, const QDateTime &now);

    std::optional<WeeklyRecap::Day> day(const QDate &date) const;

    QString profileId;
    WeeklyRecap::Input input;
    int earlierWeeks = 1; // before the recapped one
    QDate today;
    QDate registrationDate;
    std::map<QDate, WeeklyRecap::Day> days; // those with data
};
