/*
 * Adds one section of module pages to the shared root builder, then makes a new page from it on
 * each request. The module pointers are used only during construction.
 */
#include "DebugMenu.h"

DebugMenu::DebugMenu(std::shared_ptr<TovuDebugComponentBuilder> root,
                     const std::vector<TovuDebugDebuggableModuleDescriptor *> &modules, QObject *parent)
    : QObject(parent), m_root(std::move(root))
{
    if (modules.empty())
        return;
    const auto frameworks = TovuDebugComponentBuilder::make(QStringLiteral("Tovu Frameworks"));
    for (auto *module : modules)
        frameworks->addNested(module->titledBuilder());
    m_root->addSection(frameworks);
}

DebugPage *DebugMenu::page() const
{
    auto *page = new DebugPage(m_root);
    // The page has no parent, so the JavaScript engine has to delete it.
    QJSEngine::setObjectOwnership(page, QJSEngine::JavaScriptOwnership);
    return page;
}
