#include "WindowTouch.h"

#include "DesignSystem/Controls/ItemKind.h"

#include <QCoreApplication>
#include <QQuickWindow>
#include <algorithm>
#include <limits>

namespace {

// Takes fingers, which the page around it still follows, and lets a mouse press what lies below.
class Cover : public QQuickItem
{
public:
    Cover()
    {
        setAcceptTouchEvents(true);
        setZ(std::numeric_limits<qreal>::max());
    }

protected:
    void touchEvent(QTouchEvent *event) override { event->accept(); }
};

bool glides(const QQuickItem *page)
{
    return page->property("moving").toBool() || page->property("glides").toBool();
}

// The one in front. What else may lie before it gets the finger all the same.
QQuickItem *glidingPage(QQuickItem *item, const QPointF &point)
{
    if (!item->isVisible())
        return nullptr;
    const bool isUnder = item->contains(item->mapFromScene(point));
    if (item->clip() && !isUnder)
        return nullptr;
    if (isUnder && ItemKind::isFlickable(item) && glides(item))
        return item;
    QList<QQuickItem *> children = item->childItems();
    std::stable_sort(children.begin(), children.end(),
                     [](const QQuickItem *a, const QQuickItem *b) { return a->z() < b->z(); });
    for (auto child = children.crbegin(); child != children.crend(); ++child) {
        if (QQuickItem *page = glidingPage(*child, point))
            return page;
    }
    return nullptr;
}

} // namespace

WindowTouch::WindowTouch(QQuickWindow *window)
    : QObject(window), m_window(window), m_cover(std::make_unique<Cover>())
{
    window->installEventFilter(this);
}

WindowTouch::~WindowTouch() = default;

bool WindowTouch::eventFilter(QObject *, QEvent *event)
{
    if (event->type() == QEvent::MouseButtonPress) {
        QQuickItem *page =
            glidingPage(m_window->contentItem(), static_cast<QMouseEvent *>(event)->position());
        if (page && !page->property("flicking").toBool())
            QMetaObject::invokeMethod(page, "cancelFlick");
    }
    if (event->type() == QEvent::TouchBegin) {
        // Not the place in the scene, which a touch has only once the window handles it.
        const QPointF point = static_cast<QTouchEvent *>(event)->point(0).position();
        QQuickItem *page = glidingPage(m_window->contentItem(), point);
        m_cover->setParentItem(page);
        if (page)
            m_cover->setSize(page->size());
    }
    if (event->type() != QEvent::TouchUpdate)
        return false;
    const auto *touch = static_cast<QTouchEvent *>(event);
    if (touch->pointCount() == 1 || !touch->touchPointStates().testFlag(QEventPoint::Pressed))
        return false;
    // For a press, Qt asks all that lies below any of the fingers, down to what a modal pop-up covers. The
    // pop-up then takes every finger for itself. Alone, each ends at the first that wants it.
    for (const QEventPoint &point : touch->points()) {
        QTouchEvent alone(touch->type(), touch->pointingDevice(), touch->modifiers(), {point});
        alone.setTimestamp(touch->timestamp());
        QCoreApplication::sendEvent(m_window, &alone);
    }
    return true;
}
