#pragma once

#include <QObject>

// Lets Return press the button that has the keyboard, as Space does, in every window. One with
// KeyboardHints.leavesReturn leaves it to the screen around it.
class ButtonKeys : public QObject
{
    Q_OBJECT
public:
    using QObject::QObject;

    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    bool m_pressing = false;
};
