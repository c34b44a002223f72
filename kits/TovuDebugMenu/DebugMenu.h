#pragma once

#include "DebugPage.h"

#include "TovuDebug/ComponentBuilder.h"
#include "TovuDebug/Presenter.h"

// The debug menu of one root builder. Whoever holds it asks for it with present(); a DebugMenuSheet shows it.
class DebugMenu : public QObject, public TovuDebugPresenterDescriptor
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("The application makes its menu.")

public:
    // The modules' pages follow below what the root holds, under "Tovu Frameworks".
    explicit DebugMenu(std::shared_ptr<TovuDebugComponentBuilder> root,
                       const std::vector<TovuDebugDebuggableModuleDescriptor *> &modules = {},
                       QObject *parent = nullptr);

    Q_INVOKABLE void present() override { Q_EMIT presented(); }
    // Its first page. Each showing begins with what the modules deliver then.
    Q_INVOKABLE DebugPage *page() const;

Q_SIGNALS:
    void presented();

private:
    std::shared_ptr<TovuDebugComponentBuilder> m_root;
};
