/*
 * Keeps events as model rows in the order they came and removes each after eventDuration.
 */
#include "EventConsoleManager.h"

#include <QTimer>

namespace {

enum Role { Message = Qt::UserRole, Color, Id };

} // namespace

EventConsoleManager::EventConsoleManager(QObject *parent) : QStandardItemModel(parent)
{
    setItemRoleNames({{Message, "message"}, {Color, "color"}});
}

void EventConsoleManager::add(const Event &event, bool force)
{
    if (!isEnabled && !force)
        return;
    if (rowCount() > 0 && !match(index(0, 0), Id, event.id, 1, Qt::MatchExactly).isEmpty())
        return;
    auto *item = new QStandardItem;
    item->setData(event.message, Message);
    item->setData(event.color, Color);
    item->setData(event.id, Id);
    appendRow(item);
    // Taking the first row relies on the timers ending in the order of the rows, so eventDuration
    // shouldn't change while events are shown.
    QTimer::singleShot(eventDuration, this, [this] { removeRow(0); });
}
