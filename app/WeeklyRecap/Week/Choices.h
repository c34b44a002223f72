#pragma once

#include "TovuKoviKit/Records/Values.h"

// The recap's small values. Those that are stored are stored by the names of their cases (rawText()).
namespace WeeklyRecap {
Q_NAMESPACE

// One page each.
enum class ScreenKind {
    intro,
    meals,
    calories,
    nutrition,
    topMeal,
    burned,
    steps,
    weightLog,
    weightTrend,
    kovi,
    summary,
    starterIntro,
    starterTip,
    offline
};
Q_ENUM_NS(ScreenKind)

QString debugTitle(ScreenKind kind);
// Whether the page has a part in the story player's bar.
bool isProgressSegment(ScreenKind kind);
bool showsStoryNavigation(ScreenKind kind);

// What the user says when little was logged: meals are missing, or that was all.
enum class IntakeAnswer { missing, everything, noAnswer };
Q_ENUM_NS(IntakeAnswer)

// The player: pages swiped upwards, or a story that moves on with a click.
enum class RecapNav { swipe, story };
Q_ENUM_NS(RecapNav)

enum class StarterVariant { a, b };
Q_ENUM_NS(StarterVariant)

// Weeks from Monday to Sunday, or from Sunday to Saturday.
enum class Region { eu, us };
Q_ENUM_NS(Region)

// How far the user is with a week's recap.
enum class RecapStatus { ready, inProgress, completed };
Q_ENUM_NS(RecapStatus)

enum class RecapType { none, starter, full };

// The verdict on a week.
enum class Tone { great, mixed, tough, incomplete, safety, rapid };

enum class WeightGoal { loss, maintain, gain };

} // namespace WeeklyRecap
