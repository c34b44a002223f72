#pragma once

#include "Sentence.h"

#include <deque>

// Changes to try: mostly rules that would make a sentence better which is read wrongly now.
std::vector<Change> ideas(const Rules &rules, std::deque<Sentence> &sentences);
