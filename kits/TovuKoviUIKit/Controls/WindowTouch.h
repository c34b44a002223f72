#pragma once

#include <QObject>
#include <memory>

class QQuickItem;
class QQuickWindow;

// What Qt Quick leaves out about fingers on a window, and about a mouse whose wheel still moves the page: its
// click stops that and counts, which newer versions of Qt forget.
// - A tap that stops a gliding page presses nothing on it. Qt lets most pages glide; one that moves itself
//   says so with a property `glides`.
// - Two thumbs type: in a sheet, a finger that comes down takes nothing from one that is still there.
class WindowTouch : public QObject
{
    Q_OBJECT
public:
    explicit WindowTouch(QQuickWindow *window);
    ~WindowTouch() override;

protected:
    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    QQuickWindow *m_window;
    const std::unique_ptr<QQuickItem> m_cover; // of the page that the last finger has stopped
};
