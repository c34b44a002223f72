#pragma once

#include <QDateTime>
#include <functional>

// Reminds of the week's focus at eight in the evening, once.
namespace FocusReminders {

QDateTime nextEvening();
bool isSet(int place);
// Asks for permission when nobody asked yet; the receiver learns whether the reminder will come.
void set(int place, const QString &title, const std::function<void(bool)> &receiver);
void remove(int place);
void removeAll();

} // namespace FocusReminders
