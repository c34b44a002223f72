/*
 * Has photos and descriptions of meals analyzed by the configured service, and lets the app's own
 * one step in for words. Foods from the configured service get an id made from their content
 * before they are handed on.
 */
#include "FoodAnalysisService.h"

#include "Models/Diary/FoodServings.h"

#include "system/Storage/Settings.h"

#include <QCryptographicHash>

namespace {

// A service may call every meal "plate-1". The same name with the same servings is the same food.
FoodAnalysisService::Answer identified(FoodAnalysisService::Answer answer)
{
    if (!answer || !answer->food)
        return answer;
    Food &food = *answer->food;
    const QByteArray content = food.name.toUtf8() + FoodServings(food.servings).json();
    const QByteArray hash = QCryptographicHash::hash(content, QCryptographicHash::Sha1);
    // The first 16 hex digits stand for 8 of the hash's 20 bytes. Other servings under the same
    // name give another id.
    food.id = QStringLiteral("plate-") + QString::fromLatin1(hash.toHex().first(16));
    return answer;
}

} // namespace

QString FoodAnalysisService::configuredAddress()
{
    QString address = Settings::shared().configured(QStringLiteral("NOMIVO_ANALYSIS_URL"), ownAddress());
    // APIClient puts a "/" before the function's name, so those at the end have to go, however
    // many there are.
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
    // The host alone decides; port and path don't matter.
    return QUrl(client.address()).host() != QLatin1String(HttpClient::ownHost);
}

QFuture<FoodAnalysisService::Answer> FoodAnalysisService::analyze(const API::AnalyzeImage &photo)
{
    auto *errand = new Errand<API::AnalyzeImage::Response>(&client);
    const auto future = errand->future();
    errand->step(client.call(photo), [errand](const Answer &answer) { errand->finish(identified(answer)); });
    return future;
}

QFuture<FoodAnalysisService::Answer> FoodAnalysisService::analyze(const API::AnalyzeText &words)
{
    // With the own service configured there is no other to try first.
    if (!understandsPhotos())
        return ownClient.call(words);
    auto *errand = new Errand<API::AnalyzeText::Response>(&client);
    const auto future = errand->future();
    errand->step(client.call(words, patienceForWords), [this, errand, words](const Answer &answer) {
        if (answer && answer->success && answer->food)
            return errand->finish(identified(answer));
        errand->step(ownClient.call(words), [errand, answer](const Answer &own) {
            // The own answer counts if it succeeded, or if the first one gave no reason. When both
            // fail and the first has an errorKey, the user's side gets that first answer.
            const bool hasReason = answer && answer->errorKey;
            errand->finish((own && own->success) || !hasReason ? own : answer);
        });
    });
    return future;
}
