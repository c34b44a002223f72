/*
 * Turns stored numbers into programs, and programs into their texts and pictures. Text ids and
 * picture names are built from the enumerator's own name, so renaming an enumerator breaks both.
 */
#include "FoodProgram.h"

#include <QCoreApplication>

namespace {

QString textOf(const char *keyBegin, const QString &code)
{
    return qtTrId((keyBegin + code.toLatin1()).constData());
}

} // namespace

std::optional<FoodProgram> foodProgram(int number)
{
    // Works because the numbers run from 1 to 14 without a gap: 0 and 15 give none. A program
    // added after family must become the new upper end.
    const bool isProgram = number >= int(FoodProgram::standard) && number <= int(FoodProgram::family);
    return isProgram ? std::optional(FoodProgram(number)) : std::nullopt;
}

bool protectsHealth(FoodProgram program)
{
    return program == FoodProgram::pregnancy;
}

QString localizedName(FoodProgram program)
{
    return textOf("program_name_", rawText(program));
}

QString localizedSubtitle(FoodProgram program)
{
    return textOf("program_subtitle_", rawText(program));
}

QString localizedDescription(FoodProgram program)
{
    // Only the description has a different key for this program; its name and subtitle use the raw
    // text.
    return textOf("Program.presentation.description.",
                  program == FoodProgram::stopSmoking ? QStringLiteral("smoker") : rawText(program));
}

QString image(FoodProgram program)
{
    return QStringLiteral("Programs/") + rawText(program);
}
