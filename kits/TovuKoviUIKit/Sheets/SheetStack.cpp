/*
 * Keeps the sheets of a window in the order they came and links the items inside them to their
 * sheet. A presenter enters with add(), hands back the focus with release() when it begins to
 * close, and leaves with remove() once it is gone, so a closing sheet keeps its place meanwhile.
 * The window's events pass through here for Escape and the wheel. A SheetScope finds the sheet
 * around its item by walking up the parents to a panel, and moves its hold and its scrolling count
 * along when that sheet changes.
 */
#include "SheetStack.h"

#include "PressEcho.h"

#include "DesignSystem/Buttons/ButtonKeys.h"
#include "DesignSystem/Controls/ItemKind.h"

#include <QKeyEvent>
#include <algorithm>

SheetStack::SheetStack(QQuickWindow *window)
    : QObject(window), m_window(window), m_echo(new PressEcho(window))
{
    window->installEventFilter(this);
    connect(window, &QQuickWindow::activeFocusItemChanged, this, [this] {
        QQuickItem *focus = m_window->activeFocusItem();
        // A focus in a pop-up that is no sheet is not remembered, so a sheet opened from there
        // gives it back to the control that had it before.
        if (focus && (!ItemKind::popupAround(focus) || around(focus)))
            m_lastFocus = focus;
        // The mark lasts only while the focus stays where release() put it.
        if (m_answered && m_answered != focus)
            ButtonKeys::setAnswered(std::exchange(m_answered, nullptr), false);
    });
}

// The stack is a child of its window, so later calls find it and it goes with the window, which
// must not be null.
SheetStack *SheetStack::of(QQuickWindow *window)
{
    auto *stack = window->findChild<SheetStack *>({}, Qt::FindDirectChildrenOnly);
    return stack ? stack : new SheetStack(window);
}

SheetScope *SheetStack::qmlAttachedProperties(QObject *object)
{
    auto *item = qobject_cast<QQuickItem *>(object);
    return item ? new SheetScope(item) : nullptr;
}

// Looks two levels down, at the children of each layer in the window's content. Hidden items and
// tool tips do not count, so a mere hint does not cover the page.
QList<QQuickItem *> SheetStack::popups(const QQuickWindow *window)
{
    QList<QQuickItem *> found;
    for (const QQuickItem *layer : window->contentItem()->childItems()) {
        for (QQuickItem *item : layer->childItems()) {
            const QObject *popup = item->isVisible() ? ItemKind::popup(item) : nullptr;
            if (popup && !ItemKind::isToolTip(popup))
                found.append(item);
        }
    }
    return found;
}

bool SheetStack::isCovered(const QQuickWindow *window)
{
    return !popups(window).isEmpty();
}

qsizetype SheetStack::indexOf(const SheetPresenter *sheet) const
{
    for (qsizetype i = 0; i < m_entries.size(); ++i) {
        if (m_entries[i].sheet == sheet)
            return i;
    }
    return -1;
}

// Topmost first, and a list of its own, because closing or finishing these sheets changes
// m_entries under way. For a sheet that is not in the stack, indexOf() gives -1 and all of them
// come.
QList<SheetPresenter *> SheetStack::above(const SheetPresenter *sheet) const
{
    QList<SheetPresenter *> sheets;
    for (qsizetype i = m_entries.size() - 1; i > indexOf(sheet); --i)
        sheets.append(m_entries[i].sheet);
    return sheets;
}

SheetPresenter *SheetStack::innermost() const
{
    for (auto entry = m_entries.crbegin(); entry != m_entries.crend(); ++entry) {
        if (entry->sheet->phase() != SheetPresenter::Closing)
            return entry->sheet;
    }
    return nullptr;
}

SheetPresenter *SheetStack::around(const QQuickItem *item) const
{
    for (; item; item = item->parentItem()) {
        for (const Entry &entry : m_entries) {
            if (entry.sheet->panel() == item)
                return entry.sheet;
        }
    }
    return nullptr;
}

SheetPresenter *SheetStack::next(const SheetPresenter *sheet) const
{
    for (qsizetype i = indexOf(sheet) + 1; i > 0 && i < m_entries.size(); ++i) {
        SheetPresenter *const other = m_entries[i].sheet;
        // A leaving sheet is passed over: if B leaves while C has come over it, A gets C. Only for
        // a sheet that is leaving itself does a leaving one count.
        if (other->phase() != SheetPresenter::Closing || sheet->phase() == SheetPresenter::Closing)
            return other;
    }
    return nullptr;
}

void SheetStack::tellOfOrder() const
{
    for (const Entry &entry : m_entries)
        Q_EMIT entry.sheet->aboveChanged();
}

bool SheetStack::dismiss()
{
    SheetPresenter *sheet = innermost();
    if (sheet)
        sheet->close();
    return sheet;
}

void SheetStack::add(SheetPresenter *sheet)
{
    m_window->installEventFilter(this); // again, to be the first
    // Whether the focus was shown is kept too, so that release() can give it back with the reason
    // that shows it again.
    m_entries.append({sheet, m_lastFocus, m_lastFocus && m_lastFocus->property("visualFocus").toBool()});
    tellOfOrder();
}

void SheetStack::release(SheetPresenter *sheet)
{
    const qsizetype index = indexOf(sheet);
    if (index < 0)
        return;
    // From the top down, each can hand the focus one level lower, so that it may reach this sheet
    // before the test below.
    for (SheetPresenter *inner : above(sheet))
        inner->close();
    tellOfOrder();

    const QQuickItem *focus = m_window->activeFocusItem();
    const bool ownsFocus = !focus || focus == m_window->contentItem() || around(focus) == sheet;
    if (!ownsFocus)
        return;
    const Entry entry = m_entries[index];
    const SheetPresenter *below = innermost();
    // What had the focus may be gone, hidden or in another window by now. Then the next sheet that
    // stays takes it, or else the page.
    if (entry.focusBefore && entry.focusBefore->window() == m_window && entry.focusBefore->isVisible()) {
        entry.focusBefore->forceActiveFocus(entry.focusWasVisible ? Qt::TabFocusReason
                                                                  : Qt::PopupFocusReason);
        // Only after the focus has moved: the handler of that change must first take the mark from
        // the former control.
        m_answered = entry.focusBefore;
        ButtonKeys::setAnswered(m_answered, true);
    } else if (below && below->panel())
        below->panel()->forceActiveFocus(Qt::PopupFocusReason);
    else
        m_window->contentItem()->forceActiveFocus(Qt::PopupFocusReason);
}

void SheetStack::finishAbove(SheetPresenter *sheet)
{
    for (SheetPresenter *inner : above(sheet))
        inner->finishClosing();
}

void SheetStack::remove(SheetPresenter *sheet)
{
    m_entries.removeIf([sheet](const Entry &entry) { return entry.sheet == sheet; });
    tellOfOrder();
}

bool SheetStack::eventFilter(QObject *object, QEvent *event)
{
    if (event->type() == QEvent::KeyPress && static_cast<QKeyEvent *>(event)->key() == Qt::Key_Escape) {
        // Inside a sheet, a menu or another pop-up the key goes its usual way.
        SheetPresenter *sheet = innermost();
        if (sheet && !ItemKind::popupAround(m_window->activeFocusItem())) {
            sheet->dismiss();
            // The key is spent even when the sheet refuses to go.
            return true;
        }
    }
    if (event->type() == QEvent::Wheel) {
        // Where a modal popup lies over another, Qt keeps the wheel from both. The upper one gets it here.
        const QList<QQuickItem *> open = popups(m_window);
        const QPointF place = static_cast<QWheelEvent *>(event)->position();
        if (open.size() > 1 && open.last()->contains(open.last()->mapFromScene(place)))
            return object->event(event);
    }
    return QObject::eventFilter(object, event);
}

SheetScope::SheetScope(QQuickItem *item) : QObject(item), m_item(item)
{
    connect(item, &QQuickItem::windowChanged, this, &SheetScope::update);
    connect(item, &QQuickItem::parentChanged, this, &SheetScope::update);
    update();
}

SheetPresenter *SheetScope::sheet() const
{
    return m_item->window() ? SheetStack::of(m_item->window())->around(m_item) : nullptr;
}

SheetScope::~SheetScope()
{
    // A hold that is not given back would keep the sheet undismissable after its holder is gone.
    if (m_held)
        m_held->hold(false);
    if (m_filled)
        m_filled->countScrollingPage(false);
}

void SheetScope::setScrollsItself(bool scrollsItself)
{
    if (scrollsItself == m_scrollsItself)
        return;
    m_scrollsItself = scrollsItself;
    tellOfScrolling();
    Q_EMIT scrollsItselfChanged();
}

// Moves the count from the old sheet to the new one, so that what was added to a sheet is also
// taken from it. Without a sheet around the item, nothing is counted until update() finds one.
void SheetScope::tellOfScrolling()
{
    SheetPresenter *const filled = m_scrollsItself ? sheet() : nullptr;
    if (filled == m_filled)
        return;
    if (m_filled)
        m_filled->countScrollingPage(false);
    m_filled = filled;
    if (m_filled)
        m_filled->countScrollingPage(true);
}

void SheetScope::setDismissable(bool dismissable)
{
    if (dismissable == m_isDismissable)
        return;
    m_isDismissable = dismissable;
    hold();
    Q_EMIT isDismissableChanged();
}

void SheetScope::hold()
{
    SheetPresenter *const held = m_isDismissable ? nullptr : sheet();
    if (held == m_held)
        return;
    if (m_held) {
        disconnect(m_held, &SheetPresenter::refused, this, &SheetScope::refused);
        m_held->hold(false);
    }
    m_held = held;
    if (m_held) {
        connect(m_held, &SheetPresenter::refused, this, &SheetScope::refused);
        m_held->hold(true);
    }
}

void SheetScope::update()
{
    if (!m_isDismissable)
        hold();
    tellOfScrolling();
    SheetPresenter *const around = sheet();
    // Both may be null while m_presented still tells of a sheet; then the change has yet to be
    // told.
    if (around == m_around && m_presented == bool(around))
        return;
    // The lambda below cannot be named here, so whatever ties this scope to that sheet's
    // phaseChanged is cut.
    if (m_around)
        disconnect(m_around, &SheetPresenter::phaseChanged, this, nullptr);
    m_around = around;
    if (around) {
        connect(around, &SheetPresenter::phaseChanged, this, [this, around] {
            if (around->phase() == SheetPresenter::Closing)
                Q_EMIT closing();
        });
    }
    if (m_presented == bool(around))
        return;
    m_presented = around;
    Q_EMIT presentedChanged();
}

// Closes the sheet without asking, even one that is held; leave() is the way that can be refused.
void SheetScope::dismiss()
{
    if (SheetPresenter *around = sheet())
        around->close();
}

void SheetScope::leave()
{
    if (SheetPresenter *around = sheet())
        around->dismiss();
}

// Tells PressEcho that the page shows something new, so that a quick second press in the same
// place is taken for an echo.
void SheetScope::renew()
{
    if (m_item->window())
        SheetStack::of(m_item->window())->m_echo->renew();
}

// Goes by the window, not by the item: it is true also for an item inside the sheet that covers
// the page.
bool SheetScope::isPageCovered() const
{
    return m_item->window() && SheetStack::isCovered(m_item->window());
}
