#pragma once

#include "TovuKoviKit/Records/Values.h"

namespace FoodPrograms {
Q_NAMESPACE

// The meal programs that a user can follow. Stored by their numbers.
enum class FoodProgram {
    standard = 1,
    sport,
    bikini,
    winter,
    exams,
    wedding,
    detox,
    stopSmoking,
    cardio,
    transit,
    senior,
    fertility,
    pregnancy,
    family
};
Q_ENUM_NS(FoodProgram)

} // namespace FoodPrograms

using FoodPrograms::FoodProgram;

std::optional<FoodProgram> foodProgram(int number);

// Whether what it leaves out can do harm: a search doesn't offer it either.
bool protectsHealth(FoodProgram program);

QString localizedName(FoodProgram program);
QString localizedSubtitle(FoodProgram program);
QString localizedDescription(FoodProgram program);
QString image(FoodProgram program); // the name of its picture
