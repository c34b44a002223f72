#include "EndSignals.h"

#include <QCoreApplication>
#include <QEvent>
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

// Qt would ask each window first, and one that stays in the tray when it is closed refuses. The event that
// only follows the last window is none of the system's, and is left to Qt.
class QuitRequests : public QObject
{
public:
    using QObject::QObject;
    bool eventFilter(QObject *, QEvent *event) override
    {
        if (event->type() != QEvent::Quit || !event->spontaneous())
            return false;
        QCoreApplication::exit();
        return true;
    }
};

} // namespace

void endInOrderWhenAsked()
{
    qApp->installEventFilter(new QuitRequests(qApp));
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
