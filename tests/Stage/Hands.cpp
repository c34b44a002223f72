/*
 * Finds items by their object names, waits until they can be used, and sends mouse, key and wheel
 * events to the window. Calls that take a name to press go through awaitPress, which asks
 * whereToPress once a frame until the item rests and takes the press. Between these looks the item
 * and its place are kept in m_item and m_itemPlace. When the time is up, fail() reports the first
 * failure of a test with the names in sight and a picture; after that, waits give up at their
 * first unmet condition.
 */
#include "Hands.h"

#include "Reach.h"

#include <QDeadlineTimer>
#include <QEventLoop>
#include <QGuiApplication>
#include <QRegularExpression>
#include <QScopeGuard>
#include <QStyleHints>
#include <QTest>
#include <QTimer>
#include <QWheelEvent>
#include <algorithm>

namespace {

// Long enough for a computer that does much else; only a failing test waits so long.
constexpr int patience = 15'000;

// How much time may lie between two presses in haste, while the answer lives. QTest gives that time to the
// mouse alone.
auto withinDoubleClicks(int milliseconds)
{
    QStyleHints *hints = QGuiApplication::styleHints();
    const int before = hints->mouseDoubleClickInterval();
    hints->setMouseDoubleClickInterval(milliseconds);
    // The old interval comes back when the guard is destroyed, so the caller must keep it in a
    // variable. A dropped guard would undo the change at once.
    return qScopeGuard([=] { hints->setMouseDoubleClickInterval(before); });
}

// Everything that can be seen below an item, itself included.
template<class Visitor>
void visit(QQuickItem *item, const Visitor &visitor)
{
    if (!item->isVisible())
        return;
    visitor(item);
    const auto children = item->childItems();
    for (QQuickItem *child : children)
        visit(child, visitor);
}

void readInto(QStringList &texts, const QQuickItem *item)
{
    const QByteArrayView type(item->metaObject()->className());
    // Only the start of the type is compared, since types made in QML may carry a suffix.
    if (!item->isVisible() || type.startsWith("AppIcon")) // a symbol is a letter, too
        return;
    const QString text = item->property("text").toString();
    const bool isText = item->inherits("QQuickText") || item->inherits("QQuickTextInput") ||
                        type.startsWith("RollingNumber"); // has a text for each digit
    if (isText && !text.isEmpty())
        texts.append(text);
    // Even an empty text ends the descent. Otherwise the digits of a RollingNumber would be read
    // once more, one by one.
    if (isText)
        return;
    const auto children = item->childItems();
    for (const QQuickItem *child : children)
        readInto(texts, child);
}

// Its type and the nearest name.
QString described(const QQuickItem *item)
{
    if (!item)
        return QStringLiteral("a modal pop-up");
    const QString type = QString::fromLatin1(item->metaObject()->className());
    // The type was taken before the climb: it is the item's own, while the name may belong to
    // something around it. At the root the climb ends, named or not.
    while (item->parentItem() && item->objectName().isEmpty())
        item = item->parentItem();
    return QStringLiteral("%1 in \"%2\"").arg(type, item->objectName());
}

} // namespace

QList<QQuickItem *> Hands::findAll(const QString &name) const
{
    // Each step of the path searches below all that the step before has found. "days/day[2]" takes
    // what is called "days", gathers each "day" inside, sorts them and keeps the third, as numbers
    // count from 0. A number past the end leaves nothing, and so do all steps after it.
    QList<QQuickItem *> found{window()->contentItem()};
    const QStringList steps = name.split(u'/');
    for (const QString &step : steps) {
        static const QRegularExpression numbered(QStringLiteral("^(.*)\\[(\\d+)\\]$"));
        const auto number = numbered.match(step);
        const QString wanted = number.hasMatch() ? number.captured(1) : step;
        QList<QQuickItem *> next;
        for (QQuickItem *outer : std::as_const(found)) {
            visit(outer, [&](QQuickItem *item) {
                if (item != outer && item->objectName() == wanted && Reach::isShown(item))
                    next.append(item);
            });
        }
        // Of items with the same name only those in the highest layer stay. This comes before the
        // numbering, so a number never counts what lies in a lower layer.
        int front = 0;
        for (const QQuickItem *item : std::as_const(next))
            front = std::max(front, Reach::layer(item));
        next.removeIf([front](const QQuickItem *item) { return Reach::layer(item) != front; });
        // Children come in the order of the item tree, which needn't be that on the screen. Sorted
        // by top edge, then by left edge, a number means the place a reader would count.
        std::stable_sort(next.begin(), next.end(), [](const QQuickItem *a, const QQuickItem *b) {
            const QPointF first = a->mapToScene({});
            const QPointF second = b->mapToScene({});
            return std::pair(first.y(), first.x()) < std::pair(second.y(), second.x());
        });
        if (number.hasMatch())
            next = next.mid(number.captured(2).toInt(), 1);
        found = next;
    }
    return found;
}

QQuickItem *Hands::find(const QString &name) const
{
    // Null if nothing was found.
    return findAll(name).value(0);
}

int Hands::count(const QString &name) const
{
    return int(findAll(name).size());
}

QString Hands::text(const QString &name) const
{
    QQuickItem *found = find(name);
    if (!found)
        return {};
    QStringList texts;
    readInto(texts, found);
    return texts.join(u' ');
}

bool Hands::reads(const QString &text) const
{
    // The whole text of a single item has to match: "Mon" isn't found in "Monday".
    bool found = false;
    visit(window()->contentItem(), [&](const QQuickItem *item) {
        found = found || (item->property("text").toString() == text && Reach::isShown(item));
    });
    return found;
}

void Hands::awaitFrame()
{
    QEventLoop frame;
    // Both ways out are set up before the frame is asked for. The timer belongs to the loop
    // object, so one that hasn't fired by the end goes away with it.
    QObject::connect(window(), &QQuickWindow::afterAnimating, &frame, &QEventLoop::quit,
                     Qt::QueuedConnection);
    QTimer::singleShot(50, &frame, &QEventLoop::quit); // a hidden window draws nothing
    window()->update();
    frame.exec();
}

bool Hands::awaitThat(const std::function<bool()> &condition)
{
    // The condition is asked before the time, so it gets one chance even with no patience left. It
    // may do work of its own, as whereToPress does, and runs once for each frame.
    const QDeadlineTimer end(QTest::currentTestFailed() ? 0 : patience);
    while (!condition()) {
        if (end.hasExpired())
            return false;
        awaitFrame();
    }
    return true;
}

QQuickItem *Hands::await(const QString &name, const Place &place)
{
    // Gives what the test has just set off one frame to take effect before the first look.
    awaitFrame();
    QQuickItem *item = nullptr;
    if (!awaitThat([&] { return (item = find(name)) != nullptr; }))
        fail(QStringLiteral("There is no \"%1\".").arg(name), place);
    return item;
}

void Hands::awaitEnd(const QString &name, const Place &place)
{
    if (!awaitThat([&] { return !find(name); }))
        fail(QStringLiteral("\"%1\" doesn't go away.").arg(name), place);
}

std::optional<QPoint> Hands::whereToPress(const QString &name)
{
    QQuickItem *item = find(name);
    const QRectF itemPlace = item ? item->mapRectToScene(item->boundingRect()) : QRectF();
    // The first look after a reset only stores the item, because && stops before the place. The
    // next one compares the place with the one kept and stores it. An item whose place differs
    // from the kept one therefore passes at the third look at the earliest, and one that moves
    // starts waiting again.
    const bool rests =
        item && item == std::exchange(m_item, item) && itemPlace == std::exchange(m_itemPlace, itemPlace);
    const QPointF center = itemPlace.center();
    // A center at 20.5 gives 20. Rounded to 21 it would miss an item that reaches from 20 to 21.
    const QPoint point(int(center.x()), int(center.y())); // rounded up it may lie on a neighbour
    // The order matters: rests also says that the item isn't null, and scrolling has to be done
    // before asking who takes the press. As long as scrollTo says true, the press is put off to a
    // later look.
    if (!rests || !item->isEnabled() || Reach::scrollTo(item) || !Reach::takesPress(item, point))
        return {};
    return point;
}

std::optional<QPoint> Hands::awaitPress(const QString &name, const Place &place)
{
    // Forgets the last item, so that a rest seen before an earlier press doesn't count for this
    // one.
    m_item = nullptr;
    std::optional<QPoint> point;
    if (!awaitThat([&] { return (point = whereToPress(name)).has_value(); })) {
        // Looks once more to tell the reason: no such item, a disabled one, or one that doesn't
        // get the press.
        const QQuickItem *item = find(name);
        QString problem = QStringLiteral("There is no \"%1\".").arg(name);
        if (item && !item->isEnabled())
            problem = QStringLiteral("\"%1\" stays disabled.").arg(name);
        else if (item)
            problem = QStringLiteral("\"%1\" can't be pressed: over it lies %2.")
                          .arg(name, described(Reach::pressedAt(window(), middle(item))));
        fail(problem, place);
    }
    return point;
}

QQuickItem *Hands::awaitReady(const QString &name, const Place &place)
{
    // whereToPress has left the found item in m_item, so no second search is needed. Nothing is
    // pressed.
    return awaitPress(name, place) ? m_item.data() : nullptr;
}

void Hands::click(const QString &name, const Place &place)
{
    if (const auto point = awaitPress(name, place))
        click(*point);
}

void Hands::doubleClick(const QString &name, const Place &place)
{
    if (const auto point = awaitPress(name, place))
        QTest::mouseDClick(window(), Qt::LeftButton, {}, *point);
}

void Hands::type(const QString &text)
{
    for (const QChar character : text) {
        // In "aä" the first letter goes through QTest. The second lies above 0x7F and is sent by
        // hand as a press and a release that carry the text but no known key.
        if (character.unicode() < 0x80) {
            QTest::keyClick(window(), character.toLatin1());
            continue;
        }
        for (const QEvent::Type step : {QEvent::KeyPress, QEvent::KeyRelease}) {
            QKeyEvent event(step, Qt::Key_unknown, {}, character);
            QCoreApplication::sendEvent(window(), &event);
        }
    }
}

void Hands::press(Qt::Key key, int times, Qt::KeyboardModifiers modifiers)
{
    // With an interval of 0 the presses stay single ones, however fast they follow each other.
    const auto haste = withinDoubleClicks(0);
    for (int i = 0; i < times; ++i)
        QTest::keyClick(window(), key, modifiers);
}

void Hands::pressTwice(Qt::Key key)
{
    press(key);
    // The guard inside press() has ended by now. The long interval makes the second press belong
    // to the first even on a slow computer.
    const auto haste = withinDoubleClicks(patience);
    QTest::keyClick(window(), key);
}

QPoint Hands::middle(const QQuickItem *item)
{
    return item->mapToScene(item->boundingRect().center()).toPoint();
}

void Hands::click(QPoint point)
{
    QTest::mouseClick(window(), Qt::LeftButton, {}, point);
}

void Hands::turnWheel(QPoint point, int notches, Qt::KeyboardModifiers modifiers)
{
    QTest::mouseMove(window(), point);
    for (int i = 0; i < std::abs(notches); ++i) {
        // One event for each notch, 120 being Qt's measure for one: -3 sends three events of -120,
        // and 0 only moves the mouse.
        QWheelEvent event(point, window()->mapToGlobal(point), {}, {0, notches > 0 ? 120 : -120}, {},
                          modifiers, Qt::NoScrollPhase, false);
        event.setTimestamp(
            quint64(QDeadlineTimer::current().deadline())); // a page that rests scrolls by time
        QCoreApplication::sendEvent(window(), &event);
    }
}

void Hands::scrollThrough(const Place &place)
{
    // Content may be replaced while frames pass, and the pointer turns null when its page is
    // deleted.
    QPointer<QQuickItem> page;
    quint64 now = quint64(QDeadlineTimer::current().deadline());
    // As a touch pad does: the page follows at once, instead of gliding on for a while.
    const auto turn = [&](Qt::ScrollPhase phase, qreal by = 0) {
        // Between the scroll bar and the content, where nothing else takes the wheel.
        const QPointF edge = page->mapToScene({page->width() - 13, page->height() / 2});
        const QPoint way(0, int(by));
        QWheelEvent event(edge, window()->mapToGlobal(edge), way, way, {}, {}, phase, false,
                          Qt::MouseEventSynthesizedBySystem);
        // Events lie 20 ms apart by their own clock, however long the frames really take.
        event.setTimestamp(now += 20);
        QCoreApplication::sendEvent(window(), &event);
    };
    // First down to the end, then back up to the beginning, half a page at a time: -300 for a page
    // 600 high.
    for (const auto &[end, direction] : {std::pair("atYEnd", -1), {"atYBeginning", 1}}) {
        int turns = 0;
        const bool isThere = awaitThat([&] {
            QQuickItem *const front = Reach::page(window());
            // A page that gets other content, or was still covered, doesn't know of the fingers.
            if (front != page || turns++ % 10 == 0) {
                // The end must reach the old page before front takes its place, because turn()
                // aims at whatever page holds.
                if (page)
                    turn(Qt::ScrollEnd);
                page = front;
                if (page)
                    turn(Qt::ScrollBegin);
            }
            // Without a page there is nothing to scroll, and that counts as arrived.
            if (!page || page->property(end).toBool())
                return true;
            turn(Qt::ScrollUpdate, direction * page->height() / 2);
            return false;
        });
        // The fingers are lifted before a failure is reported, too, so no scrolling stays open.
        if (page)
            turn(Qt::ScrollEnd);
        if (!isThere)
            return fail(QStringLiteral("The wheel doesn't scroll %1.").arg(described(page)), place);
    }
}

void Hands::drag(QPoint from, QPoint by, bool rest)
{
    QTest::mousePress(window(), Qt::LeftButton, {}, from);
    constexpr int moves = 8;
    // Multiplied before it is divided, since points are rounded to whole pixels. A way of 20
    // divided first would give steps of 3 and end at 24; this way the eighth move lands exactly on
    // 20.
    for (int i = 1; i <= moves; ++i)
        QTest::mouseMove(window(), from + by * i / moves, 12);
    // With rest the pointer stands still for 150 ms before it lets go; without, it lets go 5 ms
    // after the last move, as in a flick.
    QTest::mouseRelease(window(), Qt::LeftButton, {}, from + by, rest ? 150 : 5);
}

QString Hands::keptPicture() const
{
    // Named after the test function, so a later picture from the same function replaces the
    // earlier one.
    const QString file = QStringLiteral("/tmp/%1.png").arg(QLatin1StringView(QTest::currentTestFunction()));
    window()->grabWindow().save(file);
    return file;
}

void Hands::fail(const QString &problem, const Place &place) const
{
    if (QTest::currentTestFailed())
        return; // what follows the first failure says nothing new
    QStringList names;
    visit(window()->contentItem(), [&names](const QQuickItem *item) {
        if (!item->objectName().isEmpty() && Reach::isShown(item))
            names.append(item->objectName());
    });
    names.removeDuplicates();
    const QString message = QStringLiteral("%1 Seen: %2. Picture: %3")
                                .arg(problem, names.join(QStringLiteral(", ")), keptPicture());
    // Reports the place handed in by the caller instead of this line. It doesn't leave the test
    // function: whoever called goes on and has to cope with a null or empty answer.
    QTest::qFail(qPrintable(message), place.file_name(), int(place.line()));
}
