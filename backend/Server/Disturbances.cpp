/*
 * Keeps a queue of disturbances for each path behind a mutex: add appends, while next counts a
 * request and takes the oldest one out.
 */
#include "Disturbances.h"

void Disturbances::add(const QString &path, const Disturbance &disturbance, int times)
{
    const QMutexLocker lock(&m_mutex);
    for (int i = 0; i < times; ++i)
        m_coming[path].append(disturbance);
}

int Disturbances::requests(const QString &path) const
{
    const QMutexLocker lock(&m_mutex);
    return m_requests.value(path);
}

std::optional<Disturbances::Disturbance> Disturbances::next(const QString &path)
{
    const QMutexLocker lock(&m_mutex);
    ++m_requests[path];
    // Makes an empty list for a new path.
    QList<Disturbance> &coming = m_coming[path];
    if (coming.isEmpty())
        return std::nullopt;
    return coming.takeFirst();
}
