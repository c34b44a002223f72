#pragma once

#include <QObject>
#include <QPointer>
#include <QtQml/qqml.h>
#include <QtQml/qqmlregistration.h>

class QQuickItem;

// The look of a screen that still loads: where Skeleton.active is set on an item, everything inside that
// asks for it with Skeleton.covered lies under grey bars and keeps its place.
class Skeleton : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Skeleton is attached to items.")
    QML_ATTACHED(Skeleton)
    Q_PROPERTY(bool active READ active WRITE setActive NOTIFY activeChanged)
    Q_PROPERTY(bool covered READ covered WRITE setCovered NOTIFY coveredChanged)
    // Whether this item or one around it is active.
    Q_PROPERTY(bool shown READ shown NOTIFY shownChanged)
public:
    explicit Skeleton(QObject *parent);

    static Skeleton *qmlAttachedProperties(QObject *object);
    // Null for an item that has nothing to do with it.
    static Skeleton *of(QQuickItem *item);

    bool active() const { return m_active; }
    void setActive(bool active);
    bool covered() const { return m_covered; }
    void setCovered(bool covered);
    bool shown() const { return m_shown; }

Q_SIGNALS:
    void activeChanged();
    void coveredChanged();
    void shownChanged();

private:
    void look();
    void cover();

    QQuickItem *m_item;
    QPointer<QObject> m_cover;
    bool m_active = false;
    bool m_covered = false;
    bool m_shown = false;
};

QML_DECLARE_TYPEINFO(Skeleton, QML_HAS_ATTACHED_PROPERTIES)
