/*
 * Reads the texts of a window from its items, and takes and saves pictures of it. texts and
 * cutTexts each walk the visible items from the content item down. For pictures, draw is the way
 * through: it asks for a folder first, lets picture wait for a still window, and has keep write
 * the file.
 */
#include "Looks.h"

#include "DesignSystem/Capture/StillPicture.h"

#include <QDir>
#include <QQuickItem>
#include <QTest>

QStringList Looks::texts(const QQuickWindow *window)
{
    QStringList texts;
    const auto read = [&](const auto &self, const QQuickItem *item) -> void {
        if (!item->isVisible() || item->opacity() == 0)
            return;
        if (item->inherits("QQuickText"))
            texts.append(item->property("text").toString());
        for (const QQuickItem *child : item->childItems())
            self(self, child);
    };
    read(read, window->contentItem());
    return texts;
}

QStringList Looks::cutTexts(const QQuickWindow *window)
{
    QStringList cut;
    // `seen` is the place of the nearest item around that clips, in the scene, or the window's
    // content if none does.
    const auto look = [&](const auto &self, const QQuickItem *item, const QRectF &seen) -> void {
        // Rulers reach past the edge on purpose.
        if (!item->isVisible() || item->opacity() == 0 || item->inherits("RulerScroller"))
            return;
        if (item->inherits("QQuickText") && !item->property("text").toString().isEmpty()) {
            // The width that the text needs against the width that its item has, with 1 to spare
            // for rounding: in a room of 100, 100.6 passes and 102 is cut. Only the left and right
            // edges of the window count, not the upper and lower ones.
            const QRectF place =
                item->mapRectToScene(QRectF(0, 0, item->property("contentWidth").toReal(), item->height()));
            const QRectF room = item->mapRectToScene(item->boundingRect());
            const bool isBeside = room.right() <= seen.left() || room.left() >= seen.right(); // another page
            if (item->property("truncated").toBool() || place.width() > room.width() + 1 ||
                (!isBeside && (room.left() < 0 || room.right() > window->width())))
                cut.append(item->property("text").toString());
        }
        const QRectF left = item->clip() ? item->mapRectToScene(item->boundingRect()) : seen;
        for (const QQuickItem *child : item->childItems())
            self(self, child, left);
    };
    look(look, window->contentItem(), window->contentItem()->boundingRect());
    return cut;
}

namespace {

bool isLoading(const QQuickItem *item)
{
    constexpr int loading = 2; // of Image.Status
    // Many are hidden until they are there.
    if (item->inherits("QQuickImageBase") && item->property("status").toInt() == loading)
        return true;
    const QList<QQuickItem *> children = item->childItems();
    // The item's own status is asked before this, so a hidden image still counts as loading, but
    // what lies inside a hidden item doesn't.
    return item->isVisible() && std::any_of(children.begin(), children.end(), isLoading);
}

} // namespace

QImage Looks::picture(QQuickWindow *window)
{
    // Without them, if they take too long.
    (void)QTest::qWaitFor([window] { return !isLoading(window->contentItem()); }, 8000);
    StillPicture camera;
    QImage picture;
    // The callback writes into a local, so this function must not return before it has come;
    // qWaitFor handles events meanwhile. After 20 seconds the whole program ends, and a caller
    // never gets a null picture.
    camera.take(window, [&](const QImage &taken) { picture = taken; });
    if (!QTest::qWaitFor([&] { return !picture.isNull(); }, 20'000))
        qFatal("The window doesn't come to rest.");
    return picture;
}

void Looks::keep(const QImage &picture, const QString &name)
{
    const QString folder = qEnvironmentVariable("NOMIVO_TEST_SHOTS");
    QDir().mkpath(folder);
    // A failed save fails the running test, but QVERIFY only leaves this function: the caller goes
    // on.
    QVERIFY(picture.save(folder + u'/' + name + QStringLiteral(".png")));
}

void Looks::draw(QQuickWindow *window, const QString &name)
{
    if (!qEnvironmentVariableIsEmpty("NOMIVO_TEST_SHOTS"))
        keep(picture(window), name);
}
