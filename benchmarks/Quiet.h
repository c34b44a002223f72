#pragma once

#include <QString>
#include <cstdio>
#include <ext/stdio_filebuf.h>
#include <fcntl.h>
#include <iostream>
#include <unistd.h>

// A benchmark prints its figures alone, since programs read them. What the measured code has to say is
// dropped, except why it ends. To be called first.
inline void printFiguresOnly()
{
    static __gnu_cxx::stdio_filebuf<char> figures(dup(STDOUT_FILENO), std::ios::out);
    std::cout.rdbuf(&figures);
    std::cerr.rdbuf(nullptr); // the library tells about itself there
    dup2(open("/dev/null", O_WRONLY | O_CLOEXEC), STDOUT_FILENO);
    qInstallMessageHandler([](QtMsgType type, const QMessageLogContext &, const QString &text) {
        if (type == QtFatalMsg)
            std::fprintf(stderr, "%s\n", qPrintable(text));
    });
}
