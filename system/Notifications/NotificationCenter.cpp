/*
 * Keeps reminders until they are due, hands them to the desktop and remembers those that it shows.
 * add() fills m_pending, and the timer m_next runs check(), which delivers what is due or drops it
 * when it is stale or unwanted. Until the desktop replies, the identifier stands in m_underway;
 * then the request moves to m_delivered under the name the desktop gave. Both maps are saved to a
 * file and loaded at the start. Pending dates are wall-clock times labelled as UTC, so they are
 * compared only with wallClock(Clock::now()).
 */
#include "NotificationCenter.h"

#include "DesktopNotifications.h"

#include "system/Application/AppLifecycle.h"
#include "system/Storage/Settings.h"
#include "system/Storage/WholeFile.h"
#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

#include <QFile>
#include <QJsonArray>
#include <QJsonDocument>
#include <QMetaEnum>
#include <algorithm>

namespace {

constexpr qint64 longestDelay = 60 * 60; // seconds; who was away for longer is told nothing stale
// Timers stand still while the computer sleeps.
constexpr qint64 longestWait = 60'000;

const QString authorizationKey = QStringLiteral("notifications.authorization");

bool isInFront()
{
    // Without an AppLifecycle the program counts as not in front.
    return AppLifecycle::exists() && AppLifecycle::shared().isInFront();
}

// What the clock on the wall shows, as a moment that neither a change of clocks nor a journey shifts.
QDateTime wallClock(const QDateTime &moment)
{
    const QDateTime local = LocalTime::of(moment);
    // A reminder for 09:00 is kept as 09:00 UTC and compared with a local time labelled the same
    // way, so it comes at 09:00 wherever the computer is then.
    return {local.date(), local.time(), Qt::UTC};
}

} // namespace

NotificationCenter::NotificationCenter(const QString &file) : m_file(file)
{
    m_next.setSingleShot(true);
    // Qt's usual timers may be off by 5 %, which is three seconds in a minute.
    m_next.setTimerType(Qt::PreciseTimer);
    connect(&m_next, &QTimer::timeout, this, &NotificationCenter::check);
    m_saving.setSingleShot(true);
    connect(&m_saving, &QTimer::timeout, this, &NotificationCenter::save);
    load();
    waitForNext();
    // Clicks are heard only once desktop() has connected. From the event loop, so that the owner
    // can connect to clicked first.
    if (!m_delivered.isEmpty()) // they may be clicked
        QTimer::singleShot(0, this, [this] { desktop(); });
}

NotificationCenter::~NotificationCenter()
{
    // The timer won't fire any more, so the last changes are written now.
    if (m_saving.isActive())
        save();
}

// --- The user's leave

NotificationCenter::AuthorizationStatus NotificationCenter::authorizationStatus() const
{
    const QByteArray stored = Settings::shared().value(authorizationKey).toByteArray();
    bool known = false;
    // Kept by name, not by number. An absent or unknown name counts as not determined.
    const int status = QMetaEnum::fromType<AuthorizationStatus>().keyToValue(stored.constData(), &known);
    return known ? AuthorizationStatus(status) : AuthorizationStatus::notDetermined;
}

void NotificationCenter::setAuthorizationStatus(AuthorizationStatus status)
{
    if (status == authorizationStatus())
        return;
    Settings::shared().set(
        authorizationKey,
        QString::fromLatin1(QMetaEnum::fromType<AuthorizationStatus>().valueToKey(int(status))));
    Q_EMIT authorizationStatusChanged();
}

QFuture<bool> NotificationCenter::requestAuthorization()
{
    // Whoever asks while a question is open shares its answer.
    if (m_question)
        return m_question->future();
    auto question = std::make_unique<QPromise<bool>>();
    question->start();
    const QFuture<bool> answer = question->future();
    // Already decided: the future is finished on return, and no question appears. Provisional
    // leave counts as a yes.
    if (const auto status = authorizationStatus(); status != AuthorizationStatus::notDetermined) {
        question->addResult(status != AuthorizationStatus::denied);
        question->finish();
        return answer;
    }
    m_question = std::move(question);
    Q_EMIT isAskingChanged();
    return answer;
}

void NotificationCenter::answer(bool allowed)
{
    if (!m_question)
        return;
    // Taken out before the signals, so that a slot which asks again meets no open question but the
    // status just set.
    const auto question = std::move(m_question);
    setAuthorizationStatus(allowed ? AuthorizationStatus::authorized : AuthorizationStatus::denied);
    Q_EMIT isAskingChanged();
    question->addResult(allowed);
    question->finish();
}

// --- What waits

void NotificationCenter::add(const NotificationRequest &request)
{
    // A request with the same identifier replaces the waiting one.
    NotificationRequest &waiting = *m_pending.insert(request.identifier, request);
    waiting.date = wallClock(request.date);
    saveSoon();
    waitForNext();
}

void NotificationCenter::removePendingRequests(const QString &prefix)
{
    const QDateTime now = wallClock(Clock::now());
    const auto removed = m_pending.removeIf([&](const QMap<QString, NotificationRequest>::iterator &entry) {
        // What is already due stays and is still delivered. The timer isn't set anew, as waking
        // early does no harm.
        return entry.key().startsWith(prefix) && entry->date > now;
    });
    if (removed > 0)
        saveSoon();
}

void NotificationCenter::waitForNext()
{
    if (m_pending.isEmpty())
        return m_next.stop();
    const QDateTime now = wallClock(Clock::now());
    qint64 wait = longestWait;
    for (const NotificationRequest &request : std::as_const(m_pending)) {
        // One under way is overdue, and its negative wait would run check() again and again until
        // the desktop replies.
        if (!m_underway.contains(request.identifier))
            wait = std::min(wait, now.msecsTo(request.date));
    }
    // A reminder due in 90 seconds is looked at after 60 and again after the remaining 30. Overdue
    // ones give 0.
    m_next.start(int(std::max<qint64>(wait, 0)));
}

void NotificationCenter::check()
{
    const QDateTime now = wallClock(Clock::now());
    // A copy, as the loop removes entries from m_pending.
    const QList<NotificationRequest> requests = m_pending.values();
    for (const NotificationRequest &request : requests) {
        if (request.date > now || m_underway.contains(request.identifier))
            continue;
        // Exactly an hour late is still shown. An unwanted one is dropped for good, not kept until
        // the user allows it or leaves the program.
        if (request.date.secsTo(now) <= longestDelay && isWanted(request)) {
            deliver(request);
        } else {
            m_pending.remove(request.identifier);
            saveSoon();
        }
    }
    waitForNext();
}

bool NotificationCenter::isWanted(const NotificationRequest &request) const
{
    const AuthorizationStatus status = authorizationStatus();
    if (status != AuthorizationStatus::authorized && status != AuthorizationStatus::provisional)
        return false;
    // In front, showsInForeground decides; if it isn't set, nothing is shown.
    return !isInFront() ||
           (showsInForeground && showsInForeground({request.identifier, Clock::now(), request.userInfo}));
}

// --- What the desktop shows

DesktopNotifications &NotificationCenter::desktop()
{
    if (!m_desktop) {
        m_desktop = std::make_unique<DesktopNotifications>();
        connect(m_desktop.get(), &DesktopNotifications::clicked, this, [this](const QString &name) {
            const auto found = m_delivered.constFind(name);
            if (found == m_delivered.cend())
                return; // of another program
            // Copied before the erase, which would leave the iterator invalid.
            const DeliveredNotification notification = *found;
            m_delivered.erase(found);
            saveSoon();
            Q_EMIT clicked(notification);
        });
        connect(m_desktop.get(), &DesktopNotifications::dismissed, this, [this](const QString &name) {
            if (m_delivered.remove(name) > 0)
                saveSoon();
        });
    }
    return *m_desktop;
}

void NotificationCenter::deliver(const NotificationRequest &request)
{
    // Before the call, since check() may run again before the desktop replies.
    m_underway.insert(request.identifier);
    desktop().show(request.title, request.body, [this, request](const std::optional<QString> &name) {
        m_underway.remove(request.identifier);
        const bool isTooLate = m_tooLate.remove(request.identifier);
        if (!name) {
            // There may be a desktop later: it is tried again until the request is too old.
            qWarning("The desktop takes no notifications.");
            // Not waitForNext(): the request is overdue and no longer under way, so it would be
            // tried again at once, without pause.
            m_next.start(longestWait);
            return;
        }
        // add() may have put a new request under this identifier in the meantime; that one keeps
        // waiting.
        if (m_pending.value(request.identifier) == request)
            m_pending.remove(request.identifier);
        // Everything was cleared while the desktop was still replying, so this one is closed as
        // soon as its name is known.
        if (isTooLate) {
            saveSoon();
            desktop().close(*name);
            return;
        }
        // Before the insertion, else the new notification would be closed with the older ones of
        // its kind.
        removeDelivered(request.kind);
        m_delivered.insert(*name, {request.identifier, Clock::now(), request.userInfo, request.kind});
        saveSoon();
        setBadge(m_badge || !isInFront());
        Q_EMIT delivered(request.identifier);
    });
}

void NotificationCenter::removeDelivered(const QString &kind)
{
    if (kind.isEmpty())
        return;
    // keys() is a copy, so entries can be removed within the loop.
    for (const QString &name : m_delivered.keys()) {
        if (m_delivered[name].kind == kind) {
            // Removed before it is closed, so the dismissed signal that follows finds nothing and
            // saves nothing.
            m_delivered.remove(name);
            desktop().close(name);
        }
    }
}

void NotificationCenter::removeAllDeliveredNotifications()
{
    // Before the early return: those under way aren't in m_delivered yet, and deliver() has to
    // close them later.
    m_tooLate = m_underway;
    if (m_delivered.isEmpty())
        return;
    const QStringList names = m_delivered.keys();
    m_delivered.clear();
    saveSoon();
    for (const QString &name : names)
        desktop().close(name);
}

void NotificationCenter::setBadge(bool badge)
{
    if (std::exchange(m_badge, badge) != badge)
        Q_EMIT badgeChanged();
}

// --- The file

void NotificationCenter::load()
{
    QFile file(m_file);
    if (m_file.isEmpty() || !file.open(QFile::ReadOnly))
        return;
    const QJsonObject stored = QJsonDocument::fromJson(file.readAll()).object();
    for (const QJsonValue &value : stored[u"pending"].toArray()) {
        // The date is stored without a zone; the added "Z" makes it UTC again, the form that
        // wallClock() gives. Entries whose date can't be read are left out.
        const NotificationRequest request{
            value[u"identifier"].toString(),
            value[u"title"].toString(),
            value[u"body"].toString(),
            QDateTime::fromString(value[u"date"].toString() + u'Z', Qt::ISODate),
            value[u"userInfo"].toObject(),
            value[u"kind"].toString()};
        if (request.date.isValid())
            m_pending.insert(request.identifier, request);
    }
    for (const QJsonValue &value : stored[u"delivered"].toArray()) {
        m_delivered.insert(value[u"name"].toString(),
                           {value[u"identifier"].toString(),
                            QDateTime::fromString(value[u"deliveredAt"].toString(), Qt::ISODate),
                            value[u"userInfo"].toObject(), value[u"kind"].toString()});
    }
}

void NotificationCenter::saveSoon()
{
    // Each call restarts the timer, so the changes of one pass of the event loop are written
    // together.
    if (!m_file.isEmpty())
        m_saving.start(0); // once for many changes
}

void NotificationCenter::save()
{
    m_saving.stop();
    QJsonArray pending;
    for (const NotificationRequest &request : std::as_const(m_pending)) {
        // Without a time zone.
        const QString date = request.date.toString(QStringLiteral("yyyy-MM-ddTHH:mm:ss"));
        pending.append(QJsonObject{{"identifier", request.identifier},
                                   {"title", request.title},
                                   {"body", request.body},
                                   {"date", date},
                                   {"userInfo", request.userInfo},
                                   {"kind", request.kind}});
    }
    QJsonArray delivered;
    for (auto entry = m_delivered.cbegin(); entry != m_delivered.cend(); ++entry) {
        // Unlike a pending date, deliveredAt is a true instant and keeps its UTC mark in the file.
        delivered.append(QJsonObject{{"name", entry.key()},
                                     {"identifier", entry->identifier},
                                     {"deliveredAt", entry->deliveredAt.toUTC().toString(Qt::ISODate)},
                                     {"userInfo", entry->userInfo},
                                     {"kind", entry->kind}});
    }
    const QByteArray text =
        QJsonDocument(QJsonObject{{"pending", pending}, {"delivered", delivered}}).toJson();
    // A failure costs only the stored copy: the maps stay in memory, and the next change writes
    // them whole again.
    if (!writeWhole(m_file, text))
        qWarning("Reminders could not be kept for the next start.");
}
