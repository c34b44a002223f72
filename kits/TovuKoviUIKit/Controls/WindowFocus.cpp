#include "WindowFocus.h"

#include "DesignSystem/Controls/ItemKind.h"
#include "DesignSystem/Controls/KeyboardHints.h"
#include "KeyboardScroll.h"
#include "WindowTouch.h"

#include <QKeyEvent>
#include <QQuickItem>
#include <QQuickWindow>
#include <algorithm>

using namespace std::chrono_literals;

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

// Lists make their rows as they come into view, and Tab follows the order in which they were made. Others
// whose parts change places say so.
void putInOrder(const QQuickItem *item)
{
    if (!item->isVisible())
        return;
    QList<QQuickItem *> children = item->childItems();
    const bool isList = item->parentItem() && ItemKind::isList(item->parentItem());
    if (isList || KeyboardHints::of(item).readsInOrder) {
        const auto isBefore = [](const QQuickItem *a, const QQuickItem *b) {
            return std::pair(a->y(), a->x()) < std::pair(b->y(), b->x());
        };
        if (!std::is_sorted(children.begin(), children.end(), isBefore)) {
            std::stable_sort(children.begin(), children.end(), isBefore);
            for (qsizetype i = 1; i < children.size(); ++i)
                children.at(i)->stackAfter(children.at(i - 1));
        }
    }
    for (const QQuickItem *child : std::as_const(children))
        putInOrder(child);
}

bool isInMenu(const QQuickItem *item)
{
    return ItemKind::isMenu(ItemKind::popupAround(item));
}

// Where Tab begins on a page while the keyboard is on none of its controls: with what the page is for, not
// with "Close" or "Back" above it, nor with the window's first control.
QQuickItem *beginningOfPage(QQuickItem *item)
{
    while (item && !item->activeFocusOnTab() && !ItemKind::popup(item)) {
        if (QQuickItem *beginning = KeyboardHints::of(item).beginning)
            return item->isAncestorOf(beginning->nextItemInFocusChain()) ? beginning : item;
        item = item->parentItem();
    }
    return nullptr;
}

// Controls have a ring around them when it was Tab that led there. Whoever works by keyboard needs it always.
void showFocus(QQuickItem *item)
{
    const QVariant isSeen = item->property("visualFocus");
    if (isSeen.isValid() && !isSeen.toBool())
        item->setProperty("focusReason", Qt::TabFocusReason);
}

// Who goes on with the mouse doesn't need it any more: a menu would still open for the keyboard.
void hideFocus(QQuickItem *item)
{
    if (item && item->property("visualFocus").toBool())
        item->setProperty("focusReason", Qt::MouseFocusReason);
}

} // namespace

WindowFocus::WindowFocus(QQuickWindow *window) : QObject(window), m_window(window)
{
    window->installEventFilter(this);
    new WindowTouch(window);
    m_losing.setSingleShot(true);
    m_losing.setInterval(100ms); // for whoever takes the keyboard himself
    connect(&m_losing, &QTimer::timeout, this, [this] {
        // While another window has the keyboard, this one only seems to have lost it.
        QQuickItem *next = m_isByKeyboard && m_window->isActive() ? afterLost() : nullptr;
        if (next)
            next->forceActiveFocus(Qt::TabFocusReason);
    });
    connect(window, &QQuickWindow::activeFocusItemChanged, this, [this] {
        QQuickItem *item = m_window->activeFocusItem();
        if (item && item->activeFocusOnTab() && !isInMenu(item)) {
            m_trail.clear();
            for (QQuickItem *around = item; around; around = around->parentItem())
                m_trail.append({around, item->mapRectToItem(around, item->boundingRect())});
            connect(item, &QQuickItem::visibleChanged, &m_losing, qOverload<>(&QTimer::start),
                    Qt::UniqueConnection);
        }
        m_losing.start();
        if (item && m_isByKeyboard)
            showFocus(item);
        if (!item || !m_keyMoves)
            return;
        KeyboardScroll::reveal(item);
        // What is typed now takes the place of the line.
        if (ItemKind::isTextInput(item))
            QMetaObject::invokeMethod(item, "selectAll");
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
    case QEvent::TouchBegin: {
        // Not the place in the scene, which a touch has only once the window handles it.
        const QPointF point = static_cast<QPointerEvent *>(event)->point(0).position();
        m_keyMoves = m_isByKeyboard = false;
        hideFocus(m_window->activeFocusItem());
        release(point);
        m_clicked.clear();
        addHovered(m_window->contentItem(), point, m_clicked);
        break;
    }
    case QEvent::MouseMove:
        unlight(static_cast<QMouseEvent *>(event)->scenePosition());
        break;
    case QEvent::KeyPress:
        return pressKey(static_cast<QKeyEvent *>(event));
    default:
        break;
    }
    return false;
}

bool WindowFocus::pressKey(QKeyEvent *event)
{
    // A shortcut that has no use just now, as Ctrl+1 in a sheet, still brings its digit. Nobody means to type
    // it.
    const auto commands = Qt::ControlModifier | Qt::AltModifier | Qt::MetaModifier;
    if (event->modifiers() & commands && !event->text().isEmpty() && event->text().front().isDigit())
        return true;
    const int key = event->key();
    const bool isTab = key == Qt::Key_Tab || key == Qt::Key_Backtab;
    const bool isArrow = key >= Qt::Key_Home && key <= Qt::Key_PageDown; // those and what lies between them
    m_keyMoves = isTab || isArrow;
    m_isByKeyboard = m_isByKeyboard || m_keyMoves;
    if (isTab) {
        putInOrder(m_window->contentItem());
        // It may be the only place to go to.
        if (m_window->activeFocusItem())
            showFocus(m_window->activeFocusItem());
    }
    if (key == Qt::Key_Tab && !event->modifiers()) {
        QQuickItem *next = afterLost();
        if (!next) {
            const QQuickItem *page = beginningOfPage(m_window->activeFocusItem());
            next = page ? const_cast<QQuickItem *>(page)->nextItemInFocusChain() : nullptr;
        }
        if (next) {
            next->forceActiveFocus(Qt::TabFocusReason);
            return true;
        }
    }
    return isArrow && !(event->modifiers() & ~Qt::KeypadModifier) && turnPage(event);
}

QQuickItem *WindowFocus::afterLost() const
{
    const auto isThere = [](const Around &around) { return around.item && around.item->isVisible(); };
    if (m_trail.isEmpty() || isThere(m_trail.constFirst()))
        return nullptr;
    const auto nearest = std::find_if(m_trail.begin(), m_trail.end(), isThere);
    QQuickItem *focus = m_window->activeFocusItem();
    // Unless the keyboard has gone elsewhere since.
    const bool isElsewhere =
        focus && std::none_of(m_trail.begin(), m_trail.end(),
                              [focus](const Around &around) { return around.item == focus; });
    if (nearest == m_trail.end() || isElsewhere)
        return nullptr;
    // What has moved into its place or stands below; after the last one, the one before.
    QQuickItem *const first = nearest->item->nextItemInFocusChain();
    QQuickItem *last = first;
    for (QQuickItem *next = first; nearest->item->isAncestorOf(next); next = next->nextItemInFocusChain()) {
        last = next;
        if (next->mapRectToItem(nearest->item, next->boundingRect()).center().y() >= nearest->place.top())
            break;
        if (next->nextItemInFocusChain() == first)
            break;
    }
    return last;
}

bool WindowFocus::turnPage(QKeyEvent *event)
{
    // Whoever has the keyboard comes first, then what lies around it. A pop-up would keep every key, also
    // those that it has no use for; only menus know the arrows.
    for (QPointer<QQuickItem> item = m_window->activeFocusItem(); item; item = item->parentItem()) {
        if (ItemKind::popup(item) && !isInMenu(item))
            break;
        event->accept();
        QCoreApplication::sendEvent(item, event);
        if (event->isAccepted() || !item)
            return true;
    }
    KeyboardScroll::scroll(m_window, event->key());
    return true;
}

void WindowFocus::release(const QPointF &point)
{
    QQuickItem *item = m_window->activeFocusItem();
    if (item && item->flags().testFlag(QQuickItem::ItemAcceptsInputMethod) &&
        !KeyboardHints::of(item).staysInEditing && !item->contains(item->mapFromScene(point)))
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
