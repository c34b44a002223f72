/*
 * Turns the outcome of a steps import into one translated sentence. On success it states the
 * number of days; on failure a general sentence takes in the reason that text() finds for the
 * problem, with the line or column where that helps the user find it.
 */
#include "StepsImportText.h"

namespace {

QString text(const StepsProblem &problem)
{
    switch (problem.kind) {
    case StepsProblem::NoFile:
        return qtTrId("Trends.steps.problem.file");
    case StepsProblem::TooLong:
        return qtTrId("Trends.steps.problem.lines");
    case StepsProblem::NoSteps:
        return qtTrId("Trends.steps.problem.nothing");
    case StepsProblem::UnclearSteps:
        return qtTrId("Trends.steps.problem.column");
    case StepsProblem::UnclearDays:
        return qtTrId("Trends.steps.problem.days");
    case StepsProblem::UnclearColumn:
        // The column name comes from the problem at hand and can be long, so at most 40 characters
        // of it are shown.
        return qtTrId("Trends.steps.problem.otherColumn").arg(problem.column.left(40));
    case StepsProblem::UnclearDates:
        return qtTrId("Trends.steps.problem.dates");
    case StepsProblem::UnreadableLine:
        return qtTrId("Trends.steps.problem.line").arg(problem.line);
    case StepsProblem::UnevenLine:
        return qtTrId("Trends.steps.problem.uneven").arg(problem.line);
    case StepsProblem::UnreadableTime:
        return qtTrId("Trends.steps.problem.time").arg(problem.line);
    case StepsProblem::RepeatedLine:
        return qtTrId("Trends.steps.problem.repeated").arg(problem.line);
    case StepsProblem::FutureLine:
        return qtTrId("Trends.steps.problem.future").arg(problem.line);
    case StepsProblem::LongLine:
        return qtTrId("Trends.steps.problem.long").arg(problem.line);
    case StepsProblem::TooManySteps:
        return qtTrId("Trends.steps.problem.tooMany").arg(problem.line);
    // Has no reason of its own and leaves the switch for the general text about failed writing, as
    // would a kind that is not listed here.
    case StepsProblem::NotStored:
        break;
    }
    return qtTrId("common_write_failed");
}

} // namespace

QString stepsImportText(const tl::expected<int, StepsProblem> &days)
{
    // The number is passed as the count, so the translation can choose its plural form.
    return days ? qtTrId("Trends.steps.imported", *days)
                : qtTrId("Trends.steps.notImported").arg(text(days.error()));
}
