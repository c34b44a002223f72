#pragma once

#include "FoodDatabaseToken.h"

#include "Services/Analysis/FoodAnalysisService.h"
#include "Services/Errand.h"
#include "system/Application/Shared.h"
#include "system/Network/HttpClient.h"

#include <QFuture>

// The client of the food database: search, details, barcodes.
// Cancelling a future ends its request. Everything happens on the main thread.
class NutritionInfosManager : public QObject, public Shared<NutritionInfosManager>
{
    Q_OBJECT
public:
    explicit NutritionInfosManager(FoodDatabaseConfiguration configuration);

    // Somebody is about to search, who then needn't wait for a token.
    void prepare();
    // What fits best first; nothing found is an empty list. A new search cancels the one before.
    QFuture<NetworkResult<QList<Food>>> search(const QString &expression);
    QFuture<NetworkResult<Food>> food(const QString &id);
    // The food of a scanned code; fails when the database doesn't know it.
    QFuture<NetworkResult<Food>> foodId(const QString &barcode);

    // What is in a meal that is described or photographed.
    FoodAnalysisService foodAnalysis{APIClient(FoodAnalysisService::configuredAddress())};

    // Whether the local backend answers: quickly, and however often it is asked.
    bool isOwnService() const;

    // The regions that the database has foods for. Everyone else gets those of the United States.
    static const QStringList &supportedRegions();

private:
    using Parameters = QList<QPair<QByteArray, QString>>;

    // One member of the answer is the result.
    template<class Answer, class Value>
    QFuture<NetworkResult<Value>> callApi(const Parameters &parameters, Value Answer::*member);
    template<class Answer, class Value>
    void attempt(Errand<Value> *errand, const QByteArray &form, Value Answer::*member, bool isFirst);
    QString region() const;

    FoodDatabaseConfiguration m_configuration;
    HttpClient m_client;
    FoodDatabaseToken m_token;
    QFuture<NetworkResult<QList<Food>>> m_search;
};
