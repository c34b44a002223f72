/*
 * Turns searches, food ids and barcodes into form posts to the food database and gives back one
 * member of the decoded answer. The requests go through callApi(), which builds the form and an
 * Errand; attempt() then gets a token, sends the request and reads the answer, and runs a second
 * time when the token was refused. Whatever finishes the errand first settles the future, and
 * later results are dropped. foodId() chains two such calls behind an errand of its own.
 */
#include "NutritionInfosManager.h"

#include "Services/JsonAnswer.h"
#include "TovuUtils/UserLocale.h"
#include "system/Storage/Settings.h"

FoodDatabaseConfiguration FoodDatabaseConfiguration::fromSettings()
{
    const Settings &settings = Settings::shared();
    // No "/" at the end, since the paths appended to it begin with one.
    const QString local = QStringLiteral("http://") + QLatin1String(HttpClient::ownHost);
    return {settings.configured(QStringLiteral("NOMIVO_FOOD_TOKEN_URL"), local),
            settings.configured(QStringLiteral("NOMIVO_FOOD_DATABASE_URL"), local),
            settings.configured(QStringLiteral("NOMIVO_APPLICATION_ID"), QStringLiteral("com.tovu.nomivo"))};
}

// The token object keeps references to the client and the configuration, so both members must stay
// declared before it.
NutritionInfosManager::NutritionInfosManager(FoodDatabaseConfiguration configuration)
    : m_configuration(std::move(configuration)), m_token(m_client, m_configuration)
{
}

void NutritionInfosManager::prepare()
{
    // Nothing is done with the token here; a fetched one stays in m_token, where the next call
    // finds it.
    m_token.valid(this, [](const NetworkResult<QString> &) {});
    if (m_configuration.prepare && isOwnService())
        m_configuration.prepare();
}

QFuture<NetworkResult<QList<Food>>> NutritionInfosManager::search(const QString &expression)
{
    // Must come before the assignment, which replaces the handle on the older request.
    cancelRunning(m_search);
    m_search = callApi({{"method", QStringLiteral("foods.search.v5")},
                        {"format", QStringLiteral("json")},
                        {"max_results", QStringLiteral("50")},
                        {"flag_default_serving", QStringLiteral("true")},
                        {"include_food_images", QStringLiteral("true")},
                        {"include_sub_categories", QStringLiteral("true")},
                        {"region", region()},
                        {"language", UserLocale::language()},
                        {"search_expression", expression}},
                       &FoodsSearchResponse::foods);
    return m_search;
}

QFuture<NetworkResult<Food>> NutritionInfosManager::food(const QString &id)
{
    return callApi({{"method", QStringLiteral("food.get.v4")},
                    {"format", QStringLiteral("json")},
                    {"flag_default_serving", QStringLiteral("true")},
                    {"include_sub_categories", QStringLiteral("true")},
                    {"region", region()},
                    {"food_id", id}},
                   &FoodGetResponse::food);
}

QFuture<NetworkResult<Food>> NutritionInfosManager::foodId(const QString &barcode)
{
    // A barcode only leads to an id, so a second call gets the food itself.
    const auto id = callApi({{"method", QStringLiteral("food.find_id_for_barcode")},
                             {"format", QStringLiteral("json")},
                             {"region", region()},
                             {"barcode", barcode}},
                            &BarcodeResult::foodId);
    auto *errand = new Errand<Food>(this);
    // Each step replaces the one that a cancel stops, so cancelling the returned future ends the
    // lookup or the details, whichever is under way.
    errand->step(id, [this, errand](const NetworkResult<QString> &found) {
        if (!found)
            return errand->finish(tl::unexpected(found.error()));
        errand->step(food(*found), [errand](const NetworkResult<Food> &result) { errand->finish(result); });
    });
    return errand->future();
}

const QStringList &NutritionInfosManager::supportedRegions()
{
    static const QStringList regions{QStringLiteral("FR"), QStringLiteral("US"), QStringLiteral("GB"),
                                     QStringLiteral("CA"), QStringLiteral("NZ"), QStringLiteral("IE"),
                                     QStringLiteral("AU")};
    return regions;
}

bool NutritionInfosManager::isOwnService() const
{
    // Only the host is compared; scheme and path may differ.
    return QUrl(m_configuration.fatSecretApiBasePath).host() == QLatin1String(HttpClient::ownHost);
}

QString NutritionInfosManager::region() const
{
    const QString region = m_configuration.userRegion ? m_configuration.userRegion() : QString();
    // The comparison is exact: "FR" stays, while "DE", "fr" or no region at all become "US".
    return supportedRegions().contains(region) ? region : QStringLiteral("US");
}

template<class Answer, class Value>
QFuture<NetworkResult<Value>> NutritionInfosManager::callApi(const Parameters &parameters,
                                                             Value Answer::*member)
{
    QByteArray form;
    // Only the values are encoded, so names must be plain: "salt & oil" goes out as
    // search_expression=salt%20%26%20oil.
    for (const auto &[name, value] : parameters)
        form += (form.isEmpty() ? "" : "&") + name + '=' + QUrl::toPercentEncoding(value);
    auto *errand = new Errand<Value>(this);
    const auto future = errand->future();
    attempt(errand, form, member, true);
    return future;
}

template<class Answer, class Value>
void NutritionInfosManager::attempt(Errand<Value> *errand, const QByteArray &form, Value Answer::*member,
                                    bool isFirst)
{
    // The errand is the context, so a deleted one isn't called. One that is over lives on until
    // the event loop deletes it, hence the check.
    m_token.valid(errand, [=, this](const NetworkResult<QString> &token) {
        if (errand->isOver())
            return;
        if (!token)
            return errand->finish(tl::unexpected(token.error()));
        HttpRequest request;
        request.url =
            QUrl(m_configuration.fatSecretApiBasePath + QStringLiteral("/rest/server.api"), QUrl::StrictMode);
        request.method = "POST";
        request.headers = {{"Authorization", "Bearer " + token->toUtf8()},
                           {"Content-Type", "application/x-www-form-urlencoded"}};
        request.body = form;
        request.idleTimeout = m_configuration.timeout;
        // The token is copied, because m_token may hold a newer one when the answer comes, and
        // drop() must be told which one was sent.
        const auto read = [=, this, used = *token](const NetworkResult<Answer> &answer) {
            if (answer)
                return errand->finish((*answer).*member);
            // A refused token is renewed once; a service that refuses every token isn't asked for ever.
            if (isFirst && Json::decode<ErrorResponse>(answer.error().responseData)) {
                answer.error().report(QStringLiteral("FatSecretInvalidToken"));
                m_token.drop(used);
                // The same errand and form go on, so the caller's future spans both attempts. With
                // false, a second error goes straight to finish().
                return attempt(errand, form, member, false);
            }
            // Cancelled requests and bodies that can't be decoded are passed on without this
            // report.
            if (answer.error().kind == NetworkError::Kind::noNetworkError)
                answer.error().report(QStringLiteral("FatSecretApiCallError"));
            errand->finish(tl::unexpected(answer.error()));
        };
        // Reading is a step of its own, as a long body is decoded on another thread; its result
        // still comes back on the thread of the errand.
        errand->step(m_client.send(request), [errand, read](const HttpResult &result) {
            errand->step(readLongAnswer<Answer>(result), read);
        });
    });
}
