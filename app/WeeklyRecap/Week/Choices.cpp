/*
 * Names the recap's pages for debugging and tells which of them take part in the story player. The
 * bar's pages are those with navigation except one, so a page excluded from navigation also leaves
 * the bar.
 */
#include "Choices.h"

QString WeeklyRecap::debugTitle(ScreenKind kind)
{
    switch (kind) {
    case ScreenKind::intro:
        return QStringLiteral("Intro");
    case ScreenKind::meals:
        return QStringLiteral("Meals logged");
    case ScreenKind::calories:
        return QStringLiteral("Calories");
    case ScreenKind::nutrition:
        return QStringLiteral("Nutrition (macros)");
    case ScreenKind::topMeal:
        return QStringLiteral("Top meal");
    case ScreenKind::burned:
        return QStringLiteral("Activity");
    case ScreenKind::steps:
        return QStringLiteral("Steps");
    case ScreenKind::weightLog:
        return QStringLiteral("Weight · log");
    case ScreenKind::weightTrend:
        return QStringLiteral("Weight · trend");
    case ScreenKind::kovi:
        return QStringLiteral("Kovi's take");
    case ScreenKind::summary:
        return QStringLiteral("Summary");
    case ScreenKind::starterIntro:
        return QStringLiteral("Starter · intro");
    case ScreenKind::starterTip:
        return QStringLiteral("Starter · fin");
    case ScreenKind::offline:
        return QStringLiteral("Offline");
    }
    // Reached only by a value outside the enum. The switch has no default, which lets compilers
    // warn when a new case has no title.
    return {};
}

// The starter's intro can be navigated but has no segment: of the 14 kinds, 11 have navigation and
// 10 a segment.
bool WeeklyRecap::isProgressSegment(ScreenKind kind)
{
    return showsStoryNavigation(kind) && kind != ScreenKind::starterIntro;
}

bool WeeklyRecap::showsStoryNavigation(ScreenKind kind)
{
    return kind != ScreenKind::summary && kind != ScreenKind::offline && kind != ScreenKind::starterTip;
}
