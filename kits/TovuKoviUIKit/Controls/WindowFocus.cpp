#include "WindowFocus.h"

#include <QKeyEvent>
#include <QQuickItem>
#include <QQuickWindow>

namespace {

void addHovered(QQuickItem *item, const QPointF &point, QList<QPointer<QQuickItem>> &controls)
{
    if (!item->isVisible())
        return;
    if (item->property("hovered").toBool() && item->contains(item->mapFromScene(point)))
        controls.append(item);
    for (QQuickItem *child : item->childItems())
        addHovered(child, point, controls);
}

} // namespace

WindowFocus::WindowFocus(QQuickWindow *window) : QObject(window), m_window(window)
{
    window->installEventFilter(this);
    m_scroll.setPropertyName("contentY");
    m_scroll.setDuration(180);
    m_scroll.setEasingCurve(QEasingCurve::OutCubic);
    connect(window, &QQuickWindow::activeFocusItemChanged, this, [this] {
        if (m_tabPressed && m_window->activeFocusItem())
            reveal(m_window->activeFocusItem());
    });
}

void WindowFocus::installOn(QQuickWindow *window)
{
    if (!window->findChild<WindowFocus *>({}, Qt::FindDirectChildrenOnly))
        new WindowFocus(window);
}

bool WindowFocus::eventFilter(QObject *, QEvent *event)
{
    switch (event->type()) {
    case QEvent::MouseButtonPress:
    case QEvent::TouchBegin:
        m_tabPressed = false;
        release(static_cast<QPointerEvent *>(event)->point(0).scenePosition());
        m_clicked.clear();
        addHovered(m_window->contentItem(), static_cast<QPointerEvent *>(event)->point(0).scenePosition(),
                   m_clicked);
        break;
    case QEvent::MouseMove:
        unlight(static_cast<QMouseEvent *>(event)->scenePosition());
        break;
    case QEvent::KeyPress: {
        const int key = static_cast<QKeyEvent *>(event)->key();
        m_tabPressed = key == Qt::Key_Tab || key == Qt::Key_Backtab;
        break;
    }
    default:
        break;
    }
    return false;
}

void WindowFocus::release(const QPointF &point)
{
    QQuickItem *item = m_window->activeFocusItem();
    if (item && item->flags().testFlag(QQuickItem::ItemAcceptsInputMethod) &&
        !item->contains(item->mapFromScene(point)))
        item->setFocus(false, Qt::MouseFocusReason);
}

void WindowFocus::unlight(const QPointF &point)
{
    for (qsizetype i = m_clicked.size() - 1; i >= 0; --i) {
        QQuickItem *control = m_clicked.at(i);
        if (control && control->contains(control->mapFromScene(point)))
            continue;
        m_clicked.removeAt(i);
        if (!control || !control->property("hovered").toBool())
            continue;
        QHoverEvent leave(QEvent::HoverLeave, {-1, -1}, m_window->mapToGlobal(point), {0, 0});
        QCoreApplication::sendEvent(control, &leave);
    }
}

void WindowFocus::reveal(const QQuickItem *item)
{
    constexpr qreal margin = 24;
    for (QQuickItem *around = item->parentItem(); around; around = around->parentItem()) {
        if (!around->inherits("QQuickFlickable") ||
            around->property("contentHeight").toReal() <= around->height())
            continue;
        const QRectF place = item->mapRectToItem(around, item->boundingRect());
        const qreal above = place.top() - margin;
        const qreal below = place.bottom() + margin - around->height();
        const qreal scroll = above < 0 ? above : std::clamp(below, 0.0, std::max(0.0, above));
        const qreal from = around->property("contentY").toReal();
        const qreal first = around->property("originY").toReal() - around->property("topMargin").toReal();
        const qreal last = std::max(first, first + around->property("topMargin").toReal() +
                                               around->property("contentHeight").toReal() +
                                               around->property("bottomMargin").toReal() - around->height());
        const qreal to = std::clamp(from + scroll, first, last);
        if (to == from)
            return;
        m_scroll.stop();
        m_scroll.setTargetObject(around);
        m_scroll.setStartValue(from);
        m_scroll.setEndValue(to);
        m_scroll.start();
        return;
    }
}
