#pragma once

#include <QString>
#include <functional>

// What the pages of the debug menu ask of the application around them.
struct DebugHost
{
    std::function<void(const QString &route)> show;                          // a screen over everything
    std::function<void(const QString &title, const QString &message)> alert; // a message over everything
    std::function<void(const QString &appUserId)> replayWebAnswers;
};
