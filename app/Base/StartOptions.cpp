#include "StartOptions.h"

#include <QCommandLineParser>
#include <QCoreApplication>
#include <QRegularExpression>

StartOptions StartOptions::parse(const QCoreApplication &application)
{
    QCommandLineParser parser;
    parser.setApplicationDescription(QStringLiteral("Nomivo: eat as you meant to."));
    parser.addHelpOption();
    parser.addPositionalArgument(QStringLiteral("link"), QStringLiteral("A nomivo: address to open."),
                                 QStringLiteral("[link]"));
    const QCommandLineOption shot(QStringLiteral("shot"),
                                  QStringLiteral("Draw the screen into a PNG and quit."),
                                  QStringLiteral("file"));
    const QCommandLineOption size(QStringLiteral("size"), QStringLiteral("Size of the window, as 393x852."),
                                  QStringLiteral("WxH"));
    const QCommandLineOption open(QStringLiteral("open"), QStringLiteral("A nomivo: address to open."),
                                  QStringLiteral("link"));
    parser.addOptions({shot, size, open});
    parser.process(application);

    StartOptions options;
    options.link = parser.value(open);
    if (options.link.isEmpty() && !parser.positionalArguments().isEmpty())
        options.link = parser.positionalArguments().constFirst();
    options.shot = parser.value(shot);
    if (parser.isSet(size)) {
        const auto match =
            QRegularExpression(QStringLiteral("^(\\d{2,4})x(\\d{2,4})$")).match(parser.value(size));
        if (!match.hasMatch()) {
            qCritical("--size takes a width and a height, as 393x852");
            std::exit(2);
        }
        options.size = QSize(match.captured(1).toInt(), match.captured(2).toInt());
    }
    return options;
}
