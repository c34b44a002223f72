#pragma once

#include <QRandomGenerator>

// What people see of chance: which dish, which of several sentences. The dice can be loaded, and then fall
// alike at every throw, so that a test knows what comes.
namespace Chance {

inline bool isFair = true;

inline QRandomGenerator dice()
{
    return isFair ? QRandomGenerator::securelySeeded() : QRandomGenerator(1);
}

} // namespace Chance
