#pragma once

#include <QList>
#include <QSet>

namespace Lists {

// Without repeated elements; the first of each stays where it is.
template<class T>
QList<T> uniqued(const QList<T> &list)
{
    QSet<T> seen;
    QList<T> kept;
    for (const T &element : list) {
        if (!seen.contains(element)) {
            seen.insert(element);
            kept.append(element);
        }
    }
    return kept;
}

} // namespace Lists
