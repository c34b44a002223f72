#include "FoodAnalysisService.h"

#include "system/Storage/Settings.h"

QString FoodAnalysisService::configuredAddress()
{
    QString address = Settings::shared().configured(QStringLiteral("NOMIVO_ANALYSIS_URL"), ownAddress());
    while (address.endsWith(QLatin1Char('/')))
        address.chop(1);
    return address;
}

QString FoodAnalysisService::ownAddress()
{
    return QStringLiteral("http://%1/functions").arg(QLatin1String(HttpClient::ownHost));
}

bool FoodAnalysisService::understandsPhotos() const
{
    return QUrl(client.address()).host() != QLatin1String(HttpClient::ownHost);
}

QFuture<FoodAnalysisService::Answer> FoodAnalysisService::analyze(const API::AnalyzeText &words)
{
    auto *errand = new Errand<API::AnalyzeText::Response>(&client);
    const auto future = errand->future();
    errand->step(client.call(words), [this, errand, words](const Answer &answer) {
        if (answer || !understandsPhotos())
            return errand->finish(answer);
        errand->step(ownClient.call(words), [errand](const Answer &own) { errand->finish(own); });
    });
    return future;
}
