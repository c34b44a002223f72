/*
 * Answers the requests that HttpClient gets for the own host through a Router on a second thread.
 * Each becomes a promise and a queued call: ask starts the thread if need be, Desk translates
 * request and answer, and the caller already holds the future.
 */
#include "OwnBackend.h"

#include "backend/Foods/FoodDatabase.h"
#include "system/Network/HttpClient.h"

#include <QPromise>

class OwnBackend::Desk : public QObject
{
public:
    explicit Desk(const BackendOptions &options)
        : foods(std::make_shared<FoodDatabase>(options.content + QStringLiteral("/foods"))),
          m_router(allEndpoints(options, foods))
    {
    }

    HttpResponse answer(const HttpRequest &request) const
    {
        // The path stays encoded until Router has split it: "a%2Fb" is one segment, which a "*"
        // captures as "a/b".
        BackendRequest received{request.method,         request.url.path(QUrl::FullyEncoded),
                                QUrlQuery(request.url), {},
                                request.body,           {}};
        for (const auto &[name, value] : request.headers)
            received.headers.insert(name.toLower(), value);
        const BackendAnswer answer = m_router.answer(std::move(received));
        return {answer.status, answer.body, answer.headers};
    }

    const std::shared_ptr<FoodDatabase> foods;

private:
    const Router m_router;
};

OwnBackend::OwnBackend(const BackendOptions &options) : m_desk(new Desk(options))
{
    m_thread.setObjectName(QStringLiteral("backend"));
    m_desk->moveToThread(&m_thread);
    QObject::connect(&m_thread, &QThread::finished, m_desk, &QObject::deleteLater);
    HttpClient::answerOwnHost([this](const HttpRequest &request) {
        const auto promise = std::make_shared<QPromise<HttpResult>>();
        promise->start();
        ask([this, promise, request] {
            // The caller may have given up while the question was queued; then the work is
            // skipped, but the promise still finishes.
            if (!promise->isCanceled())
                promise->addResult(m_desk->answer(request));
            promise->finish();
        });
        return promise->future();
    });
}

OwnBackend::~OwnBackend()
{
    // Comes first, since the handler holds this object and would queue new questions while it
    // goes.
    HttpClient::answerOwnHost({});
    // A thread that was never started doesn't emit finished, so deleteLater would not be called.
    if (!m_thread.isRunning()) {
        delete m_desk; // nobody asked
        return;
    }
    m_thread.quit();
    m_thread.wait();
}

void OwnBackend::ask(std::function<void()> question)
{
    m_thread.start(); // nothing, when it runs
    QMetaObject::invokeMethod(m_desk, std::move(question), Qt::QueuedConnection);
}

void OwnBackend::prepareFoods()
{
    ask([this] { m_desk->foods->search(); });
}
