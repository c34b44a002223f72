/*
 * Checks that IniFile and Settings keep what they are given. Values go through IniFile::change()
 * and come back through IniFile::read(), files written by hand keep their other lines, and small
 * slips in them spoil no other value. The last test goes through Settings and makes the disk
 * refuse a write for a moment. Files lie in temporary folders that go when the test ends, so no
 * test depends on another's file.
 */
#include "system/Storage/IniFile.h"
#include "system/Storage/Settings.h"

#include <QDateTime>
#include <QSize>
#include <QTemporaryDir>
#include <QTest>
#include <csignal>
#include <sys/resource.h>

class TestSettingsFile : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void valuesComeBack_data()
    {
        QTest::addColumn<QVariant>("value");
        // The literal is split because \x takes as many hex digits as follow: in one piece, the f
        // and a of "fat" would belong to the character 1. The space at the end has to survive as
        // well.
        QTest::newRow("text") << QVariant(QStringLiteral("it's \"d\u00e9j\u00e0\", \\n; 🍏 = \n\x01"
                                                         "fat "));
        // This is how QSettings writes a size, yet here it is text and has to come back as text.
        QTest::newRow("like a type") << QVariant(QStringLiteral("@Size(1 2)"));
        QTest::newRow("empty") << QVariant(QString());
        QTest::newRow("number") << QVariant(1.6);
        QTest::newRow("bytes") << QVariant(QByteArray(R"({"name":"Zoë, the 1st"})"));
        QTest::newRow("size") << QVariant(QSize(393, 852));
        // The 5 milliseconds would get lost in a format that stops at seconds.
        QTest::newRow("moment") << QVariant(QDateTime(QDate(2026, 3, 29), QTime(12, 0, 1, 5), Qt::UTC));
    }
    void valuesComeBack()
    {
        QFETCH(const QVariant, value);
        const QTemporaryDir folder;
        const QString path = folder.filePath("settings.ini");
        for (const char *key : {"a.b c-é", "group/key"}) {
            // With the 1 there first, the next call has to replace a value, not just add one.
            QVERIFY(IniFile::change(path, {{key, QVariant(1)}}));
            QVERIFY(IniFile::change(path, {{key, value}}));
            QVariant read = IniFile::read(path).value(key);
            // What is read may have another type, such as text, so it is converted to the type of
            // the original before the two are compared.
            QVERIFY(read.isValid() && read.convert(value.metaType()));
            QCOMPARE(read, value);
        }
    }

    void whatPeopleWroteStays()
    {
        const QTemporaryDir folder;
        const QString path = folder.filePath("settings.ini");
        // Without an argument this returns what the file holds, with one it replaces that. It
        // returns nothing if the file can't be opened.
        const auto content = [&path](const QByteArray &written = {}) {
            QFile file(path);
            if (written.isEmpty())
                return file.open(QIODevice::ReadOnly) ? file.readAll() : QByteArray();
            return file.open(QIODevice::WriteOnly) && file.write(written) > 0 ? written : QByteArray();
        };
        content("# ours\n[General]\nA = 1\n; help\nnonsense\nB=2\n\n[Other]\nA=3\n");
        // An invalid value takes B out. C comes after the last line of its section, before the
        // blank one, and the A of the other section stays 3.
        QVERIFY(IniFile::change(path, {{"A", 5}, {"B", {}}, {"C", "new"}}));
        QCOMPARE(content(), "# ours\n[General]\nA=5\n; help\nnonsense\nC=new\n\n[Other]\nA=3\n");
        QCOMPARE(IniFile::read(path).value("C"), "new");
    }

    void readsWhatPeopleWrite_data()
    {
        QTest::addColumn<QByteArray>("written");
        QTest::addColumn<QVariantMap>("values");
        QTest::newRow("commas") << QByteArray("A=mailto:a@b.example,c@d.example\nB=\"x, y;z\" ; help\n")
                                << QVariantMap{{"A", "mailto:a@b.example,c@d.example"}, {"B", "x, y;z"}};
        // The quote that A opens is never closed, so its value ends with the line and B and C are
        // still read. The \" within it becomes a plain quote.
        QTest::newRow("a forgotten quote") << QByteArray("A=\"x,\\\"y\nB=\"2\"\nC=3\n")
                                           << QVariantMap{{"A", "x,\"y"}, {"B", "2"}, {"C", "3"}};
    }
    void readsWhatPeopleWrite()
    {
        QFETCH(QByteArray, written);
        const QTemporaryDir folder;
        QFile file(folder.filePath("settings.ini"));
        QVERIFY(file.open(QIODevice::WriteOnly) && file.write(written) > 0);
        file.close();
        QTEST(IniFile::read(file.fileName()), "values");
    }

    void whatFoundNoRoomFollowsLater()
    {
        const QTemporaryDir home;
        qputenv("NOMIVO_HOME", home.path().toUtf8());
        const QString path = home.filePath("data/settings.ini");
        auto &settings = Settings::file();
        QVERIFY(settings.set("first", 1));
        // By default this signal ends the program when a file grows past its limit. Ignored, the
        // write just fails.
        std::signal(SIGXFSZ, SIG_IGN);
        rlimit usual{};
        getrlimit(RLIMIT_FSIZE, &usual);
        // Only the soft limit drops to 0. The hard one stays, as a process without privileges
        // couldn't raise it again.
        const rlimit none{0, usual.rlim_max};
        setrlimit(RLIMIT_FSIZE, &none);
        const bool isWritten = settings.set("second", 2);
        // This comes before the checks, since a failed QVERIFY leaves the function and the limit
        // would stay for whatever runs next.
        setrlimit(RLIMIT_FSIZE, &usual);
        QVERIFY(!isWritten);
        QCOMPARE(settings.value("second"), 2);
        QCOMPARE(IniFile::read(path).keys(), QStringList("first"));
        QVERIFY(settings.set("third", 3));
        // The next write that succeeds brings along what the failed one left in memory.
        QCOMPARE(IniFile::read(path).keys(), QStringList({"first", "second", "third"}));
    }
};

QTEST_GUILESS_MAIN(TestSettingsFile)
#include "tst_SettingsFile.moc"
