#pragma once

#include "TovuDebug/ComponentBuilder.h"

// Every kind of row that the debug menu has, each with a module that keeps what is chosen.
std::shared_ptr<TovuDebugComponentBuilder> sampleDebugMenu();
