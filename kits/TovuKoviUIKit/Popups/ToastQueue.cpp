/*
 * Shows toasts one after another. A toast waits in m_waiting until showNext() takes it, is
 * presented until its time runs out or finish() is called, and then hides. m_busy covers both
 * phases, and the single timer serves each in turn, with m_isPresented telling which one has
 * ended.
 */
#include "ToastQueue.h"

ToastQueue::ToastQueue(QObject *parent) : QObject(parent)
{
    m_timer.setSingleShot(true);
    m_timer.setTimerType(Qt::PreciseTimer);
    connect(&m_timer, &QTimer::timeout, this, [this] {
        if (m_isPresented) {
            hide();
        } else {
            m_busy = false;
            m_current = {};
            Q_EMIT contentChanged();
            showNext();
        }
    });
}

ToastQueue *ToastQueue::create(QQmlEngine *engine, QJSEngine *)
{
    if (!exists())
        return new ToastQueue(engine);
    // The engine would otherwise take ownership of an object that C++ code holds.
    QQmlEngine::setObjectOwnership(&shared(), QQmlEngine::CppOwnership);
    return &shared();
}

void ToastQueue::show(const Toast &toast)
{
    // Runs at once on this object's thread and is queued from others, so the list and timer are
    // touched on one thread only.
    QMetaObject::invokeMethod(this, [this, toast] {
        m_waiting.append(toast);
        showNext();
    });
}

void ToastQueue::show(const QUrl &content, const QVariantMap &properties, ToastStyle::Style style,
                      int milliseconds)
{
    show({content, properties, style, std::chrono::milliseconds(milliseconds)});
}

void ToastQueue::showText(const QString &text, const QString &symbol, ToastStyle::Style style,
                          int milliseconds)
{
    static const QUrl label(QStringLiteral("qrc:/qt/qml/TovuKoviUIKit/Popups/ToastLabel.qml"));
    constexpr int readingTime = 50; // for a letter
    // 100 letters get at least 5000 ms, however short the time asked for.
    show(label, {{QStringLiteral("text"), text}, {QStringLiteral("symbol"), symbol}}, style,
         qMax(milliseconds, int(text.size()) * readingTime));
}

void ToastQueue::setHostReady(bool ready)
{
    m_hostReady = ready;
    showNext();
}

void ToastQueue::showNext()
{
    if (m_busy || !m_hostReady || m_waiting.isEmpty())
        return;
    m_busy = true;
    m_current = m_waiting.takeFirst();
    ++m_contentId;
    // Has to precede contentChanged(): a finish() from there starts the hiding time, which a later
    // start would overwrite. Without a duration only finish() ends the toast.
    if (m_current.duration.count() > 0)
        m_timer.start(m_current.duration);
    m_isPresented = true;
    Q_EMIT contentChanged();
    // Content that cannot be made has ended its turn by now.
    if (m_isPresented)
        Q_EMIT isPresentedChanged();
}

void ToastQueue::finish(int contentId)
{
    // Ignores late calls for an earlier toast, and repeated ones that would restart the hiding.
    if (m_isPresented && contentId == m_contentId)
        hide();
}

void ToastQueue::hide()
{
    m_isPresented = false;
    m_timer.start(hidingTime);
    Q_EMIT isPresentedChanged();
}
