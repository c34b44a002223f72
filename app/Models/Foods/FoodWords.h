#pragma once

#include "FoodCategory.h"

// English and French words for foods, with the category and the emoji that they stand for.
struct FoodWords
{
    FoodCategory category;
    const char *emoji;
    const char *words; // parted by ", "
};
const std::vector<FoodWords> &foodWords();

// The colour behind an emoji.
struct EmojiColor
{
    const char *color;
    const char *emojis; // parted by blanks
};
const std::vector<EmojiColor> &emojiColors();
