/*
 * Picks Qt Quick's software renderer if no usable graphics device is found, and tells whether
 * another renderer is in use.
 */
#include "GraphicsCard.h"

#include <QDir>
#include <QQuickWindow>

namespace {

constexpr const char *paintedByProcessor = "software";

bool isInComputer()
{
    const QDir devices(QStringLiteral("/dev/dri"));
    // A device that this user can't write to doesn't count.
    const QFileInfoList cards = devices.entryInfoList({QStringLiteral("renderD*")}, QDir::System);
    return std::any_of(cards.begin(), cards.end(), [](const QFileInfo &card) { return card.isWritable(); }) ||
           QFileInfo::exists(QStringLiteral("/dev/nvidiactl"));
}

} // namespace

bool GraphicsCard::draws()
{
    return QQuickWindow::sceneGraphBackend() != QLatin1StringView(paintedByProcessor);
}

void GraphicsCard::chooseWhoDraws()
{
    const bool isChosen =
        qEnvironmentVariableIsSet("QT_QUICK_BACKEND") || qEnvironmentVariableIsSet("QSG_RHI_BACKEND");
    // A backend set in the environment wins, so doWithout() also decides for a process that
    // inherits it.
    if (!isChosen && !isInComputer())
        QQuickWindow::setSceneGraphBackend(QString::fromLatin1(paintedByProcessor));
}

void GraphicsCard::doWithout()
{
    qputenv("QT_QUICK_BACKEND", paintedByProcessor);
}
