/*
 * Runs the backend as a program of its own: reads port and folder, starts a LocalBackend, prints
 * its address and stays in the event loop. It returns 2 for a port that is no valid number and 1
 * for one that can't be had.
 */
#include "backend/Server/LocalBackend.h"

#include <QCommandLineParser>
#include <QCoreApplication>
#include <cstdio>

int main(int argc, char **argv)
{
    QCoreApplication application(argc, argv);
    QCommandLineParser parser;
    parser.setApplicationDescription(QStringLiteral("Nomivo's service, as the application has it inside."));
    parser.addHelpOption();
    const QCommandLineOption port(QStringLiteral("port"),
                                  QStringLiteral("Port on 127.0.0.1; a free one without it."),
                                  QStringLiteral("number"), QStringLiteral("0"));
    const QCommandLineOption content(QStringLiteral("content"),
                                     QStringLiteral("Folder with the data; else the built-in one."),
                                     QStringLiteral("folder"), QStringLiteral(":"));
    parser.addOptions({port, content});
    parser.process(application);

    bool isNumber = false;
    // Fails for "abc" and also for 70000, which is above 65535; the default "0" passes.
    const quint16 number = parser.value(port).toUShort(&isNumber);
    if (!isNumber) {
        std::fputs("--port takes a number up to 65535\n", stderr);
        return 2;
    }
    const LocalBackend backend({.content = parser.value(content)}, number);
    if (backend.port() == 0) {
        std::fprintf(stderr, "Port %d can't be had.\n", number);
        return 1;
    }
    std::printf("%s\n", qPrintable(backend.address().toString()));
    // Into a pipe the line would otherwise stay in the buffer while exec runs, and whoever waits
    // for the address would not get it.
    std::fflush(stdout);
    return application.exec();
}
