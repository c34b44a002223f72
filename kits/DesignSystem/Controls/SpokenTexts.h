#pragma once

#include <QAccessible>
#include <QObject>
#include <QPointer>

class QQuickItem;

// Lets a screen reader hear the plain texts of every window, each in its own words, unless something around
// it says them already. A page without a name is called after its first heading: one that asks or explains
// something (Accessible.Pane) is read out when the keyboard comes to it, one to look through
// (Accessible.Grouping) is not. Nothing is looked at before a reader is there.
class SpokenTexts : public QObject, QAccessible::ActivationObserver
{
    Q_OBJECT
public:
    explicit SpokenTexts(QObject *parent);
    ~SpokenTexts() override;
    // Whether a reader is there.
    static bool areHeard() { return s_areHeard; }

private:
    using Items = QList<QPointer<QQuickItem>>;

    bool eventFilter(QObject *watched, QEvent *event) override;
    void accessibilityActiveChanged(bool active) override;
    void watchWindows();
    void watch(QQuickItem *item);
    void lookInto();
    void later(Items &items, QQuickItem *item);
    void catchUp();
    Q_SLOT void follow();
    void callPageAfter(QObject *heading);
    void speak(QQuickItem *text);

    static inline bool s_areHeard = false;
    Items m_grown;   // with children that nobody has looked at yet
    Items m_changed; // texts
};
