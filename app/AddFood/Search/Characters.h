#pragma once

#include <QString>

// Texts counted as the reader sees them: a letter with its accents is one character, and so is an emoji.
namespace Characters {

int count(const QString &text);
// At most `most` characters and a "…" in place of the others.
QString shortened(const QString &text, int most);

} // namespace Characters
