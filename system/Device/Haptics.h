#pragma once

#include <functional>

// The short taps that a phone gives to the hand. A desktop has none, so nothing happens until a player is
// set.
namespace Haptics {

enum class Feedback { Impact, Selection, Success };

using Player = std::function<void(Feedback)>;

void setPlayer(const Player &player);
void play(Feedback feedback);

} // namespace Haptics
