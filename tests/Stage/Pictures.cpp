/*
 * Takes a picture of a stage's window and saves it as a PNG; if none has come after 20 seconds,
 * the running test fails and nothing is written.
 */
#include "Pictures.h"

#include "DesignSystem/Capture/StillPicture.h"

#include <QDir>
#include <QTest>

void drawWhenAsked(const Stage &stage, const QString &name)
{
    const QString folder = qEnvironmentVariable("NOMIVO_PICTURES");
    if (folder.isEmpty())
        return;
    StillPicture camera;
    QImage picture;
    camera.take(stage.window(), [&](const QImage &taken) { picture = taken; });
    QTRY_VERIFY_WITH_TIMEOUT(!picture.isNull(), 20000);
    QDir().mkpath(folder);
    picture.save(folder + QLatin1Char('/') + name + QStringLiteral(".png"));
}
