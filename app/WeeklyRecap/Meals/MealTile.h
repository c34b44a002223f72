#pragma once

#include <QImage>

// The plate that stands for a meal: the same picture for the same number, whatever was eaten.
namespace MealTile {

// A circle with a white rim, as large as the image.
QImage paint(int index, int pixels);

} // namespace MealTile
