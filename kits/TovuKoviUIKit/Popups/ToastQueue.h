#pragma once

#include "system/Application/Shared.h"

#include <QObject>
#include <QQmlEngine>
#include <QTimer>
#include <QUrl>
#include <chrono>

namespace ToastStyle {
Q_NAMESPACE
QML_NAMED_ELEMENT(ToastStyle)
enum Style {
    Standard, // dark, leaves the screen as it is
    Dimming,  // light, over a slightly dimmed screen
};
Q_ENUM_NS(Style)
} // namespace ToastStyle

// A short message at the top of the window. Its content is a QML file, made with these properties.
struct Toast
{
    QUrl content;
    QVariantMap properties;
    ToastStyle::Style style = ToastStyle::Standard;
    // How long it stays. Without a duration it stays until its content emits `finished`.
    std::chrono::milliseconds duration{0};
};

// Shows toasts strictly one after another, above everything else in the window.
class ToastQueue : public QObject, public Shared<ToastQueue>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isPresented READ isPresented NOTIFY isPresentedChanged)
    // From the moment a toast comes until it has left.
    Q_PROPERTY(bool busy READ isBusy NOTIFY contentChanged)
    // Of the toast on screen. Each has a number of its own, so that each is a new item.
    Q_PROPERTY(int contentId READ contentId NOTIFY contentChanged)
    Q_PROPERTY(QUrl content READ content NOTIFY contentChanged)
    Q_PROPERTY(QVariantMap properties READ properties NOTIFY contentChanged)
    Q_PROPERTY(ToastStyle::Style style READ style NOTIFY contentChanged)

public:
    // How long a toast takes to leave before the next may come.
    static constexpr std::chrono::milliseconds hidingTime{1050};

    // Without a default, so that the engine asks create() for the queue that exists.
    explicit ToastQueue(QObject *parent);
    static ToastQueue *create(QQmlEngine *engine, QJSEngine *);

    // From any thread.
    void show(const Toast &toast);
    Q_INVOKABLE void show(const QUrl &content, const QVariantMap &properties, ToastStyle::Style style,
                          int milliseconds);
    // A line of text, with a symbol before it when one is named.
    Q_INVOKABLE void showText(const QString &text, const QString &symbol = {},
                              ToastStyle::Style style = ToastStyle::Standard, int milliseconds = 2000);

    bool isPresented() const { return m_isPresented; }
    bool isBusy() const { return m_busy; }
    int contentId() const { return m_contentId; }
    QUrl content() const { return m_current.content; }
    QVariantMap properties() const { return m_current.properties; }
    ToastStyle::Style style() const { return m_current.style; }

    // For the view that shows them: nothing begins before there is one.
    Q_INVOKABLE void setHostReady(bool ready);
    // Ends this toast's turn; any other number does nothing.
    Q_INVOKABLE void finish(int contentId);

Q_SIGNALS:
    void isPresentedChanged();
    void contentChanged();

private:
    void showNext();
    void hide();

    QList<Toast> m_waiting;
    Toast m_current;
    QTimer m_timer; // the current toast's time, then its leaving
    bool m_hostReady = false;
    bool m_busy = false;
    bool m_isPresented = false;
    int m_contentId = 0;
};
