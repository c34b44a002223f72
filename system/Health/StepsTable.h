#pragma once

#include <QDate>
#include <QLocale>
#include <map>
#include <tl/expected.hpp>

// Why no steps were taken from a table.
struct StepsProblem
{
    enum Kind {
        NoFile, // that can be read
        NoSteps,
        UnclearColumn, // no heading names it, or several hold numbers
        UnclearDates,  // 05/06/2026
        UnreadableLine,
        UnreadableTime, // where a day has several lines
        FutureLine,
        LongLine, // ends more than a day after it begins
        TooManySteps,
        NotStored,
    };

    Kind kind = NoFile;
    int line = 0; // where it lies in one; the first is 1
};

// The steps of each day: a day and its steps on each line, "2026-01-31,8042", in the forms in which
// spreadsheets and phones save it, with or without a heading, a total and other columns. `user` tells how
// dates are written here.
tl::expected<std::map<QDate, int>, StepsProblem> readStepsTable(const QByteArray &table, const QLocale &user);
