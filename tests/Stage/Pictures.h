#pragma once

#include "Stage.h"

// Leaves a picture of the stage in the folder that NOMIVO_PICTURES names; without one it does nothing.
void drawWhenAsked(const Stage &stage, const QString &name);
