#include "LocalBackend.h"

#include "BackendServer.h"
#include "backend/Endpoints/FoodEndpoint.h"
#include "backend/Endpoints/FunctionsEndpoint.h"
#include "backend/Endpoints/HandoffEndpoint.h"
#include "backend/Endpoints/PushEndpoint.h"
#include "backend/Endpoints/RecipeEndpoint.h"
#include "system/Network/HttpClient.h"

#include <QRandomGenerator>

LocalBackend::LocalBackend(const Options &options)
{
    m_thread.setObjectName(QStringLiteral("backend"));
    Router router;
    const auto tokens = std::make_shared<AccessTokens>(options.applicationId);
    const auto foods = std::make_shared<FoodDatabase>(options.content + QStringLiteral("/foods"));
    addTokenEndpoint(router, tokens);
    addFoodEndpoint(router, tokens, foods);
    addFunctionsEndpoint(router, foods);
    addRecipeEndpoint(router, options.content + QStringLiteral("/recipes"), options.today);
    addHandoffEndpoint(router, options.content + QStringLiteral("/funnel/profiles.json"));
    addPushEndpoint(router);

    m_server = new BackendServer(std::move(router), options.key, &m_disturbances);
    m_server->moveToThread(&m_thread);
    QObject::connect(&m_thread, &QThread::finished, m_server, &QObject::deleteLater);
    m_thread.start();
    QMetaObject::invokeMethod(
        m_server, [&] { m_port = m_server->start(options.port); }, Qt::BlockingQueuedConnection);
    m_foods = foods;
}

LocalBackend::~LocalBackend()
{
    m_thread.quit();
    m_thread.wait();
}

void LocalBackend::prepareFoods()
{
    QMetaObject::invokeMethod(
        m_server,
        [known = m_foods] {
            if (const auto foods = known.lock())
                foods->search();
        },
        Qt::QueuedConnection);
}

std::unique_ptr<LocalBackend> LocalBackend::startForThisProcess(Options options)
{
    quint32 random[8];
    QRandomGenerator::system()->fillRange(random);
    options.key = QByteArray(reinterpret_cast<const char *>(random), sizeof random).toHex();
    auto backend = std::make_unique<LocalBackend>(options);
    LocalAddressManager::setLocalBackend(backend->port(), options.key);
    return backend;
}

QUrl LocalBackend::address() const
{
    return QUrl(QStringLiteral("http://127.0.0.1:%1").arg(m_port));
}
