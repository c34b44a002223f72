#pragma once

#include "Analytics/FeatureAvailability.h"
#include "TovuDebug/ComponentBuilder.h"

// A tester's say over a feature's flag, and the flag as the service reports it.
void addFlagRows(TovuDebugComponentBuilder &page, FeatureAvailability &feature);

QString light(bool isOn); // "🟢" or "🔴"
