#pragma once

#include <QPointer>
#include <QQmlEngine>
#include <QQuickItem>

// What the keyboard has to know of an item, as KeyboardHints.followsKeyboard.
class KeyboardHints : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("It belongs to an item.")
    QML_ATTACHED(KeyboardHints)
    // False for a Flickable that sees to its place itself.
    Q_PROPERTY(bool followsKeyboard MEMBER followsKeyboard NOTIFY changed)
    // How high the bars are that lie over a page's ends.
    Q_PROPERTY(qreal coveredAbove MEMBER coveredAbove NOTIFY changed)
    Q_PROPERTY(qreal coveredBelow MEMBER coveredBelow NOTIFY changed)
    // For an item whose parts change places: Tab follows where they stand, not when they were made.
    Q_PROPERTY(bool readsInOrder MEMBER readsInOrder NOTIFY changed)
    // Of a page: where Tab begins while the keyboard is on none of its controls.
    Q_PROPERTY(QQuickItem *beginning MEMBER beginning NOTIFY changed)
    // False for a screen of a NavStack where going back would do harm.
    Q_PROPERTY(bool canGoBack MEMBER canGoBack NOTIFY changed)
    // For a button that Return doesn't press: it goes to the screen around it.
    Q_PROPERTY(bool leavesReturn MEMBER leavesReturn NOTIFY changed)
    // For a text field that is all there is to do on its page: a click beside it doesn't end its editing.
    Q_PROPERTY(bool staysInEditing MEMBER staysInEditing NOTIFY changed)
public:
    using QObject::QObject;
    static KeyboardHints *qmlAttachedProperties(QObject *item) { return new KeyboardHints(item); }
    // Those of an item that says nothing are the usual ones.
    static const KeyboardHints &of(const QQuickItem *item);

    bool followsKeyboard = true;
    qreal coveredAbove = 0;
    qreal coveredBelow = 0;
    bool readsInOrder = false;
    QPointer<QQuickItem> beginning;
    bool canGoBack = true;
    bool leavesReturn = false;
    bool staysInEditing = false;

Q_SIGNALS:
    void changed();
};

QML_DECLARE_TYPEINFO(KeyboardHints, QML_HAS_ATTACHED_PROPERTIES)
