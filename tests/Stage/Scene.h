#pragma once

#include "Hands.h"

#include <QQuickView>

// A window that shows what a piece of QML says.
class Scene : public Hands
{
public:
    // Things are at their place at once, except where a test watches them move. They do it quickly.
    enum class Movement { Reduced, Full };

    explicit Scene(const QByteArray &content, QSize size = {393, 600}, Movement movement = Movement::Reduced);
    ~Scene() override;

    QQuickView *window() const override { return m_view.get(); }
    QQuickItem *root() const { return m_view->rootObject(); }

    // An object that nobody sees (a sheet, a view model) by its name; without one the first of its type.
    template<class Type>
    Type *object(const QString &name = {}) const
    {
        return name.isEmpty() ? root()->findChild<Type *>() : root()->findChild<Type *>(name);
    }

private:
    class Haste;

    std::unique_ptr<Haste> m_haste;
    std::unique_ptr<QQuickView> m_view = std::make_unique<QQuickView>();
};
