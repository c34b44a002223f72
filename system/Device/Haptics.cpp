/*
 * Passes a feedback on to the player, if one is set.
 */
#include "Haptics.h"

namespace Haptics {

namespace {

Player current;

} // namespace

void setPlayer(const Player &player)
{
    current = player;
}

void play(Feedback feedback)
{
    if (current)
        current(feedback);
}

} // namespace Haptics
