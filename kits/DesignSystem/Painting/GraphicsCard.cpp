#include "GraphicsCard.h"

#include <QDir>
#include <QQuickWindow>

namespace {

const QString paintedByProcessor = QStringLiteral("software");

bool isInComputer()
{
    const QDir devices(QStringLiteral("/dev/dri"));
    const QFileInfoList cards = devices.entryInfoList({QStringLiteral("renderD*")}, QDir::System);
    return std::any_of(cards.begin(), cards.end(), [](const QFileInfo &card) { return card.isWritable(); }) ||
           QFileInfo::exists(QStringLiteral("/dev/nvidiactl"));
}

} // namespace

bool GraphicsCard::draws()
{
    return QQuickWindow::sceneGraphBackend() != paintedByProcessor;
}

void GraphicsCard::chooseWhoDraws()
{
    const bool isChosen =
        qEnvironmentVariableIsSet("QT_QUICK_BACKEND") || qEnvironmentVariableIsSet("QSG_RHI_BACKEND");
    if (!isChosen && !isInComputer())
        QQuickWindow::setSceneGraphBackend(paintedByProcessor);
}
