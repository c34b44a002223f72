/*
 * Renders one SVG into nine square PNGs, each in the folder that the hicolor icon theme has for
 * its size. It stops with 1 at the first that can't be written.
 */
#include <QDir>
#include <QGuiApplication>
#include <QImage>
#include <QPainter>
#include <QSvgRenderer>

// draw_icons LOGO.svg FOLDER: the logo in the sizes that desktops ask for.
int main(int argc, char **argv)
{
    // Set before the application is made, which then needs no display.
    qputenv("QT_QPA_PLATFORM", "offscreen");
    const QGuiApplication application(argc, argv);
    const QStringList arguments = QGuiApplication::arguments();
    QSvgRenderer logo(arguments.value(1));
    if (!logo.isValid())
        return 1;
    for (const int size : {16, 22, 24, 32, 48, 64, 128, 256, 512}) {
        QImage icon(size, size, QImage::Format_ARGB32_Premultiplied);
        // A new QImage holds random memory, which would show wherever the logo is transparent.
        icon.fill(Qt::transparent);
        QPainter painter(&icon);
        logo.render(&painter);
        painter.end();
        const QString folder = QStringLiteral("%1/hicolor/%2x%2/apps").arg(arguments.value(2)).arg(size);
        if (!QDir().mkpath(folder) || !icon.save(folder + QStringLiteral("/nomivo.png")))
            return 1;
    }
    return 0;
}
