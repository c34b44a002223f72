#pragma once

#include "Services/Recipes/PublicAPICollection.h"

// In place of each present that the user can't or won't eat, another recipe: something sweet, if possible,
// and the same one on every day. False when nothing suits.
bool exchangeUnsuitable(QList<PublicAPIRecipeSummary> &presents);
