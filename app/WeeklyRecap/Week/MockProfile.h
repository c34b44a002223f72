#pragma once

#include "Input.h"

namespace WeeklyRecap {

// A made-up person with one week, to see the recap, or the whole application, without anybody's own records.
struct MockProfile
{
    QString id;
    QString name;
    QString summary;
    // For the recap: nothing was loaded in advance, and last week's was never opened.
    bool offline = false;
    bool unopenedPrevious = false;
    Input week;
    // Weeks much like this one that lie before it.
    int earlierWeeks = 0;

    // Each shows another side of the recap.
    static const QList<MockProfile> &all();
    // Ten years of records, for measurements and long lists.
    static const MockProfile &tenYears();
    // Any of these, by its exact id.
    static const MockProfile *find(const QString &id);

    // The week at a fixed place in the calendar.
    Input input(Region region) const;
};

// The mentor's report for a profile and the person it was written for; those of S1 for any unknown id.
KoviPlusReport sampleReport(const QString &profileId);
KoviProfile sampleProfile(const QString &profileId);

} // namespace WeeklyRecap
