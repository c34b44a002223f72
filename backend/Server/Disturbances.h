#pragma once

#include "backend/Service/Router.h"

#include <QFuture>
#include <QMutex>
#include <optional>

// For tests: counts the requests and spoils answers on demand. May be used from any thread.
class Disturbances
{
public:
    struct Disturbance
    {
        std::optional<QFuture<void>> until = {};   // the answer waits for it
        std::optional<BackendAnswer> instead = {}; // of the true answer
        bool cutShort = false;                     // closes the connection in the middle of the body
        bool silent = false;                       // never answers
    };

    // Holds for the next so many requests to this path.
    void add(const QString &path, const Disturbance &disturbance, int times = 1);
    int requests(const QString &path) const;

    // A request came: what is to go wrong with it.
    std::optional<Disturbance> next(const QString &path);

private:
    mutable QMutex m_mutex;
    QHash<QString, int> m_requests;
    QHash<QString, QList<Disturbance>> m_coming;
};
