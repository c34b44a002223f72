#pragma once

#include <QAccessible>
#include <QObject>

// Whether somebody listens with a screen reader. Who is heard alone is made only then. As long as there is a
// Listener, readers aren't told of items that are being deleted.
class Listener : public QObject, QAccessible::ActivationObserver
{
    Q_OBJECT
public:
    static Listener &shared();
    ~Listener() override;
    bool isThere() const { return m_isThere; }

Q_SIGNALS:
    void isThereChanged();

private:
    Listener();
    void accessibilityActiveChanged(bool active) override;

    bool m_isThere = QAccessible::isActive();
};
