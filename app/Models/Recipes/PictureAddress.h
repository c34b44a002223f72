#pragma once

#include <QString>

// Where a picture of a recipe or an ingredient lies: a path such as RMRecipe::imagePath() under the
// configured address.
QString pictureAddress(const QString &path);
