/*
 * Works out whether an item lies in an active one, and covers it if it also asks for that. look()
 * derives m_shown from the item and those around it, and cover() then makes or removes the cover
 * to match. setActive() repeats look() for everything inside, while a new window or parent repeats
 * it for the item itself.
 */
#include "Skeleton.h"

#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickWindow>

namespace {

template<class Visit>
void visitInside(QQuickItem *item, const Visit &visit)
{
    const QList<QQuickItem *> children = item->childItems();
    for (QQuickItem *child : children) {
        if (Skeleton *skeleton = Skeleton::of(child))
            visit(skeleton);
        visitInside(child, visit);
    }
}

} // namespace

Skeleton::Skeleton(QObject *parent) : QObject(parent), m_item(qobject_cast<QQuickItem *>(parent))
{
    if (!m_item)
        return;
    // An item gets its place in the scene after it was made, perhaps together with what is around it.
    connect(m_item, &QQuickItem::windowChanged, this, &Skeleton::look);
    connect(m_item, &QQuickItem::parentChanged, this, &Skeleton::look);
    // The item may already stand inside an active one.
    look();
}

Skeleton *Skeleton::qmlAttachedProperties(QObject *object)
{
    return new Skeleton(object);
}

Skeleton *Skeleton::of(QQuickItem *item)
{
    // With false, a look at an item doesn't attach a Skeleton to it.
    return qobject_cast<Skeleton *>(qmlAttachedPropertiesObject<Skeleton>(item, false));
}

void Skeleton::setActive(bool active)
{
    if (active == m_active)
        return;
    m_active = active;
    Q_EMIT activeChanged();
    // Both this and the visits below read m_active, so it has to be set before.
    look();
    visitInside(m_item, [](Skeleton *skeleton) { skeleton->look(); });
}

void Skeleton::setCovered(bool covered)
{
    if (covered == m_covered)
        return;
    m_covered = covered;
    Q_EMIT coveredChanged();
    cover();
}

void Skeleton::look()
{
    bool shown = m_active;
    // One active item around is enough: turning off an inner one changes nothing while an outer
    // one is on.
    for (QQuickItem *item = m_item->parentItem(); item && !shown; item = item->parentItem()) {
        const Skeleton *around = Skeleton::of(item);
        shown = around && around->m_active;
    }
    if (shown == m_shown)
        return;
    m_shown = shown;
    cover();
    Q_EMIT shownChanged();
}

void Skeleton::cover()
{
    if (!m_shown || !m_covered) {
        // The QPointer turns null with this, so a later call can make a new cover.
        delete m_cover;
        return;
    }
    QQmlEngine *engine = qmlEngine(m_item);
    if (m_cover || !engine)
        return;
    QQmlComponent component(engine,
                            QUrl(QStringLiteral("qrc:/qt/qml/DesignSystem/Skeleton/SkeletonCover.qml")));
    m_cover =
        component.createWithInitialProperties({{QStringLiteral("parent"), QVariant::fromValue(m_item)}});
    // A visual parent doesn't own its children; the QObject parent deletes the cover along with
    // the item.
    if (m_cover)
        m_cover->setParent(m_item);
    else
        qWarning("%s", qUtf8Printable(component.errorString()));
}
