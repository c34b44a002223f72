/*
 * Copies a module's page under a title with its emoji; rows added to the page later stay out.
 */
#include "ComponentBuilder.h"

std::shared_ptr<TovuDebugComponentBuilder> TovuDebugDebuggableModuleDescriptor::titledBuilder()
{
    const auto page = debugComponentsBuilder();
    auto titled = TovuDebugComponentBuilder::make(moduleEmoji() + QLatin1Char(' ') + page->title());
    titled->m_components = page->components();
    return titled;
}
