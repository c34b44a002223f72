#pragma once

#include "Disturbances.h"

#include <QDate>
#include <QThread>
#include <QUrl>
#include <functional>
#include <memory>

class BackendServer;
class FoodDatabase;

// The whole backend on a thread of its own, as long as this object lives.
class LocalBackend
{
public:
    struct Options
    {
        QString content = QStringLiteral(":"); // the folder that holds "foods" and "recipes"
        quint16 port = 0;                      // 0: a free one
        QByteArray key = {};                   // asked of every request, if there is one
        QString applicationId = QStringLiteral("com.tovu.nomivo"); // part of the proof for a token
        std::function<QDate()> today = QDate::currentDate;         // asked on the backend's thread
    };

    explicit LocalBackend(const Options &options);
    ~LocalBackend();
    Q_DISABLE_COPY_MOVE(LocalBackend)

    // For the application: a free port, a new key, and every client of this process finds its way.
    static std::unique_ptr<LocalBackend> startForThisProcess(Options options);

    // Somebody is about to search: the first answer then doesn't wait until the foods are read.
    void prepareFoods();

    quint16 port() const { return m_port; } // 0: it could not start
    QUrl address() const;
    Disturbances &disturbances() { return m_disturbances; }

private:
    QThread m_thread;
    Disturbances m_disturbances;
    BackendServer *m_server = nullptr;   // lives on the thread
    std::weak_ptr<FoodDatabase> m_foods; // belongs to the thread
    quint16 m_port = 0;
};
