/*
 * Puts the path straight behind the configured base, so that base must end in a slash.
 */
#include "PictureAddress.h"

#include "system/Storage/Settings.h"

QString pictureAddress(const QString &path)
{
    return Settings::shared().configured(QStringLiteral("NOMIVO_PICTURES"),
                                         QStringLiteral("http://nomivo.invalid/pictures/")) +
           path;
}
