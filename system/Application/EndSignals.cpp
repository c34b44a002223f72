#include "EndSignals.h"

#include <QCoreApplication>
#include <QSocketNotifier>
#include <csignal>
#include <unistd.h>

namespace {

int toApplication[2];

// In the middle of whatever runs: all that is safe here is to say so.
void passOn(int)
{
    const char asked = 1;
    [[maybe_unused]] const ssize_t written = write(toApplication[1], &asked, 1);
}

} // namespace

void endInOrderWhenAsked()
{
    if (pipe(toApplication) != 0)
        return;
    auto *notifier = new QSocketNotifier(toApplication[0], QSocketNotifier::Read, qApp);
    QObject::connect(notifier, &QSocketNotifier::activated, qApp, [notifier] {
        notifier->setEnabled(false);
        QCoreApplication::exit();
    });
    struct sigaction action = {};
    action.sa_handler = passOn;
    action.sa_flags = int(SA_RESTART | SA_RESETHAND);
    for (const int signal : {SIGTERM, SIGINT, SIGHUP})
        sigaction(signal, &action, nullptr);
}
