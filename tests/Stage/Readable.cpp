/*
 * Finds text in a window that people can't read. collect() walks the tree of items once and
 * flattens it into a Seen: lines of text and opaque grounds, placed on the window and numbered in
 * the order of the walk, where a higher number counts as further in front. complaints() judges one
 * such snapshot. complaintsOfPage() first lets rest() wait until the texts stay put, then scrolls
 * the page in front and gathers the complaints of each position.
 */
#include "Readable.h"

#include "Reach.h"

#include <QColor>
#include <QFont>
#include <QPointer>
#include <QQuickItem>
#include <algorithm>

namespace {

constexpr qreal tolerance = 2; // letters don't fill their lines
constexpr qreal smallest = 12;
constexpr qreal heightOfLine = 1.366; // in sizes of the typeface

struct Line
{
    // Not owned: it may dangle as soon as events are processed, so a Seen is used at once and
    // never kept.
    const QQuickItem *item;
    QString text;
    QRectF letters; // on the window
    QRectF seen;    // what the parts around it leave of them
    // From the same count as the grounds' numbers, so that the two can be compared.
    qsizetype order;
};

struct Ground
{
    QRectF place;
    qsizetype order;
};

struct Seen
{
    QList<Line> lines;
    QList<Ground> grounds; // that nothing behind them shines through
    qsizetype order = 0;
};

// Works out where the letters lie in the item's own coordinates, from its properties by name. In
// an item 200 wide with paddings of 10 the room goes from 10 to 190; letters 60 wide then begin at
// 130 when aligned right, at 70 in the centre and at 10 on the left.
QRectF letters(const QQuickItem *item)
{
    const auto number = [item](const char *name) { return item->property(name).toReal(); };
    const QSizeF size(number("contentWidth"), number("contentHeight"));
    const QRectF room(number("leftPadding"), number("topPadding"),
                      item->width() - number("leftPadding") - number("rightPadding"),
                      item->height() - number("topPadding") - number("bottomPadding"));
    // The effective alignment, because a mirrored layout swaps left and right without changing the
    // one that was set.
    const int across = item->property("effectiveHorizontalAlignment").toInt();
    const int down = item->property("verticalAlignment").toInt();
    const qreal x = across & Qt::AlignRight     ? room.right() - size.width()
                    : across & Qt::AlignHCenter ? room.center().x() - size.width() / 2
                                                : room.left();
    const qreal y = down & Qt::AlignBottom    ? room.bottom() - size.height()
                    : down & Qt::AlignVCenter ? room.center().y() - size.height() / 2
                                              : room.top();
    // The room above and below the letters of a line is empty.
    const qreal air = item->property("font").value<QFont>().pixelSize() * 0.2;
    // With letters of 20 pixels, 4 go from the top and 4 from the bottom. Of several lines only
    // the outer two lose any.
    return QRectF(QPointF(x, y), size).adjusted(0, air, 0, -air);
}

// The opacity is the product of the item's own and that of all around it, so a solid card in a
// half faded parent hides nothing. base() passes 1, since it asks only about the item itself.
bool isOpaque(const QQuickItem *item, qreal opacity)
{
    return opacity > 0.95 && (item->inherits("QQuickRectangle") || item->inherits("RoundedBox")) &&
           item->property("color").value<QColor>().alpha() > 240;
}

bool isSymbol(const QQuickItem *item)
{
    return item->property("font").value<QFont>().family().contains(u"Symbols");
}

// A row that scrolls sideways may begin or end outside.
bool scrollsAcross(const QQuickItem *item)
{
    for (; item; item = item->parentItem()) {
        if (item->inherits("QQuickFlickable") && item->property("contentWidth").toReal() > item->width() + 1)
            return true;
    }
    return false;
}

// Adds an item before its children. The opacity and the visible part are handed down by value, so
// that one branch can't change them for the next.
void collect(const QQuickItem *item, const QRectF &around, qreal opacity, Seen &scene)
{
    opacity *= item->opacity();
    // Leaves out everything inside as well: 0.5 within 0.5 gives 0.25, too faint to be judged.
    if (!item->isVisible() || opacity < 0.3 || item->inherits("RulerScroller"))
        return;
    ++scene.order;
    if (isOpaque(item, opacity))
        scene.grounds.append({item->mapRectToScene(item->boundingRect()) & around, scene.order});
    const QString text =
        item->inherits("QQuickText") ? item->property("text").toString().trimmed() : QString();
    if (!text.isEmpty() && !isSymbol(item) && item->property("color").value<QColor>().alpha() > 0) {
        const QRectF place = item->mapRectToScene(letters(item));
        // Both rectangles are needed: the whole one shows whether the text fits its place, the cut
        // one whether anybody sees it.
        scene.lines.append({item, text, place, place & around, scene.order});
    }
    // Only an item that clips narrows what its children can show; others let them stand out.
    const QRectF inside = item->clip() ? item->mapRectToScene(item->boundingRect()) & around : around;
    QList<QQuickItem *> children = item->childItems();
    // Siblings with the same z keep their order, as Qt Quick stacks them. An unstable sort could
    // swap them, and a text would seem covered by what is behind it.
    std::stable_sort(children.begin(), children.end(), [](auto *a, auto *b) { return a->z() < b->z(); });
    for (const QQuickItem *child : std::as_const(children))
        collect(child, inside, opacity, scene);
}

// The button, the card or the field that a text stands on.
const QQuickItem *base(const QQuickItem *item)
{
    // The nearest ground decides. Where something clips or scrolls first there is none, and the
    // text isn't measured against it.
    for (item = item->parentItem(); item; item = item->parentItem()) {
        if (item->inherits("QQuickFlickable") || item->clip()) // shows a part on purpose
            return nullptr;
        if (item->inherits("QQuickAbstractButton") ||
            (item->inherits("QQuickRectangle") && isOpaque(item, 1)))
            return item->width() > 0 && item->height() > 0 ? item : nullptr;
    }
    return nullptr;
}

// Until all texts are there and stay at their places.
void rest(const QQuickWindow *window)
{
    QList<std::pair<QString, QRectF>> last;
    int looks = 0; // at which nothing had changed
    const bool rests = QTest::qWaitFor(
        [&] {
            Seen scene;
            collect(window->contentItem(), window->contentItem()->boundingRect(), 1, scene);
            QList<std::pair<QString, QRectF>> texts;
            for (const Line &line : std::as_const(scene.lines))
                texts.append({line.text, line.letters});
            // One difference in a text or a place starts the count again; four equal looks in a
            // row are enough.
            looks = texts == last ? looks + 1 : 0;
            last = texts;
            return looks > 3;
        },
        20'000);
    if (!rests)
        qFatal("The window doesn't come to rest.");
}

} // namespace

QStringList Readable::complaintsOfPage(QQuickWindow *window)
{
    rest(window);
    QStringList found;
    // Gives complaints a second to vanish, since what has just come into view may still move. Each
    // try replaces the list, so only the last one counts.
    const auto look = [&] {
        QStringList here;
        if (!QTest::qWaitFor([&] { return (here = complaints(window)).isEmpty(); }, 1000))
            found.append(here);
    };
    look();
    // Waiting processes events, in which the page may be deleted. The QPointer then becomes null
    // and the scrolling stops.
    if (QPointer page = Reach::page(window)) {
        const qreal start = page->property("contentY").toReal();
        // Asked anew at each step, because a list may correct its height while it lays out more
        // rows. With a content of 2000, a margin of 20 and a page 800 high, the end is at 1220.
        const auto end = [&] {
            return page->property("originY").toReal() + page->property("contentHeight").toReal() +
                   page->property("bottomMargin").toReal() - page->height();
        };
        for (qreal y = start; page && y < end();) {
            // Steps of 0.7 pages overlap, so a text at the edge of one view is well inside the
            // next. For the page of 800: 560, 1120, then 1220, where min() lands exactly on the
            // end and the loop is over.
            y = std::min(end(), y + page->height() * 0.7);
            page->setProperty("contentY", y);
            window->grabWindow(); // lays out what came into view
            look();
        }
        if (page)
            page->setProperty("contentY", start);
    }
    // The overlapping steps meet the same text more than once.
    found.removeDuplicates();
    return found;
}

QStringList Readable::complaints(const QQuickWindow *window)
{
    QStringList found;
    Seen scene;
    collect(window->contentItem(), window->contentItem()->boundingRect(), 1, scene);
    // The middle decides: a place counts as covered when a ground with a higher number contains
    // its centre, even if the edges look out.
    const auto isCovered = [&scene](const Line &line, const QRectF &place) {
        return std::any_of(scene.grounds.begin(), scene.grounds.end(), [&](const Ground &ground) {
            return ground.order > line.order && ground.place.contains(place.center());
        });
    };
    for (qsizetype i = 0; i < scene.lines.size(); ++i) {
        const Line &line = scene.lines[i];
        if (line.seen.isEmpty() || isCovered(line, line.seen))
            continue;
        const QRectF room = line.item->mapRectToScene(line.item->boundingRect());
        // A teaser of several lines may end in "…": all of it stands behind a click.
        const bool isTeaser = line.item->property("lineCount").toInt() > 2;
        // One pixel is left for rounding. Only the sides of the window count, as what is above or
        // below can be scrolled to.
        if ((line.item->property("truncated").toBool() && !isTeaser) ||
            line.letters.width() > room.width() + 1 ||
            (!scrollsAcross(line.item) &&
             (line.letters.left() < 0 || line.letters.right() > window->width())))
            found.append(QStringLiteral("cut: ") + line.text);
        // A text may shrink to fit its place, but not until it can't be read.
        const qreal size = line.item->property("contentHeight").toReal() / heightOfLine;
        // Only for a single line, because contentHeight is that of all lines together. A height of
        // 15 gives 10.98 and is reported, 16 gives 11.7 and passes.
        if (line.item->property("lineCount").toInt() == 1 && size < smallest - 0.5)
            found.append(QStringLiteral("too small, %1 points: ").arg(size) + line.text);
        if (const QQuickItem *ground = base(line.item)) {
            const QRectF stand = ground->mapRectToScene(ground->boundingRect())
                                     .adjusted(-tolerance, -tolerance, tolerance, tolerance);
            if (!stand.contains(line.letters))
                found.append(QStringLiteral("out of its ground: ") + line.text);
        }
        // Starts after i, so each pair is looked at once. The visible parts must share more than
        // the tolerance both ways, and neither text may be covered there: one behind a sheet
        // doesn't run into the sheet's own.
        for (qsizetype j = i + 1; j < scene.lines.size(); ++j) {
            const Line &other = scene.lines[j];
            const QRectF both = line.seen & other.seen;
            if (both.width() > tolerance && both.height() > tolerance && !isCovered(line, both) &&
                !isCovered(other, both))
                found.append(QStringLiteral("one over the other: ") + line.text + QStringLiteral(" / ") +
                             other.text);
        }
    }
    found.removeDuplicates();
    return found;
}
