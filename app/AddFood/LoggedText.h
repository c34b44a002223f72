#pragma once

#include "TovuKoviKit/Records/Values.h"

#include <QDate>

// "Added to lunch", with the day unless it is today's lunch and home shows it.
QString loggedText(MealType meal, const QDate &day);
