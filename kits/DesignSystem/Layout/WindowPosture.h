#pragma once

#include <QObject>
#include <QPointer>
#include <QSizeF>
#include <QtQml/qqml.h>
#include <QtQml/qqmlregistration.h>

class QQuickItem;
class QQuickWindow;

// What an item's window means for it: by its size for its layout, as WindowPosture.wide, and whether it is
// seen.
class WindowPosture : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("WindowPosture is attached to items.")
    QML_ATTACHED(WindowPosture)
    // Room for two columns
    Q_PROPERTY(bool wide READ wide NOTIFY changed)
    // Windows as low as those of small and medium phones
    Q_PROPERTY(bool small READ small NOTIFY changed)
    Q_PROPERTY(bool medium READ medium NOTIFY changed)
    // Lower than any phone: what an enlarged desktop leaves on a laptop
    Q_PROPERTY(bool low READ low NOTIFY changed)
    // Neither minimised nor hidden. What moves without end rests while nobody sees it, else it keeps the
    // processor awake.
    Q_PROPERTY(bool seen READ seen NOTIFY changed)
public:
    explicit WindowPosture(QObject *parent);

    static WindowPosture *qmlAttachedProperties(QObject *object);

    static bool isWide(const QSizeF &window);
    static bool isSmall(const QSizeF &window);
    static bool isMedium(const QSizeF &window);
    static bool isLow(const QSizeF &window);

    bool wide() const { return m_wide; }
    bool small() const { return m_small; }
    bool medium() const { return m_medium; }
    bool low() const { return m_low; }
    bool seen() const { return m_seen; }

Q_SIGNALS:
    void changed();

private:
    void follow(QQuickWindow *window);
    void look();

    QPointer<QQuickWindow> m_window;
    bool m_wide = false;
    bool m_small = false;
    bool m_medium = false;
    bool m_low = false;
    bool m_seen = false;
};

QML_DECLARE_TYPEINFO(WindowPosture, QML_HAS_ATTACHED_PROPERTIES)
