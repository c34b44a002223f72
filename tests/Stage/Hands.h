#pragma once

#include <QImage>
#include <QPointer>
#include <QQuickItem>
#include <QQuickWindow>
#include <functional>
#include <source_location>

// Eyes and hands of a user in front of a window. They wait for what they are asked for; when it doesn't come,
// they fail the test, say what is there instead, and leave a picture.
//
// Things are found by their objectName. Of several with one name the front ones count, from top to bottom:
//
//     "addWater"        the first one
//     "foodRow[2]"      the third
//     "lunch/addFood"   the one inside of "lunch"
class Hands
{
public:
    using Place = std::source_location;

    virtual ~Hands() = default;
    virtual QQuickWindow *window() const = 0;

    // At this moment, also when the user would have to scroll to it. None: it isn't there, or hidden.
    QQuickItem *find(const QString &name) const;
    bool sees(const QString &name) const { return find(name); }
    int count(const QString &name) const;
    // All that can be read in it. Good with QTRY_COMPARE.
    QString text(const QString &name) const;
    // Whether this text stands anywhere in the window, for what the user's records put there.
    bool reads(const QString &text) const;
    // The window as it is, in a file that outlives the test.
    QString keptPicture() const;

    // Waits until what has changed is laid out.
    void awaitFrame();
    // Waits until it is there, and laid out.
    QQuickItem *await(const QString &name, const Place &place = Place::current());
    // Waits until it is gone.
    void awaitEnd(const QString &name, const Place &place = Place::current());
    // Waits until the condition holds. Looks after each frame.
    bool awaitThat(const std::function<bool()> &condition);

    // Waits until it can be pressed: it is there, enabled, at rest, and nothing lies over it. Scrolls to it.
    QQuickItem *awaitReady(const QString &name, const Place &place = Place::current());
    void click(const QString &name, const Place &place = Place::current());
    void doubleClick(const QString &name, const Place &place = Place::current());
    // Into whatever has the keyboard.
    void type(const QString &text);
    void press(Qt::Key key, int times = 1, Qt::KeyboardModifiers modifiers = {});
    void pressTwice(Qt::Key key); // in haste

    // For what has no name: places in the window.
    static QPoint middle(const QQuickItem *item);
    void click(QPoint point);
    void turnWheel(QPoint point, int notches, Qt::KeyboardModifiers modifiers = {});
    // The page in front, if it scrolls: to its end and back, with the wheel.
    void scrollThrough(const Place &place = Place::current());
    // Without `rest` the finger is still moving when it lets go.
    void drag(QPoint from, QPoint by, bool rest = true);

    // Fails the test at that place, says what can be seen, and leaves a picture.
    void fail(const QString &problem, const Place &place) const;

private:
    QList<QQuickItem *> findAll(const QString &name) const;
    std::optional<QPoint> whereToPress(const QString &name);
    std::optional<QPoint> awaitPress(const QString &name, const Place &place);

    // Where the thing was at the last look.
    QPointer<QQuickItem> m_item;
    QRectF m_itemPlace;
};
