#pragma once

#include <QAccessible>
#include <QObject>
#include <QPointer>

class QQuickItem;

// Lets a screen reader hear the plain texts of every window, each in its own words. A text inside a control,
// or inside anything else that says what it holds, stays silent: it would be heard twice. A page
// (Accessible.Pane) without a name is called after its first heading. Nothing is looked at before a reader is
// there.
class SpokenTexts : public QObject, QAccessible::ActivationObserver
{
    Q_OBJECT
public:
    explicit SpokenTexts(QObject *parent);
    ~SpokenTexts() override;

private:
    bool eventFilter(QObject *watched, QEvent *event) override;
    void accessibilityActiveChanged(bool active) override;
    void watch(QQuickItem *item);
    void lookInto();
    void watchGrown();
    Q_SLOT void follow();
    void callPageAfter(QObject *heading);
    void speak(QQuickItem *text);

    QList<QPointer<QQuickItem>> m_grown; // with children that nobody has looked at yet
};
