#pragma once

#include <QAccessible>
#include <QStringList>

class QQuickWindow;

// What a screen reader says of a window. Only what can be seen counts, and nothing below a sheet.
namespace Ears {

struct Heard
{
    QAccessible::Role role;
    QString name;
    QString description;
    QAccessible::State state;
};

// From top to bottom. Begins to listen at the first call: what controls say may come a moment later.
QList<Heard> listen(const QQuickWindow *window);
bool hears(const QQuickWindow *window, QAccessible::Role role, const QString &partOfName);

// What a person who doesn't see the window could make nothing of: something to press or to type into that has
// no name or doesn't say what it is, one that is chosen and doesn't say so, a page without a title, and texts
// that aren't heard, are heard twice or aren't meant for people.
QStringList complaints(const QQuickWindow *window);

} // namespace Ears
