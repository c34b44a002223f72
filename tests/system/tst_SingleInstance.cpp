#include "system/Application/SingleInstance.h"

#include <QProcess>
#include <QSignalSpy>
#include <QTemporaryDir>
#include <QTest>

class TestSingleInstance : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void theSecondProgramHandsItsLinkToTheFirst()
    {
        QTemporaryDir folder;
        SingleInstance first(folder.path());
        QVERIFY(first.claim({}));
        QSignalSpy called(&first, &SingleInstance::called);

        QProcess second;
        second.start(QCoreApplication::applicationFilePath(),
                     {QStringLiteral("--claim"), folder.path(), QStringLiteral("nomivo://recipes?q=été")});
        QTRY_COMPARE(called.count(), 1);
        QCOMPARE(called[0][0].toString(), QStringLiteral("nomivo://recipes?q=été"));
        QTRY_COMPARE(second.state(), QProcess::NotRunning);
        QCOMPARE(second.exitCode(), 1);
    }

    void aKilledProgramLeavesThePlaceFree()
    {
        QTemporaryDir folder;
        QProcess killed;
        killed.start(QCoreApplication::applicationFilePath(), {QStringLiteral("--hold"), folder.path(), {}});
        QVERIFY(killed.waitForReadyRead());
        killed.kill();
        QVERIFY(killed.waitForFinished());
        SingleInstance next(folder.path());
        QVERIFY(next.claim({}));
    }
};

int main(int argc, char **argv)
{
    QCoreApplication application(argc, argv);
    const QStringList arguments = application.arguments();
    if (arguments.size() == 4) {
        SingleInstance instance(arguments[2]);
        const bool alone = instance.claim(arguments[3]);
        if (arguments[1] == QLatin1String("--claim"))
            return alone ? 0 : 1;
        puts("holding");
        fflush(stdout);
        return application.exec();
    }
    TestSingleInstance test;
    return QTest::qExec(&test, argc, argv);
}

#include "tst_SingleInstance.moc"
