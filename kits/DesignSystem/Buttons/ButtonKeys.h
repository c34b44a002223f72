#pragma once

#include <QObject>

class QQuickItem;

// Lets Return press the button that has the keyboard, as Space does, in every window. One with
// KeyboardHints.leavesReturn leaves it to the screen around it.
class ButtonKeys : public QObject
{
    Q_OBJECT
public:
    using QObject::QObject;

    // What the button opened has closed again. Until the keyboard leaves it, Return goes on with the screen
    // around, if that has a use for it.
    static void setAnswered(QQuickItem *button, bool isAnswered);

    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    bool m_pressing = false;
};
