/*
 * Builds the debug menu as a tree and hands some of its pages callbacks into the application. The
 * constructor makes the pages first, then nests their builders under two sections, and last makes
 * the menu from the finished root and the modules of TovuServices.
 */
#include "DebugService.h"

#include "Onboarding/WebFunnel/WebFunnelManager.h"
#include "TovuApp/AppService.h"
#include "TovuExperiments/ExperimentsService.h"
#include "TovuNotifications/NotificationsService.h"
#include "TovuServices.h"

DebugService::DebugService(QObject *parent)
    : QObject(parent), m_onboarding(host()), m_profile(host()), m_weeklyRecap(host())
{
    const auto application = TovuDebugComponentBuilder::make(QStringLiteral("Nomivo"));
    application->addNested(m_profile.titledBuilder());
    const auto features = TovuDebugComponentBuilder::make(QStringLiteral("Features"));
    // The modules differ in type, so the list has to name their common base; it could not be
    // deduced from the pointers.
    for (TovuDebugDebuggableModuleDescriptor *module :
         std::initializer_list<TovuDebugDebuggableModuleDescriptor *>{&m_onboarding, &m_goals, &m_weeklyRecap,
                                                                      &m_adventCalendar, &m_trends})
        features->addNested(module->titledBuilder());
    const auto root = TovuDebugComponentBuilder::make(QStringLiteral("Debug 🪲"));
    root->addSection(application).addSection(features);
    m_menu = std::make_unique<DebugMenu>(root, TovuServices::shared().debuggableModules());
}

// Called while members are still being constructed, so it only captures this; screens and signal
// are used when a callback runs.
DebugHost DebugService::host()
{
    return {
        .show = [this](const QString &route) { m_screens.show(route); },
        .alert = [this](const QString &title, const QString &message) { Q_EMIT alert(title, message); },
        .replayWebAnswers = [](const QString &appUserId) { WebFunnelManager::shared().replay(appUserId); }};
}
