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
        TooLong,
        NoSteps,
        UnclearSteps,  // no heading names their column, or several do
        UnclearDays,   // the same for the days
        UnclearColumn, // may say that a line isn't about its day alone
        UnclearDates,  // 05/06/2026
        UnreadableLine,
        UnevenLine, // has more cells than the heading
        UnreadableTime,
        RepeatedLine, // and nothing tells how it goes with the other one
        FutureLine,
        LongLine, // is about more than a day
        TooManySteps,
        NotStored,
    };

    Kind kind = NoFile;
    int line = 0;        // where it lies in one; the first is 1
    QString column = {}; // where it lies in one
};

// The steps of each day: a day and its steps on each line, "2026-01-31,8042", in the forms in which
// spreadsheets and phones save it. Other columns need a heading that names what counts. Whatever could be
// read in another way is a problem, never a guess. `user` tells how dates are written here.
tl::expected<std::map<QDate, int>, StepsProblem> readStepsTable(const QByteArray &table, const QLocale &user);
