/*
 * Makes a screen reader speak by showing a tiny item whose role is a notification and whose name
 * is the words. say(), enter() and read() share one pending text and one timer, so a later text
 * replaces an earlier one that hasn't been told yet; only a place gives way to waiting news. When
 * the timer ends, tell() puts the item into the focused window, and a second timer hides it again.
 */
#include "ScreenReader.h"

#include "ItemKind.h"
#include "Listener.h"

#include "DesignSystem/Texts/Typography.h"

#include <QAccessible>
#include <QGuiApplication>
#include <QQmlComponent>
#include <QQuickWindow>

using namespace std::chrono_literals;

namespace {

// What stands on one line is one sentence.
void collect(QQuickItem *item, const QString &known, QString &words, QRectF &last)
{
    if (!item->isVisible())
        return;
    QAccessibleInterface *heard = QAccessible::queryAccessibleInterface(item);
    const QAccessible::Role role = heard ? heard->role() : QAccessible::NoRole;
    const QString name = heard ? heard->text(QAccessible::Name) : QString();
    // Leaves out the control together with all that is in it.
    if (item->activeFocusOnTab() || role == QAccessible::Button)
        return;
    // A named item speaks for its children, so they aren't visited. Panes and groupings are
    // entered even if they have a name.
    if (!name.isEmpty() && role != QAccessible::Pane && role != QAccessible::Grouping) {
        if (name == known)
            return;
        const QRectF place = item->mapRectToScene(item->boundingRect());
        // If the last text reaches from 100 to 120, one centred at 110 follows after a space, and
        // one centred at 140 after a comma.
        if (!words.isEmpty())
            words += last.top() < place.center().y() && place.center().y() < last.bottom() ? u" " : u", ";
        words += name;
        last = place;
        return;
    }
    const QList<QQuickItem *> children = item->childItems();
    for (QQuickItem *child : children)
        collect(child, known, words, last);
}

// With what has the keyboard, readers say the places around it. A sheet alone is none to them.
bool isHeard(const QQuickItem *item)
{
    // First climbs to the nearest item that readers know, then through the accessible parents up
    // to the window. One name on that way is enough.
    const QAccessibleInterface *place = nullptr;
    for (; item && !place; item = item->parentItem()) {
        place = QAccessible::queryAccessibleInterface(const_cast<QQuickItem *>(item));
        if (place && ItemKind::popup(item))
            return false;
    }
    for (; place && place->role() != QAccessible::Window; place = place->parent()) {
        if (!place->text(QAccessible::Name).isEmpty())
            return true;
    }
    return false;
}

} // namespace

ScreenReader::ScreenReader(QQmlEngine *engine) : m_engine(engine)
{
    connect(&Listener::shared(), &Listener::isThereChanged, this, &ScreenReader::isThereChanged);
    m_telling.setSingleShot(true);
    connect(&m_telling, &QTimer::timeout, this, &ScreenReader::tell);
    m_ending.setSingleShot(true);
    m_ending.setInterval(5s);
    connect(&m_ending, &QTimer::timeout, this, [this] {
        if (m_news)
            m_news->setVisible(false);
    });
}

bool ScreenReader::isThere() const
{
    return Listener::shared().isThere();
}

void ScreenReader::say(const QString &words)
{
    if (!isThere() || words.isEmpty())
        return;
    // The text is kept until the timer ends, and each start() begins the wait anew.
    m_words = Typography::spoken(words);
    m_isPlace = false;
    m_telling.start(50ms);
}

void ScreenReader::enter(const QString &place)
{
    // What has just happened closed a sheet, perhaps, and is news; the place isn't.
    if (m_telling.isActive() && !m_isPlace)
        return;
    say(place);
    // say() has just marked the words as news and started the shorter wait, so both have to be set
    // after it.
    m_isPlace = true;
    m_telling.start(400ms); // Pages get their names first.
}

void ScreenReader::tell()
{
    auto *window = qobject_cast<QQuickWindow *>(QGuiApplication::focusWindow());
    // The focus is checked only now because it may have moved during the wait. Without a focused
    // Qt Quick window the words are dropped.
    if (!window || (m_isPlace && isHeard(window->activeFocusItem())))
        return;
    if (!m_news) {
        QQmlComponent component(m_engine);
        component.setData("import QtQuick\n"
                          "Item { property string words; width: 1; height: 1; visible: false\n"
                          "Accessible.role: Accessible.Notification; Accessible.name: words }",
                          {});
        m_news = qobject_cast<QQuickItem *>(component.create());
        // The QObject parent owns the item; the visual parent below changes with the focused
        // window.
        m_news->setParent(this);
    }
    m_news->setVisible(false); // It is heard when it appears.
    m_news->setParentItem(window->contentItem());
    m_news->setProperty("words", m_words);
    m_news->setVisible(true);
    m_ending.start();
}

void ScreenReader::read(QQuickItem *page)
{
    read(page, false);
}

void ScreenReader::readOn(QQuickItem *page)
{
    read(page, true);
}

// The page is the timer's context, so nothing is read if it is deleted during the wait.
void ScreenReader::read(QQuickItem *page, bool isNamed)
{
    if (!isThere() || !page)
        return;
    // Its texts get their words first.
    QTimer::singleShot(100ms, page, [this, page, isNamed] {
        const QAccessibleInterface *place = QAccessible::queryAccessibleInterface(page);
        QString words;
        QRectF last;
        collect(page, isNamed && place ? place->text(QAccessible::Name) : QString(), words, last);
        say(words);
    });
}
