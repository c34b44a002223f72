/*
 * Turns the command line into a StartOptions value, or ends the program when a typed value makes
 * no sense. parse() first declares the options, then lets the parser process the arguments, and
 * only then reads and checks values. Bad values for open, size, now and first-frame go through
 * refuse(); shot and profile are taken as they come.
 */
#include "StartOptions.h"

#include "DeepLinkManager.h"

#include <QCommandLineParser>
#include <QCoreApplication>
#include <QRegularExpression>

namespace {

// Marked noreturn because callers rely on it: sizeFrom() goes on to read the match, which is there
// only if this did not return.
[[noreturn]] void refuse(const char *problem)
{
    qCritical("%s", problem);
    std::exit(2);
}

QSize sizeFrom(const QString &text)
{
    // Two to four digits on each side and nothing around them: "393x852" gives 393 by 852, while
    // "9x852" and "393 x 852" are refused.
    const auto match = QRegularExpression(QStringLiteral("^(\\d{2,4})x(\\d{2,4})$")).match(text);
    if (!match.hasMatch())
        refuse("--size takes a width and a height, as 393x852");
    return {match.captured(1).toInt(), match.captured(2).toInt()};
}

} // namespace

StartOptions StartOptions::parse(const QCoreApplication &application)
{
    QCommandLineParser parser;
    parser.setApplicationDescription(QStringLiteral(
        "Nomivo: eat as you meant to.\n\n"
        "Ctrl+N adds food, Ctrl+F finds food, Ctrl+1 to Ctrl+3 lead to the tabs, Ctrl+comma opens the "
        "settings, Ctrl+W closes the window."));
    parser.addHelpOption();
    parser.addVersionOption();
    parser.addPositionalArgument(QStringLiteral("link"), QStringLiteral("A nomivo: address to open."),
                                 QStringLiteral("[link]"));
    // The value name makes the option expect a value. The returned copy serves as the key for
    // value() and isSet() below.
    const auto option = [&parser](const char *name, const char *description, const char *value) {
        const QCommandLineOption made(QString::fromLatin1(name), QString::fromUtf8(description),
                                      QString::fromLatin1(value));
        parser.addOption(made);
        return made;
    };
    const auto shot = option("shot", "Draw the screen into a PNG and quit.", "file");
    const auto size = option("size", "Size of the window, as 393x852.", "WxH");
    const auto open = option("open", "Begin with a tab, as nomivo:recipes.", "link");
    const auto profile = option(
        "profile", "Start as a made-up person, S1 to S14 (without S9) or tenYears; nothing is stored.", "id");
    const auto now = option("now", "What the clock shows at the start, as 2026-03-12T13:10.", "moment");
    const auto firstFrame = option(
        "first-frame", "Quit with the first frame of the splash screen or of home, to measure the start.",
        "splash|home");
    // These two are plain switches: without a value name, only their presence counts.
    const QCommandLineOption tray(QStringLiteral("tray"),
                                  QStringLiteral("Start in the tray, without a window."));
    const QCommandLineOption backgroundRefresh(
        QStringLiteral("background-refresh"),
        QStringLiteral("Tell of goals and reminders that are due, and quit. For a timer of the user's."));
    parser.addOptions({tray, backgroundRefresh});
    // Needs all options declared before it, since it ends the program on an unknown one. It also
    // answers --help and --version and exits, so nothing below runs for them.
    parser.process(application);

    StartOptions options;
    options.link = parser.value(open);
    // --open goes before the positional link, which is used only when --open gave nothing; further
    // positional arguments are ignored.
    if (options.link.isEmpty() && !parser.positionalArguments().isEmpty())
        options.link = parser.positionalArguments().constFirst();
    // Only what somebody typed is refused: a desktop that opens an unknown address still gets a window.
    if (parser.isSet(open) && !DeepLinkManager::deepLinkPath(QUrl(options.link)))
        refuse("--open takes nomivo:home, nomivo:program, nomivo:recipes or nomivo:profile");
    options.shot = parser.value(shot);
    options.profile = parser.value(profile);
    options.tray = parser.isSet(tray);
    options.backgroundRefresh = parser.isSet(backgroundRefresh);
    // Checked for presence first, so that an absent option leaves firstFrame empty while an
    // unknown name is refused.
    if (parser.isSet(firstFrame)) {
        options.firstFrame = FirstFrame::named(parser.value(firstFrame));
        if (!options.firstFrame)
            refuse("--first-frame takes splash or home");
    }
    if (parser.isSet(size))
        options.size = sizeFrom(parser.value(size));
    if (parser.isSet(now)) {
        // Without an offset the text is read as local time: 2026-03-12T13:10 means ten past one in
        // the user's zone.
        options.now = QDateTime::fromString(parser.value(now), Qt::ISODate);
        if (!options.now->isValid())
            refuse("--now takes a date and a time, as 2026-03-12T13:10");
    }
    return options;
}
