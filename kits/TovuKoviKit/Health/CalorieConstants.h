#pragma once

#include "TovuKoviKit/Records/Values.h"

// The two figures of the daily calorie calculation that depend on an answer alone.
double mifflinConstant(UserGender gender);
double activityCoefficient(UserActivity activity);
