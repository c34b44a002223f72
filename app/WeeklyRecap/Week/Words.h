#pragma once

#include "Input.h"

namespace WeeklyRecap {

// Who reads a recap decides what it may say. The first of these that is true:
enum class Reader {
    hungry,    // very little was logged, and it was all
    forgetful, // very little was logged
    fragile,   // could be harmed by reading that they ate too much, should move more, or lose weight well
    usual
};

// Everything that a recap says. What a reader's words leave out, nobody says to them.
struct Words
{
    // A paragraph for each page; empty where there is nothing to say
    QString meals = {};
    QString topMeal = {};
    QString calories = {};
    QString range = {}; // below the energy of each day: which ones were in range, and which don't count
    QString nutrition = {};
    QString burned = {};
    QString steps = {};
    QString weight = {};
    bool recommendsMoving = false; // as much as to everybody
    bool praisesWeight = false;    // that goes down, or stays

    // The summary
    QString title = {};
    QString headline = {};
    QString focusTitle = {};
    QList<FocusItem> focus = {}; // for next week: three things
    QList<FocusItem> tips = {};  // in their place, for who logged one or two days

    // The mentor, where his report leaves it open
    QString mentor = {};
    QString evidence = {};
    FocusItem tip = {};
    bool asksForSomething = true; // the tip
};

} // namespace WeeklyRecap
