#include "ApplicationEnvironment.h"

#include "system/Storage/Settings.h"

ApplicationEnvironment::Channel ApplicationEnvironment::current()
{
    // Only the name counts: whether a receipt lies there does not matter.
    const QString receipt = Settings::file().configured(QStringLiteral("NOMIVO_STORE_RECEIPT"));
    const QString name = receipt.section(QLatin1Char('/'), -1, -1, QString::SectionSkipEmpty);
    return name == QLatin1String("sandboxReceipt") ? Testflight : Production;
}
