/*
 * Reads the questionnaire's address strictly and gives an empty URL for a scheme that doesn't
 * begin with http, so https passes and ftp doesn't.
 */
#include "WebQuiz.h"

#include "system/Network/HttpClient.h"
#include "system/Storage/Settings.h"

QUrl webQuizURL()
{
    const QString address =
        Settings::shared().configured(QStringLiteral("NOMIVO_WEB_QUIZ_URL"),
                                      QStringLiteral("http://") + QLatin1String(HttpClient::ownHost));
    const QUrl url(address, QUrl::StrictMode);
    return url.scheme().startsWith(QLatin1String("http")) ? url : QUrl();
}
