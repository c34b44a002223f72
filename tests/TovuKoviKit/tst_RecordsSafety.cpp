/*
 * Checks that stored records survive a killed process and that damaged files are reported instead
 * of replaced. The program plays two roles: started with a special argument it writes pairs of
 * records until it is killed, otherwise it runs the tests, one of which starts it in that first
 * role. Both find the same database through an environment variable that init points to a new
 * temporary folder. The other tests damage the file or a value themselves and then look at the
 * kind of error that comes back.
 */
#include "TovuKoviKit/Records/DataPersistenceManager.h"

#include <QProcess>
#include <QRandomGenerator>
#include <QSignalSpy>
#include <QTemporaryDir>
#include <QTest>
#include <cstdio>

namespace {

const QDate newYear(2026, 1, 1);

// Writes pairs of records, and tells each number only once its pair is stored.
int writeUntilKilled()
{
    DataPersistenceManager records;
    // Goes on from the number of rows already stored, so each round uses new moments and replaces
    // no earlier row.
    for (qint64 number = records.count<Water>().value();;) {
        const QDateTime moment = newYear.startOfDay().addSecs(number);
        // Both saves share one transaction, and the weight is skipped if the water fails, so a
        // pair is stored whole or not at all.
        const auto stored = records.write(
            [&] { return Water({moment, 1}).save().and_then([&] { return Weight({moment, 1}).save(); }); });
        if (!stored)
            return 1;
        // Prints the number of pairs stored so far. It has to follow the write, or a kill in
        // between would confirm a pair that doesn't exist.
        std::printf("%lld\n", ++number);
        // Output to a pipe is buffered; without the flush the reader would learn of the pairs much
        // later.
        std::fflush(stdout);
    }
}

QByteArray contents(const QString &path)
{
    QFile file(path);
    return file.open(QIODevice::ReadOnly) ? file.readAll() : QByteArray();
}

void overwrite(const QString &path, qint64 offset, qint64 length)
{
    QFile file(path);
    // ReadWrite keeps the rest of the file, so only the given stretch changes.
    QVERIFY(file.open(QIODevice::ReadWrite) && file.seek(offset));
    file.write(QByteArray(length, '\xff'));
}

} // namespace

// Whatever happens to the process, the disk or the file: nothing confirmed is lost, nothing is written over.
class TestRecordsSafety : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_folder = std::make_unique<QTemporaryDir>();
        // The writer process inherits the variable and thus opens the same database as the test.
        qputenv("NOMIVO_HOME", m_folder->path().toUtf8());
    }

    void whatWasConfirmedSurvivesAKill()
    {
        qint64 confirmed = 0;
        for (int round = 0; round < 9; ++round) {
            QProcess writer;
            writer.start(QCoreApplication::applicationFilePath(),
                         {QStringLiteral("RecordsSafety"), QStringLiteral("--write-until-killed")});
            QVERIFY(writer.waitForStarted());
            // Every third one is killed while it still creates or opens the file.
            QByteArray output;
            // Two lines show that the writer is in full swing before it is killed.
            while (round % 3 != 0 && output.count('\n') < 2) {
                QVERIFY(writer.waitForReadyRead(10000));
                output += writer.readAllStandardOutput();
            }
            // A random pause of up to 24 ms lets the kill hit a different point of the work each
            // time.
            QTest::qSleep(QRandomGenerator::global()->bounded(25));
            writer.kill();
            QVERIFY(writer.waitForFinished());
            // Shows that the kill ended the writer, not a failed write, which would have returned
            // 1.
            QCOMPARE(writer.exitStatus(), QProcess::CrashExit);
            // The last piece after the split is empty or a line cut short, so the one before it is
            // the last complete number: "1\n2\n3" confirms 2.
            const QList<QByteArray> lines = (output + writer.readAllStandardOutput()).split('\n');
            if (lines.size() > 1)
                confirmed = std::max(confirmed, lines[lines.size() - 2].toLongLong());

            DataPersistenceManager records;
            QVERIFY(!records.openingError());
            const qint64 stored = records.count<Water>().value();
            // More may be stored than confirmed, as the kill can fall between the commit and the
            // output, but never less.
            QVERIFY2(stored >= confirmed, qPrintable(QStringLiteral("%1 < %2").arg(stored).arg(confirmed)));
            // Equal counts mean that no half pair was left behind.
            QCOMPARE(records.count<Weight>().value(), stored);
            confirmed = stored;
        }
        // Without this the test would also pass if no round had stored anything.
        QVERIFY(confirmed > 0);
    }

    void aFileThatIsNoDatabaseIsLeftAlone()
    {
        QString path;
        {
            DataPersistenceManager records;
            path = records.dbPath();
            QVERIFY(Water({newYear.startOfDay(), 1}).save());
        }
        // This wipes out the header by which SQLite recognises its files. The manager above is
        // already closed, so nothing is written afterwards.
        overwrite(path, 0, 200);
        const QByteArray damaged = contents(path);

        DataPersistenceManager records;
        QSignalSpy failed(&records, &DataPersistenceManager::didFail);
        QCOMPARE(records.openingError()->kind, DatabaseError::Kind::Damaged);
        QCOMPARE(Water({newYear.startOfDay(), 2}).save().error().kind, DatabaseError::Kind::Damaged);
        QVERIFY(!records.rows<Water>(newYear, newYear));
        QVERIFY(!records.resetDatabase());
        // The opening failed before the spy existed, and of the three failing calls only two are
        // announced.
        QCOMPARE(failed.size(), 2);
        QCOMPARE(contents(path), damaged);
    }

    // One broken table gives an error instead of an empty result, while the other can still be
    // read and written.
    void aDamagedTableIsNoEmptyOne()
    {
        QString path;
        {
            DataPersistenceManager records;
            path = records.dbPath();
            QVERIFY(Water({newYear.startOfDay(), 1}).save() && Weight({newYear.startOfDay(), 70}).save());
        }
        SQLite::Database plain(path.toStdString());
        const int page = plain.execAndGet("SELECT rootpage FROM sqlite_master WHERE name = 'weight'");
        const int pageSize = plain.execAndGet("PRAGMA page_size");
        // SQLite counts pages from 1, so page 3 with 4096 bytes a page begins at byte 8192.
        overwrite(path, qint64(page - 1) * pageSize, pageSize);

        DataPersistenceManager records;
        QCOMPARE(records.rows<Weight>(newYear, newYear).error().kind, DatabaseError::Kind::Damaged);
        QCOMPARE(records.rows<Water>(newYear, newYear).value().size(), size_t(1));
        QVERIFY(Water({newYear.startOfDay(), 2}).save());
    }

    void aPersonWhoCantBeReadIsNotReplaced()
    {
        DataPersistenceManager records;
        UserAttributes person;
        QVERIFY(!records.save(person)); // without its date it would be unreadable
        person.creationDate = newYear.startOfDay();
        QVERIFY(records.save(person));
        // Plain SQL gets round the check in save and plants a text that is no date.
        SQLite::Database(records.dbPath().toStdString(), SQLite::OPEN_READWRITE)
            .exec("UPDATE userAttributes SET creationDate = 'yesterday'");
        // An error, not an empty result: a caller could take the latter for nobody being stored
        // and write a new person over the old one.
        QCOMPARE(records.fetchUserAttributes().error().kind, DatabaseError::Kind::Unreadable);
    }

private:
    std::unique_ptr<QTemporaryDir> m_folder;
};

int main(int argc, char **argv)
{
    QCoreApplication application(argc, argv);
    // Decided before any test is set up, so the child process only writes and starts no further
    // writers.
    if (application.arguments().contains(QStringLiteral("--write-until-killed")))
        return writeUntilKilled();
    TestRecordsSafety test;
    return QTest::qExec(&test, argc, argv);
}

#include "tst_RecordsSafety.moc"
