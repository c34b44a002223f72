/*
 * Drives a sheet through Closed, Opening, Open and Closing. Callers ask for a change by item,
 * open(), close() or dismiss(); beginOpening() and beginClosing() start it and tell the window's
 * SheetStack; the view reports the end of its animations through finishOpening() and
 * finishClosing(). A wish to open that cannot be met yet, for want of a window or because the
 * sheet is still leaving, waits in m_opensAgain until openIfAwaited() takes it up.
 */
#include "SheetPresenter.h"

#include "SheetStack.h"

#include <QJSValue>

namespace {

// A value from QML may come wrapped in a QJSValue, whose type would hide what the tests below look
// at.
QVariant plain(const QVariant &value)
{
    return value.metaType() == QMetaType::fromType<QJSValue>() ? value.value<QJSValue>().toVariant() : value;
}

// The number 0 is something; an invalid or null value, false, an empty string and a null object
// pointer are not.
bool isSomething(const QVariant &value)
{
    if (!value.isValid() || value.isNull())
        return false;
    switch (value.typeId()) {
    case QMetaType::Bool:
        return value.toBool();
    case QMetaType::QString:
        return !value.toString().isEmpty();
    default:
        break;
    }
    return !(value.metaType().flags() & QMetaType::PointerToQObject) || value.value<QObject *>();
}

// An object or gadget without an `id`, or a map without that key, stands for itself, so two of
// them are the same only if they compare equal.
QVariant identity(const QVariant &value)
{
    if (auto *object = value.value<QObject *>()) {
        const QVariant id = object->property("id");
        return id.isValid() ? id : value;
    }
    if (value.metaType().flags() & QMetaType::IsGadget) {
        const QMetaObject *type = value.metaType().metaObject();
        const int id = type ? type->indexOfProperty("id") : -1;
        return id < 0 ? value : type->property(id).readOnGadget(value.constData());
    }
    const QVariantMap map = value.toMap();
    return map.contains(QStringLiteral("id")) ? map.value(QStringLiteral("id")) : value;
}

} // namespace

SheetPresenter::SheetPresenter(QQuickItem *parent) : QQuickItem(parent)
{
    // Takes no room where it is declared; what shows lies in the window's overlay.
    setVisible(false);
}

SheetPresenter::~SheetPresenter()
{
    if (m_stack)
        m_stack->remove(this);
}

void SheetPresenter::setItem(const QVariant &item)
{
    const QVariant value = plain(item);
    m_item = value;
    Q_EMIT itemChanged();
    if (!isSomething(value)) {
        m_opensAgain = false;
        beginClosing();
    } else if (m_phase == Closed) {
        beginOpening();
    } else if (m_phase == Closing) {
        m_opensAgain = true;
    } else if (identity(value) == identity(m_presentedItem)) {
        setPresentedItem(value);
    } else {
        // Set before closing, as a view without motion may call finishClosing() at once. When id 5
        // replaces id 3, 3 stays presented until the sheet is gone; then openIfAwaited() opens it
        // with 5 from m_item.
        m_opensAgain = true;
        beginClosing();
    }
}

SheetPresenter *SheetPresenter::above() const
{
    return m_stack ? m_stack->next(this) : nullptr;
}

void SheetPresenter::open()
{
    if (m_phase == Closed)
        beginOpening();
    else if (m_phase == Closing)
        m_opensAgain = true;
}

void SheetPresenter::close()
{
    // Also calls off an opening that still waits, even when nothing is open to close.
    m_opensAgain = false;
    beginClosing(true);
}

void SheetPresenter::setDismissable(bool isDismissable)
{
    m_isDismissable = isDismissable;
    Q_EMIT isDismissableChanged();
}

void SheetPresenter::hold(bool isHeld)
{
    // Counted, since there may be several holders: each hold(true) needs its hold(false), or the
    // sheet stays undismissable.
    m_holders += isHeld ? 1 : -1;
    Q_EMIT isDismissableChanged();
}

void SheetPresenter::countScrollingPage(bool isThere)
{
    m_scrollingPages += isThere ? 1 : -1;
    Q_EMIT hasScrollingPageChanged();
}

void SheetPresenter::dismiss()
{
    if (isDismissable())
        close();
    else
        Q_EMIT refused();
}

void SheetPresenter::beginOpening()
{
    // A sheet that is wanted while its screen is still being made opens when that is done.
    if (!isComponentComplete() || !window()) {
        m_opensAgain = true;
        return;
    }
    setPresentedItem(m_item);
    Q_EMIT aboutToOpen();
    m_stack = SheetStack::of(window());
    // The stack notes the focus here, before the view hears of Opening and can move it.
    m_stack->add(this);
    setPhase(Opening);
}

void SheetPresenter::beginClosing(bool byOthers)
{
    if (!isOpen())
        return;
    // All this comes before the view hears of it: without motion the sheet is gone at once.
    m_phase = Closing;
    if (m_stack)
        m_stack->release(this);
    // The phase is Closing by now, so an owner that clears the item in answer finds nothing left
    // to close.
    if (byOthers)
        Q_EMIT dismissed();
    Q_EMIT phaseChanged();
}

void SheetPresenter::componentComplete()
{
    QQuickItem::componentComplete();
    openIfAwaited();
}

void SheetPresenter::itemChange(ItemChange change, const ItemChangeData &data)
{
    QQuickItem::itemChange(change, data);
    if (change == ItemSceneChange && data.window) {
        SheetStack::of(data.window); // which watches the focus from now on
        openIfAwaited();
    }
}

void SheetPresenter::openIfAwaited()
{
    // The wish is taken down first, because beginOpening() may set it again: a completed item
    // without a window waits on for itemChange().
    if (m_phase == Closed && std::exchange(m_opensAgain, false))
        beginOpening();
}

void SheetPresenter::finishOpening()
{
    if (m_phase != Opening)
        return;
    setPhase(Open);
    Q_EMIT opened();
}

void SheetPresenter::finishClosing()
{
    if (m_phase != Closing)
        return;
    if (m_stack) {
        // Sheets that this one's content opened go with the content, so they must be through before.
        m_stack->finishAbove(this);
        m_stack->remove(this);
    }
    setPhase(Closed);
    setPresentedItem({});
    Q_EMIT closed();
    openIfAwaited();
}

void SheetPresenter::setPhase(Phase phase)
{
    m_phase = phase;
    Q_EMIT phaseChanged();
}

void SheetPresenter::setPresentedItem(const QVariant &item)
{
    m_presentedItem = item;
    Q_EMIT presentedItemChanged();
}
