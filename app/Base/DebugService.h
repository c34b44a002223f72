#pragma once

#include "Debug/Pages/Modules.h"
#include "TovuDebugMenu/DebugMenu.h"
#include "Views/Routes/SheetCoordinator.h"

// The debug menu of the application, and the screens that it opens. Made when a tester first asks for it, and
// kept from then on.
class DebugService : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(DebugMenu *menu READ menu CONSTANT)
    Q_PROPERTY(SheetCoordinator *screens READ screens CONSTANT)

public:
    explicit DebugService(QObject *parent = nullptr);

    DebugMenu *menu() { return m_menu.get(); }
    SheetCoordinator *screens() { return &m_screens; }

Q_SIGNALS:
    void alert(const QString &title, const QString &message);

private:
    DebugHost host();

    SheetCoordinator m_screens;
    OnboardingDebugService m_onboarding;
    ProfileDebugService m_profile;
    GoalsDebugService m_goals;
    WeeklyRecapDebugService m_weeklyRecap;
    AdventCalendarDebugService m_adventCalendar;
    TrendsDebugService m_trends;
    std::unique_ptr<DebugMenu> m_menu;
};
