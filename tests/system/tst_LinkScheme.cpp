/*
 * Runs registerProgram() again after each change to the menu's files and checks what the user's
 * own entry then says: written by the program, left as the user changed it, or the same as an
 * installed package's.
 */
#include "system/Application/LinkScheme.h"

#include <QDir>
#include <QFile>
#include <QTemporaryDir>
#include <QTest>

// Which program the desktop's menu starts.
class LinkSchemeTest : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void givesWayToTheInstalledProgram()
    {
        const QTemporaryDir home;
        // Both folders lie in the temporary one, so the test leaves the real menu alone.
        qputenv("XDG_DATA_HOME", QFile::encodeName(home.filePath("user")));
        qputenv("XDG_DATA_DIRS", QFile::encodeName(home.filePath("system")));
        // Registers the program once more and gives the user's entry, or "none" if it can't be
        // opened.
        const auto start = [&] {
            LinkScheme::registerProgram("/folder/nomivo", {});
            QFile entry(home.filePath("user/applications/nomivo.desktop"));
            return entry.open(QFile::ReadOnly) ? entry.readAll() : QByteArray("none");
        };
        QVERIFY(start().contains("\nTryExec=/folder/nomivo\n"));
        // What the user made of it stays.
        QFile own(home.filePath("user/applications/nomivo.desktop"));
        const QByteArray larger = "[Desktop Entry]\nExec=env QT_SCALE_FACTOR=2 /folder/nomivo %u\n";
        QVERIFY(own.open(QFile::WriteOnly) && own.write(larger) > 0);
        own.close();
        QCOMPARE(start(), larger);
        QVERIFY(own.remove() && start().contains("TryExec"));
        // Installed, and later updated: the menu shows what the package says.
        QVERIFY(QDir().mkpath(home.filePath("system/applications")));
        // The second round shows that an update is followed too, not only the first installation.
        for (const QByteArray said : {"first version", "second version"}) {
            QFile installed(home.filePath("system/applications/nomivo.desktop"));
            QVERIFY(installed.open(QFile::WriteOnly) && installed.write(said) > 0);
            installed.close();
            QCOMPARE(start(), said);
        }
        // Without the package the program has to put its own entry back.
        QVERIFY(QFile::remove(home.filePath("system/applications/nomivo.desktop")));
        QVERIFY(start().contains("\nTryExec=/folder/nomivo\n"));
    }
};

QTEST_GUILESS_MAIN(LinkSchemeTest)
#include "tst_LinkScheme.moc"
