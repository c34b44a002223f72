#pragma once

#include "Disturbances.h"
#include "backend/Service/AllEndpoints.h"

#include <QThread>
#include <QUrl>

class BackendServer;

// The backend behind HTTP, for tests and development: on a port of this computer and a thread of its own, as
// long as this object lives.
class LocalBackend
{
public:
    using Options = BackendOptions;

    explicit LocalBackend(const Options &options, quint16 port = 0); // 0: a free one
    ~LocalBackend();
    Q_DISABLE_COPY_MOVE(LocalBackend)

    // What this process asks of its own host goes over HTTP to this one, with all that can go wrong there;
    // also after its end.
    static std::unique_ptr<LocalBackend> startForThisProcess(const Options &options);

    quint16 port() const { return m_port; } // 0: it could not start
    QUrl address() const;
    Disturbances &disturbances() { return m_disturbances; }

private:
    QThread m_thread;
    Disturbances m_disturbances;
    BackendServer *m_server = nullptr; // lives on the thread
    quint16 m_port = 0;
};
