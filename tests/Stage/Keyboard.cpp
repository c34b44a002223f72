/*
 * Walks a window with Tab and the arrow keys and judges what it meets. The walk itself is goRound,
 * and both entry points build on it: press ends it at the wanted item or next to it, while
 * complaints lets it run a full round and looks at each stop. After that, complaints gathers what
 * a mouse could press in the front layer and compares it with the stops. Both move the window's
 * real focus, so where the keyboard stands before the call decides which stop comes first.
 */
#include "Keyboard.h"

#include "Reach.h"

#include <QAccessible>
#include <QMetaMethod>
#include <QTest>

namespace {

// Bounds the walk: a round that grows to this many stops counts as one without an end.
constexpr int longestRound = 250;

// isSignalConnected is protected in QObject. Naming it here makes a member pointer to it
// available, which can then be called on an object of another type.
struct Signals : QObject
{
    using QObject::isSignalConnected;
};

bool tells(const QObject *object, const char *signal)
{
    // Goes by the name alone, through inherited signals too, and counts a signal only if something
    // is connected to it: a MouseArea that nobody listens to tells nothing.
    const QMetaObject *type = object->metaObject();
    for (int i = 0; i < type->methodCount(); ++i) {
        const QMetaMethod method = type->method(i);
        if (method.methodType() == QMetaMethod::Signal && method.name() == signal &&
            (object->*(&Signals::isSignalConnected))(method))
            return true;
    }
    return false;
}

// Its type and the names around it.
QString pathOf(const QQuickItem *item)
{
    // At most four names, from the inside out. The item itself is always named; further out, plain
    // Qt Quick items without an objectName are skipped. "Card_QMLTYPE_12" is cut to "Card".
    QStringList place;
    for (; item && place.size() < 4; item = item->parentItem()) {
        const QString type =
            QString::fromLatin1(item->metaObject()->className()).section(QStringLiteral("_QML"), 0, 0);
        if (!item->objectName().isEmpty() || !type.startsWith(QLatin1StringView("QQuick")) || place.isEmpty())
            place.append(item->objectName().isEmpty() ? type : item->objectName());
    }
    return place.join(QStringLiteral(" < "));
}

QRectF placeOf(const QQuickItem *item)
{
    return item->mapRectToScene(QRectF({}, item->size())); // a line of text has bounds of its own
}

// What can be seen of a place within an item.
QRectF seenPart(const QQuickItem *item, QRectF place)
{
    // The place is in scene coordinates. The window cuts it first, then the item itself and each
    // item around it that clips; an empty result means nothing of it can be seen.
    place &= QRectF({}, item->window()->size());
    for (; item; item = item->parentItem()) {
        if (item->clip())
            place &= placeOf(item);
    }
    return place;
}

const QQuickItem *ringOf(const QQuickItem *item)
{
    // A hidden or fully transparent branch is left out whole, so a ring that exists but doesn't
    // show counts as none.
    if (!item->isVisible() || item->opacity() == 0)
        return nullptr;
    if (QByteArrayView(item->metaObject()->className()).startsWith("FocusRing"))
        return item;
    for (const QQuickItem *child : item->childItems()) {
        if (const QQuickItem *ring = ringOf(child))
            return ring;
    }
    return nullptr;
}

// A caret or a lit row shows as well where the keyboard is.
bool showsItself(QQuickItem *item)
{
    QAccessibleInterface *heard = QAccessible::queryAccessibleInterface(item);
    return (heard && heard->role() == QAccessible::EditableText) || item->property("highlighted").toBool();
}

// The list that is one stop for Tab.
const QQuickItem *listAround(const QQuickItem *item)
{
    // The item itself can be the list. One that Tab doesn't stop at is passed over, and the search
    // goes on outwards; null if there is none.
    while (item && !(item->inherits("QQuickItemView") && item->activeFocusOnTab()))
        item = item->parentItem();
    return item;
}

Qt::Key wayTo(const QQuickItem *from, const QQuickItem *to)
{
    // Up and down go first, as soon as the centres differ by more than 1. For a target 40 to the
    // right and 80 below, the answer is Down until both are level, then Right.
    const QPointF way = placeOf(to).center() - placeOf(from).center();
    if (std::abs(way.y()) > 1)
        return way.y() > 0 ? Qt::Key_Down : Qt::Key_Up;
    return way.x() > 0 ? Qt::Key_Right : Qt::Key_Left;
}

// One of several: Tab comes to one of them, the arrows lead to the others.
bool isByArrows(const QQuickItem *item)
{
    if (listAround(item))
        return true;
    // The item is among these neighbours itself. If none of them takes Tab, the keyboard has no
    // way into the group, and arrows are no excuse.
    const QList<QQuickItem *> neighbours = item->parentItem()->childItems();
    const bool isChoice =
        item->inherits("QQuickRadioButton") || item->property("focusPolicy").toInt() == Qt::ClickFocus;
    return isChoice && std::any_of(neighbours.begin(), neighbours.end(),
                                   [](const QQuickItem *neighbour) { return neighbour->activeFocusOnTab(); });
}

// All that the keyboard comes to from where it is, in its order.
using Stops = QList<QPointer<QQuickItem>>;
// The stops are guarded pointers, because items can be destroyed while the round goes on. With A,
// B, C and then A again it ends with three stops: an item met before is neither added nor handed
// to `arrive`. When `arrive` returns false, the round ends with that stop included.
Stops goRound(Hands &hands, const std::function<bool(QQuickItem *)> &arrive)
{
    Stops stops;
    while (stops.size() < longestRound) {
        hands.press(Qt::Key_Tab);
        QQuickItem *const stop = hands.window()->activeFocusItem();
        if (!stop || stops.contains(stop))
            break;
        stops.append(stop);
        if (!arrive(stop))
            break;
    }
    return stops;
}

// The layer of the uppermost sheet, menu or pop-up, or of the page.
int frontLayer(const QQuickWindow *window)
{
    // 0 stands for the page. Other things in the overlay, which are no pop-ups, don't raise it.
    int front = 0;
    for (const QQuickItem *overlay : window->contentItem()->childItems()) {
        for (const QQuickItem *item : overlay->childItems()) {
            if (item->inherits("QQuickPopupItem") && item->isVisible())
                front = std::max(front, Reach::layer(item));
        }
    }
    return front;
}

bool isInList(const QQuickItem *item)
{
    // Unlike listAround, this takes any list, whether Tab stops at it or not.
    while (item && !item->inherits("QQuickItemView"))
        item = item->parentItem();
    return item;
}

bool isAround(const QQuickItem *outer, const QQuickItem *inner)
{
    return outer == inner || outer->isAncestorOf(inner);
}

// Filled with what a mouse could press in front of everything else.
void findPressable(QQuickItem *item, int layer, QList<QQuickItem *> &found)
{
    // What is hidden, disabled or transparent takes its whole branch with it.
    if (!item->isVisible() || !item->isEnabled() || item->opacity() == 0)
        return;
    // Without a focus policy a button stands for a key, or is none.
    const bool isButton =
        item->inherits("QQuickAbstractButton") && item->property("focusPolicy").toInt() != Qt::NoFocus;
    const bool isArea = item->inherits("QQuickMouseArea") && item->property("enabled").toBool() &&
                        item->acceptedMouseButtons() & Qt::LeftButton &&
                        (tells(item, "clicked") || tells(item, "pressed"));
    // An area as large as the window is left out: it is a backdrop to press on, not a thing to
    // reach.
    if ((isButton || isArea) && Reach::isShown(item) && Reach::layer(item) == layer &&
        placeOf(item).size() != item->window()->size())
        found.append(item);
    for (QQuickItem *child : item->childItems())
        findPressable(child, layer, found);
}

} // namespace

void Keyboard::press(Hands &hands, const QString &name, Qt::Key key, const Hands::Place &place)
{
    if (!hands.awaitReady(name, place))
        return;
    const QQuickWindow *window = hands.window();
    // Pages that are still filling can take it away under way.
    const bool isReached = hands.awaitThat([&] {
        // Looked up afresh at each try, since the item of the last try may have been replaced.
        const QQuickItem *const target = hands.find(name);
        if (!target)
            return false;
        const auto isThere = [&] {
            const QQuickItem *focus = window->activeFocusItem();
            // A card isn't one of its buttons, and a row's own key stands for the button inside it.
            return focus &&
                   (target->activeFocusOnTab()
                        ? focus == target
                        : isAround(target, focus) || (listAround(focus) && focus->isAncestorOf(target)));
        };
        // Near is where the arrows can take over: under the same parent, or in the same list.
        const auto isNear = [&] {
            const QQuickItem *focus = window->activeFocusItem();
            return focus && (focus->parentItem() == target->parentItem() ||
                             (listAround(focus) && listAround(focus) == listAround(target)));
        };
        const bool isInMenu = target->inherits("QQuickMenuItem");
        // Tab goes on until the target has the keyboard or, if arrows lead there, until a
        // neighbour has it. A menu is left to the arrows from the start.
        if (!isInMenu && !isThere())
            goRound(hands,
                    [&](const QQuickItem *) { return !isThere() && !(isByArrows(target) && isNear()); });
        // The direction is worked out anew after each key, from where the last one led. The limit
        // of 40 ends it when the arrows don't get there.
        for (int i = 0; i < 40 && !isThere() && (isInMenu || isByArrows(target)); ++i)
            hands.press(wayTo(window->activeFocusItem(), target));
        return isThere();
    });
    // For what takes text, arriving is enough: a key such as Space would be typed into it.
    if (!isReached)
        hands.fail(QStringLiteral("The keyboard doesn't reach \"%1\".").arg(name), place);
    else if (!window->activeFocusItem()->flags().testFlag(QQuickItem::ItemAcceptsInputMethod))
        hands.press(key);
}

QStringList Keyboard::complaints(Hands &hands)
{
    QStringList found;
    const QQuickWindow *const window = hands.window();
    const QPointer<QQuickItem> before = window->activeFocusItem();
    QPointer<QQuickItem> last;
    int jumps = 0;
    Stops stops = goRound(hands, [&](QQuickItem *stop) {
        const auto complain = [&](const char *what) {
            found.append(QString::fromLatin1(what) + QStringLiteral(": ") + pathOf(stop));
        };
        const QRectF place = placeOf(stop);
        const QQuickItem *const ring = ringOf(stop);
        // One chain, in this order, so a stop gets at most one of these four complaints. The later
        // ones only make sense for a stop that can be seen.
        if (seenPart(stop, place).isEmpty())
            complain("out of sight");
        else if (!Reach::takesPress(stop, seenPart(stop, place).center()))
            complain("lies under something");
        else if (!ring && !showsItself(stop))
            complain("no ring");
        else if (ring && seenPart(ring, placeOf(ring)) != placeOf(ring))
            complain("ring is cut");
        // A jump leads to something wholly above the last stop and not wholly to its right, so
        // going on at the top of the next column is none. The first jump is free, because a round
        // that starts midway has to return to the top once.
        const QRectF lastPlace = last ? placeOf(last) : QRectF();
        if (last && place.bottom() <= lastPlace.top() && place.left() < lastPlace.right() && ++jumps > 1)
            found.append(QStringLiteral("jumps up from %1 to %2").arg(pathOf(last), pathOf(stop)));
        last = stop;
        return true;
    });
    // Compared before the destroyed stops are removed, or else a round that hit the bound could
    // look shorter.
    if (stops.size() == longestRound)
        found.append(QStringLiteral("no end to the round"));
    stops.removeAll(nullptr); // a list that scrolled has made its rows afresh

    QList<QQuickItem *> pressable;
    findPressable(window->contentItem(), frontLayer(window), pressable);
    for (const QQuickItem *item : std::as_const(pressable)) {
        // Reached means that the keyboard stopped at the item, at something inside it, or at a Tab
        // stop around it.
        const bool isReached = std::any_of(stops.begin(), stops.end(), [item](const QQuickItem *stop) {
            return isAround(item, stop) || (stop->isAncestorOf(item) && stop->activeFocusOnTab());
        });
        if (!isReached && !isByArrows(item) && !(isInList(item) && item->activeFocusOnTab()))
            found.append(QStringLiteral("not reached: ") + pathOf(item));
    }
    // Unless something opened over it meanwhile.
    if (before && Reach::layer(before) == frontLayer(window))
        before->forceActiveFocus(Qt::OtherFocusReason);
    // Rows of one kind have the same path, so the same complaint about each of them is told once.
    found.removeDuplicates();
    return found;
}
