#include "FoodAnalysisService.h"

#include "system/Storage/Settings.h"

QString FoodAnalysisService::configuredAddress()
{
    return Settings::shared().configured(
        QStringLiteral("NOMIVO_ANALYSIS_URL"),
        QStringLiteral("http://%1/functions").arg(QLatin1String(LocalAddressManager::localHost)));
}

bool FoodAnalysisService::understandsPhotos() const
{
    return QUrl(client.address()).host() != QLatin1String(LocalAddressManager::localHost);
}
