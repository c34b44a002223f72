/*
 * Brings the store's scene of plates onto the page, moves it with each frame and passes presses on
 * to it. A worker thread paints the pictures; begin() is called whenever a condition may have
 * become true, and drops the plates once page, store and pictures are all there. wake() starts the
 * beat, which calls advance() until the scene is at rest. pick() and letGo() frame the time a
 * plate is held. updatePaintNode() only reads the scene, while Qt Quick blocks the main thread.
 */
#include "MealsView.h"

#include "MealTile.h"

#include "DesignSystem/Motion/Motion.h"
#include "DesignSystem/Painting/GraphicsCard.h"
#include "WeeklyRecap/Sound/Feel.h"
#include "WeeklyRecap/Store/RecapStore.h"

#include <QAbstractAnimation>
#include <QPainter>
#include <QQuickWindow>
#include <QSGImageNode>
#include <QSGTransformNode>

using namespace WeeklyRecap;

namespace {

// Calls with every frame, in step with everything else that moves.
class Beat : public QAbstractAnimation
{
public:
    explicit Beat(std::function<void()> beat) : m_beat(std::move(beat)) {}
    // Without an end, it runs until it is stopped.
    int duration() const override { return -1; }

protected:
    void updateCurrentTime(int) override { m_beat(); }

private:
    std::function<void()> m_beat;
};

constexpr double picturedSide = 104;
// Centred on the origin, so that plates turn and grow about their middle.
constexpr QRectF platePlace(-picturedSide / 2, -picturedSide / 2, picturedSide, picturedSide);

// A plate with its picture.
class PlateNode : public QSGTransformNode
{
public:
    PlateNode(QQuickWindow *window, const QImage &tile, int number) : index(number)
    {
        QSGImageNode *picture = window->createImageNode();
        picture->setTexture(window->createTextureFromImage(tile));
        // The node frees the texture when it is deleted itself.
        picture->setOwnsTexture(true);
        picture->setFiltering(QSGTexture::Linear);
        picture->setRect(platePlace);
        appendChildNode(picture);
    }

    void place(const MealsScene::Plate &plate, double scale)
    {
        QMatrix4x4 matrix;
        // The calls take effect on the picture in reverse: it is scaled, then turned, then moved
        // to its place.
        matrix.translate(float(plate.at.x()), float(plate.at.y()));
        matrix.rotate(float(plate.angle), 0, 0, 1);
        // A plate that hasn't fallen yet is scaled to nothing; a held one is up to 8 percent
        // larger.
        matrix.scale(plate.isThere ? float(scale * (1 + 0.08 * plate.lift)) : 0.F);
        setMatrix(matrix);
    }

    // The order of the nodes changes when a plate comes to the front, so each node remembers its
    // plate.
    const int index;
};

// All plates as one picture, the one that is held in front. For machines without a graphics card.
QImage painted(const MealsScene &scene, const QVector<QImage> &tiles, const QSizeF &size, qreal ratio)
{
    QImage picture((size * ratio).toSize(), QImage::Format_ARGB32_Premultiplied);
    // With the ratio set, the painter counts in points, like the scene.
    picture.setDevicePixelRatio(ratio);
    picture.fill(Qt::transparent);
    QPainter painter(&picture);
    painter.setRenderHint(QPainter::SmoothPixmapTransform);
    const QVector<MealsScene::Plate> &plates = scene.plates();
    for (const bool isOnTop : {false, true}) {
        for (int i = 0; i < plates.size(); ++i) {
            const MealsScene::Plate &plate = plates.at(i);
            if (!plate.isThere || plate.isOnTop != isOnTop)
                continue;
            const double scale = scene.plateScale() * (1 + 0.08 * plate.lift);
            painter.resetTransform();
            painter.translate(plate.at);
            painter.rotate(plate.angle);
            painter.scale(scale, scale);
            painter.drawImage(platePlace, tiles.at(i));
        }
    }
    return picture;
}

} // namespace

MealsView::MealsView(QQuickItem *parent)
    : QQuickItem(parent), m_motion(std::make_unique<Beat>([this] { advance(); }))
{
    // Without this flag Qt doesn't call updatePaintNode().
    setFlag(ItemHasContents);
    setAcceptedMouseButtons(Qt::LeftButton);
    m_hold.setSingleShot(true);
    m_hold.setInterval(120);
    connect(&m_hold, &QTimer::timeout, this, &MealsView::pick);
}

MealsView::~MealsView()
{
    // The worker uses this object to hand over its pictures, and a QThread must not be destroyed
    // while it runs.
    if (m_painting)
        m_painting->wait();
}

void MealsView::setStore(RecapStore *store)
{
    m_store = store;
    Q_EMIT storeChanged();
}

void MealsView::componentComplete()
{
    QQuickItem::componentComplete();
    begin();
}

void MealsView::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    // Often the first moment with a real size. The scene may have been there before, so it is
    // given the size again below.
    begin();
    if (m_scene) {
        m_scene->setSize(now.size());
        wake();
    }
}

void MealsView::setRunning(bool running)
{
    if (running == m_isRunning)
        return;
    m_isRunning = running;
    // A plate still held when the page is left would otherwise hang on the pointer.
    letGo();
    begin();
    wake();
    Q_EMIT runningChanged();
}

void MealsView::setTilt(double tilt)
{
    if (tilt == m_tilt)
        return;
    m_tilt = tilt;
    if (m_scene)
        m_scene->setTilt(tilt);
    // Tilting wakes plates at rest, so the beat may have to start again.
    wake();
    Q_EMIT tiltChanged();
}

void MealsView::prepare()
{
    // m_painting stays set when the thread is done, so the pictures are painted once.
    if (m_painting || m_count <= 0)
        return;
    // The 1.2 leaves room for the growth of a held plate. A page 400 wide at a ratio of 2 gets
    // pictures of 250 pixels.
    const int pixels = qCeil(picturedSide * 1.2 * MealsScene::largestScale(width()) *
                             (window() ? window()->effectiveDevicePixelRatio() : 1));
    m_painting.reset(QThread::create([this, pixels, count = m_count] {
        QVector<QImage> tiles;
        for (int i = 0; i < count; ++i)
            tiles.append(MealTile::paint(i, pixels));
        // Queued to this object's thread, so m_tiles is written there and not by the worker.
        QMetaObject::invokeMethod(this, [this, tiles] {
            m_tiles = tiles;
            begin();
            update();
        });
    }));
    m_painting->start();
}

// Everything has to be there: the page with its size, and the plates' pictures.
void MealsView::begin()
{
    if (!isComponentComplete() || !m_store || !m_store->meals() || width() <= 0 || height() <= 0)
        return;
    if (!m_scene) {
        m_scene = m_store->meals();
        m_scene->setSize(size());
        // The scene can outlive this view, so both callbacks capture nothing of it.
        m_scene->onKnock = [](const MealsScene::Knock &knock) {
            const Sound sound{knock.atWall ? Sound::tick : Sound::pop, knock.strength};
            Feel::answer(sound);
        };
        m_scene->onFirstPlate = [] { Feel::answer({Sound::thud}); };
    }
    if (m_isRunning)
        prepare();
    if (m_isRunning && m_tiles.size() == m_count) {
        // Does nothing from the second time on; a page that is shown again finds its plates where
        // they lay.
        m_scene->drop(m_count);
        // Whoever wants less motion sees the plates lying there at once.
        if (Motion::isLessWanted())
            m_scene->settle();
        wake();
    }
}

void MealsView::wake()
{
    if (!m_scene || !m_isRunning || m_scene->isAtRest()) {
        m_motion->stop();
        update();
        return;
    }
    if (m_motion->state() != QAbstractAnimation::Running) {
        // The clock starts afresh with the beat, so time spent at rest isn't made up for. While
        // the beat runs it is left alone.
        m_clock.start();
        m_motion->start();
    }
}

void MealsView::advance()
{
    if (!m_scene || !m_clock.isValid())
        return;
    m_scene->advance(double(m_clock.nsecsElapsed()) / 1e9);
    m_clock.start();
    update();
    if (m_scene->isAtRest())
        m_motion->stop();
}

// A mouse takes a plate at once, since its wheel turns the pages. A finger that moves on wants the next page.
void MealsView::mousePressEvent(QMouseEvent *event)
{
    if (!m_scene || !m_isRunning || !m_scene->isOnPlate(event->position())) {
        // An ignored press goes on to the items below, which can turn the page.
        event->ignore();
        return;
    }
    m_pressedAt = event->position();
    if (event->pointingDevice()->type() == QInputDevice::DeviceType::TouchScreen)
        m_hold.start();
    else
        pick();
}

void MealsView::mouseMoveEvent(QMouseEvent *event)
{
    const QPointF way = event->position() - m_pressedAt;
    // A finger that moves sideways by more than 4 points takes the plate before the 120
    // milliseconds are over; an upward or downward move is left to the pages.
    if (!m_isHolding && std::abs(way.x()) > 4 && std::abs(way.x()) > std::abs(way.y()))
        pick();
    if (m_isHolding)
        m_scene->follow(event->position());
}

void MealsView::mouseReleaseEvent(QMouseEvent *)
{
    letGo();
}

void MealsView::mouseUngrabEvent()
{
    // Another item has taken over the pointer, and no release will follow.
    letGo();
}

void MealsView::pick()
{
    m_hold.stop();
    // Takes what lies under the place of the press, not under the present one. After the wait the
    // plate may have moved on, and then nothing is held.
    if (m_isHolding || !m_scene->grab(m_pressedAt))
        return;
    m_isHolding = true;
    // Keeps a surrounding Flickable from taking the pointer away in the middle of a throw.
    setKeepMouseGrab(true);
    Feel::answer({Sound::tick, 4});
    wake();
}

void MealsView::letGo()
{
    m_hold.stop();
    if (m_isHolding)
        m_scene->release();
    m_isHolding = false;
    setKeepMouseGrab(false);
}

QSGNode *MealsView::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    // Each plate needs its picture, or the loops below would read past the end of m_tiles.
    if (!m_scene || m_tiles.isEmpty() || m_scene->plates().size() > m_tiles.size()) {
        delete old;
        return nullptr;
    }
    if (!GraphicsCard::draws()) {
        // The cast relies on GraphicsCard::draws() giving the same answer as when the old node was
        // made.
        auto *picture = old ? static_cast<QSGImageNode *>(old) : window()->createImageNode();
        // The node then frees the last frame's texture when the next one is set.
        picture->setOwnsTexture(true);
        picture->setTexture(window()->createTextureFromImage(
            painted(*m_scene, m_tiles, size(), window()->effectiveDevicePixelRatio())));
        picture->setRect(boundingRect());
        return picture;
    }
    QSGNode *root = old ? old : new QSGNode;
    const QVector<MealsScene::Plate> &plates = m_scene->plates();
    // The number changes when the plates are dropped. Deleting a child also takes it out of its
    // parent, which ends the loop.
    if (root->childCount() != plates.size()) {
        while (QSGNode *child = root->firstChild())
            delete child;
        for (int i = 0; i < plates.size(); ++i)
            root->appendChildNode(new PlateNode(window(), m_tiles.at(i), i));
    }
    PlateNode *highest = nullptr;
    for (QSGNode *node = root->firstChild(); node; node = node->nextSibling()) {
        auto *plate = static_cast<PlateNode *>(node);
        plate->place(plates.at(plate->index), m_scene->plateScale());
        if (plates.at(plate->index).isOnTop)
            highest = plate;
    }
    // Later children are drawn in front. The move waits until the loop is over, since it changes
    // the list being walked.
    if (highest && highest != root->lastChild()) {
        root->removeChildNode(highest);
        root->appendChildNode(highest);
    }
    return root;
}
