/*
 * Checks who gets the place when several programs claim the same folder, and that a link reaches
 * the one that has it. This takes real processes, so the tests start their own executable again,
 * and main() has a branch that claims a folder instead of running tests. That process tells its
 * outcome by its exit code, 0 for a place of its own and 1 for anything else, or prints a line and
 * holds on until it is killed. The QTRY macros keep the event loop of the first program turning
 * while it waits for the other.
 */
#include "system/Application/SingleInstance.h"
#include "system/Application/WindowSystem.h"

#include <QProcess>
#include <QSignalSpy>
#include <QTemporaryDir>
#include <QTest>
#include <csignal>
#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

using namespace std::chrono_literals;

class TestSingleInstance : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void theSecondProgramHandsItsLinkToTheFirst()
    {
        QTemporaryDir folder;
        SingleInstance first(folder.path());
        QCOMPARE(first.claim({}), SingleInstance::Place::Ours);
        // The spy has to listen before the second program starts, or it could miss the signal.
        QSignalSpy called(&first, &SingleInstance::called);

        QProcess second;
        QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
        // The token is set for the second process alone, so the first can get it only along with
        // the link.
        environment.insert(QStringLiteral("XDG_ACTIVATION_TOKEN"), QStringLiteral("token"));
        second.setProcessEnvironment(environment);
        second.start(QCoreApplication::applicationFilePath(),
                     {QStringLiteral("SingleInstance"), QStringLiteral("--claim"), folder.path(),
                      QStringLiteral("nomivo://recipes?q=été")});
        QTRY_COMPARE(called.count(), 1);
        QCOMPARE(called[0][0].toString(), QStringLiteral("nomivo://recipes?q=été"));
        QCOMPARE(WindowSystem::leave(),
                 "token"); // to come to the front, which the desktop gave to the second
        QTRY_COMPARE(second.state(), QProcess::NotRunning);
        QCOMPARE(second.exitCode(), 1);
    }

    // Where it can't be made, the first program still tells of that.
    void withoutAFolderThereIsOneProgram()
    {
        // Nobody can create a folder in /proc, not even an administrator.
        const QString nowhere = QStringLiteral("/proc/nomivo");
        SingleInstance first(nowhere);
        QCOMPARE(first.claim({}), SingleInstance::Place::Ours);
        QProcess second;
        second.start(QCoreApplication::applicationFilePath(),
                     {QStringLiteral("SingleInstance"), QStringLiteral("--claim"), nowhere, QString()});
        QTRY_COMPARE(second.state(), QProcess::NotRunning);
        QCOMPARE(second.exitCode(), 1);
    }

    void whoHasNoWindowGivesWay()
    {
        QTemporaryDir folder;
        auto first = std::make_unique<SingleInstance>(folder.path());
        QCOMPARE(first->claim({}), SingleInstance::Place::Ours);
        // From here on the first program is ready to leave, but holds the place until it is
        // destroyed.
        first->giveWay();
        QSignalSpy called(first.get(), &SingleInstance::called);
        QProcess second;
        second.start(QCoreApplication::applicationFilePath(),
                     {QStringLiteral("SingleInstance"), QStringLiteral("--claim"), folder.path(), QString()});
        QTRY_VERIFY(!called.isEmpty());
        // The second one's claim is still waiting at this point. It gets the place, and exits with
        // 0, once the first is gone.
        first.reset();
        QTRY_COMPARE(second.state(), QProcess::NotRunning);
        QCOMPARE(second.exitCode(), 0);
    }

    // Where the name lies in a folder for everybody, somebody else may have taken it to receive links.
    void anotherUserReceivesNoLink()
    {
        if (getuid() != 0)
            QSKIP("Only an administrator can be another user.");
        // A guard, so that the variable also comes back when a check fails and leaves the function
        // early.
        const auto restore =
            qScopeGuard([folder = qgetenv("XDG_RUNTIME_DIR")] { qputenv("XDG_RUNTIME_DIR", folder); });
        // This comes before the other process starts, as that inherits the environment and both
        // have to look in the same place.
        qunsetenv("XDG_RUNTIME_DIR");
        QTemporaryDir folder;
        QProcess other;
        // This runs in the child before it becomes the new program, so only the child changes its
        // user.
        other.setChildProcessModifier([] { (void)!setuid(65534); });
        other.start(QCoreApplication::applicationFilePath(),
                    {QStringLiteral("SingleInstance"), QStringLiteral("--hold"), folder.path(), {}});
        // The line it prints comes after its claim, so from here on it has done what it could to
        // take the name.
        QVERIFY(other.waitForReadyRead());

        // The lock on the folder makes it look as if a program of this user were running, while
        // the one that may listen under the name belongs to somebody else. The claim has to end
        // unanswered instead of giving the link away.
        const int ours = open(qPrintable(folder.path()), O_RDONLY | O_DIRECTORY);
        QCOMPARE(flock(ours, LOCK_EX), 0); // as a program of this user's that runs
        SingleInstance second(folder.path());
        QCOMPARE(second.claim(QStringLiteral("nomivo://secret"), 100ms), SingleInstance::Place::NotAnswered);
        close(ours);
        other.kill();
        other.waitForFinished();
    }

    // What lies in the folder proves nothing, whoever wrote it.
    void onlyALivingProgramHoldsThePlace()
    {
        QTemporaryDir folder;
        QFile file(folder.filePath(QStringLiteral(".running")));
        QVERIFY(file.open(QFile::WriteOnly));
        file.write("1\nnomivo\nanother-computer\n");
        file.close();
        QProcess other;
        other.start(QCoreApplication::applicationFilePath(),
                    {QStringLiteral("SingleInstance"), QStringLiteral("--hold"), folder.path(), {}});
        QVERIFY(other.waitForReadyRead());

        SingleInstance next(folder.path());
        // A stopped process still exists and keeps what it holds, but can't answer. The claim
        // therefore gives up after its 100 ms and must not take the place.
        kill(pid_t(other.processId()), SIGSTOP);
        QCOMPARE(next.claim({}, 100ms), SingleInstance::Place::NotAnswered);
        // SIGKILL also ends a stopped process, where SIGTERM would wait until it goes on.
        other.kill();
        QVERIFY(other.waitForFinished());
        QCOMPARE(next.claim({}), SingleInstance::Place::Ours);
    }
};

int main(int argc, char **argv)
{
    QCoreApplication application(argc, argv);
    const QStringList arguments = application.arguments();
    // Four arguments, the program's own name among them, make this a helper: the mode, the folder
    // and the link follow the name. Anything else goes to the tests.
    if (arguments.size() == 4) {
        SingleInstance instance(arguments[2]);
        const bool alone = instance.claim(arguments[3]) == SingleInstance::Place::Ours;
        if (arguments[1] == QLatin1String("--claim"))
            return alone ? 0 : 1;
        // Printed after the claim, as the tests wait for it. Without the flush it would stay in
        // the buffer, since output to a pipe isn't written line by line.
        puts("holding");
        fflush(stdout);
        // The instance lives as long as this loop, which also lets it answer others.
        return application.exec();
    }
    TestSingleInstance test;
    return QTest::qExec(&test, argc, argv);
}

#include "tst_SingleInstance.moc"
