/*
 * Keeps the list of values and reports a change only after making it, so a receiver of pushed or
 * popped already sees the new count.
 */
#include "NavigationPath.h"

QString NavigationPath::typeName(int index) const
{
    // An index outside the path gives an invalid QVariant and so an empty name.
    return QString::fromLatin1(m_values.value(index).typeName());
}

void NavigationPath::append(const QVariant &value)
{
    m_values.append(value);
    Q_EMIT pushed(count() - 1);
    Q_EMIT countChanged();
}

void NavigationPath::removeLast(int count)
{
    count = qMin(count, this->count());
    if (count <= 0)
        return;
    m_values.resize(m_values.size() - count);
    Q_EMIT popped(this->count());
    Q_EMIT countChanged();
}
