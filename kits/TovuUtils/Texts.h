#pragma once

#include "UserLocale.h"

// The texts on screen, which qtTrId() and qsTrId() look up by their keys. A missing text shows its key.
namespace Texts {

// From now on texts come in this language, or in English when they don't exist in it. Answers which one it
// is.
QString install(const QString &language = UserLocale::language());

} // namespace Texts
