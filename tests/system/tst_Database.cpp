/*
 * Runs the storage layer on real files in a temporary folder: rows go in and come back, then
 * kills, restored backups, a full disk and a folder without write permission are imitated. Several
 * record types describe the one table "notes", so that each stands for a program that knows other
 * columns. A kill is imitated by copying the file and its "-wal" log while the database is still
 * open, because closing it would fold the log into the file. For the same reason tests call
 * m_database.reset() before they copy or replace the file alone. The time zone is fixed in main,
 * on which the test of the clock change relies.
 */
#include "system/Storage/ReadingErrors.h"
#include "system/Storage/Record.h"

#include <QTemporaryDir>
#include <QTest>
#include <sys/stat.h>
#include <sys/wait.h>
#include <unistd.h>

struct Note
{
    // Left at 0 in a note that is yet to be inserted. The database chooses the number and insert
    // returns it.
    qint64 rowId = 0;
    QDateTime date;
    QString text;
    std::optional<double> weight;
    std::optional<bool> seen;
};

template<>
struct Table<Note>
{
    static constexpr const char *name = "notes";
    static constexpr auto rowId = &Note::rowId;
    static constexpr auto columns = together(Column("date", &Note::date), Column("text", &Note::text),
                                             Column("weight", &Note::weight), Column("seen", &Note::seen));
};

// The same table as a later version of the program has it.
struct LaterNote : Note
{
    // Rows written before the column existed must come back with this text, and its apostrophe has
    // to survive being put into SQL.
    QString mood = QStringLiteral("it's fine");
    double stars = 2.5;
    std::optional<QDateTime> read;
};

template<>
struct Table<LaterNote>
{
    static constexpr const char *name = "notes";
    // The class is spelled out for text because &LaterNote::text has the type of a member of Note,
    // from which LaterNote can't be deduced. The date is not listed here, yet the rows can be
    // selected.
    static constexpr auto columns =
        together(Column<LaterNote, QString>("text", &LaterNote::text), Column("mood", &LaterNote::mood),
                 Column("stars", &LaterNote::stars, ColumnKind::Indexed), Column("read", &LaterNote::read));
};

struct MoodyNote : Note
{
    // Longer than the 4096 bytes of a page.
    QString mood = QString(5000, QLatin1Char('!')); // a full disk has no room for it
};

template<>
struct Table<MoodyNote>
{
    static constexpr const char *name = "notes";
    // Added lets the record be read while the table still lacks the column: mood then has its
    // default. Selecting a LaterNote, whose columns are not marked so, fails in that case.
    static constexpr auto columns = together(Column<MoodyNote, QString>("text", &MoodyNote::text),
                                             Column("mood", &MoodyNote::mood, ColumnKind::Added));
};

namespace {

Note note(const QString &text)
{
    return {0, QDateTime(QDate(2026, 3, 29), QTime(12, 0)), text, {}, {}};
}

// Gives up the rights of an administrator, for whom no file is read-only.
bool becomeOrdinary()
{
    // Changes the effective user alone. The real one stays administrator, which lets the test of
    // the read-only disk take its rights back later.
    return getuid() != 0 || seteuid(65534) == 0;
}

// Runs the check in a child process, so that the rights are given up there and the tests that
// follow keep theirs. The answer travels back as the exit status, 0 for true. _exit skips the
// destructors and exit handlers that the child inherited, which belong to the parent.
bool asOrdinaryUser(const std::function<bool()> &check)
{
    const pid_t child = fork();
    if (child == 0)
        _exit(becomeOrdinary() && check() ? 0 : 1);
    // Starts as a failure: if fork returns -1, waitpid(-1) returns -1 as well when there is no
    // child, and the 1 left here still makes the result false.
    int status = 1;
    return waitpid(child, &status, 0) == child && status == 0;
}

DatabaseResult<> failure()
{
    return tl::unexpected(DatabaseError{DatabaseError::Kind::Failed, QStringLiteral("on purpose")});
}

} // namespace

class TestDatabase : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    // Qt Test calls this before each test function and each of its data rows, so no test sees the
    // rows or files of another.
    void init()
    {
        m_folder = std::make_unique<QTemporaryDir>();
        // A space, a letter outside ASCII and a # that would begin the fragment of a URI: the path
        // has to be taken literally.
        m_path = m_folder->filePath(QStringLiteral("notes ü#.sqlite"));
        auto opened = Database::open(m_path);
        QVERIFY(opened);
        m_database = std::move(*opened);
        QVERIFY(Records::createTable<Note>(*m_database));
    }

    void keepsValuesAndTheirAbsence()
    {
        Note stored = note(QStringLiteral("it's \"ünïcode\" 🍏"));
        // The last millisecond of a year shows a lost fraction or a shifted zone at once, as
        // either changes the value.
        stored.date = QDateTime(QDate(2026, 12, 31), QTime(23, 59, 59, 999));
        stored.weight = 70.4;
        const qint64 id = Records::insert(*m_database, stored).value();
        QVERIFY(Records::insert(*m_database, note({})));

        const auto notes = Records::select<Note>(*m_database).value();
        QCOMPARE(notes.size(), size_t(2));
        QCOMPARE(notes[0].rowId, id);
        QCOMPARE(notes[0].date, stored.date);
        QCOMPARE(notes[0].text, stored.text);
        QCOMPARE(notes[0].weight, stored.weight);
        QVERIFY(!notes[0].seen && !notes[1].weight);
    }

    void aLaterVersionAddsItsColumns()
    {
        QVERIFY(Records::insert(*m_database, note(QStringLiteral("early"))));
        // The second round is the next start of the same program, which finds the columns in place
        // and must not fail on them.
        for (int start = 0; start < 2; ++start)
            QVERIFY(m_database->makeTables([&] { return Records::createTable<LaterNote>(*m_database); }));
        const auto notes = Records::select<LaterNote>(*m_database).value();
        QCOMPARE(notes.size(), size_t(1));
        QCOMPARE(notes[0].text, QStringLiteral("early"));
        QCOMPARE(notes[0].mood, LaterNote().mood);
        QCOMPARE(notes[0].stars, 2.5);
        QVERIFY(!notes[0].read);
    }

    void aConfirmedWriteHasReachedTheDisk()
    {
        // With a write-ahead log, FULL syncs the log at each commit. NORMAL would leave that to
        // the checkpoint, and a power cut could take back a write that was already confirmed.
        QCOMPARE(m_database->number("PRAGMA synchronous").value(), 2); // FULL
    }

    // Nested writes are one transaction. A failure inside makes the outer write fail even though
    // its own function returns success, so neither the row nor the afterCommit call remains. When
    // both succeed, the call runs once the outermost write is over.
    void aWriteInsideAWriteSharesItsFate()
    {
        int signalled = 0;
        const auto outer = m_database->write([&]() -> DatabaseResult<> {
            (void)Records::insert(*m_database, note(QStringLiteral("outer")));
            m_database->afterCommit([&] { ++signalled; });
            // The outer one ignores this failure, yet half a change must not stay.
            (void)m_database->write([&] { return failure(); });
            return {};
        });
        QVERIFY(!outer);
        QCOMPARE(Records::count<Note>(*m_database).value(), 0);
        QCOMPARE(signalled, 0);

        QVERIFY(m_database->write([&]() -> DatabaseResult<> {
            // Gives -1 if it runs while the transaction is still open, so the 1 expected below
            // proves the order as well.
            m_database->afterCommit([&] { signalled = m_database->isWriting() ? -1 : 1; });
            return m_database->write(
                [&] { return Records::insert(*m_database, note({})).map([](qint64) {}); });
        }));
        QCOMPARE(signalled, 1);
        QCOMPARE(Records::count<Note>(*m_database).value(), 1);
    }

    void aRowThatDoesNotDecodeIsLeftOut()
    {
        QVERIFY(Records::insert(*m_database, note(QStringLiteral("good"))));
        // Written as plain SQL, since dates are stored as local time without a zone and insert
        // would not produce the Z.
        QVERIFY(m_database->execute(
            "INSERT INTO notes (date, text) VALUES ('2026-01-01T00:00:00.000Z', 'zone')"));
        // The collector is shared by the process, so an error left by an earlier test would
        // already show here.
        QVERIFY(!ReadingErrors::shared().any());
        QCOMPARE(Records::select<Note>(*m_database).value().size(), size_t(1));
        QVERIFY(ReadingErrors::shared().any());
    }

    void aDamagedFileIsReportedAndLeftAlone()
    {
        // Closed first, or the open connection could still write to the file that is about to be
        // overwritten.
        m_database.reset();
        QFile file(m_path);
        QVERIFY(file.open(QIODevice::WriteOnly));
        const QByteArray rubbish(5000, 'x');
        file.write(rubbish);
        file.close();

        const auto opened = Database::open(m_path);
        QVERIFY(!opened);
        QCOMPARE(opened.error().kind, DatabaseError::Kind::Damaged);
        QVERIFY(file.open(QIODevice::ReadOnly));
        // Opening has neither repaired nor replaced anything: the bytes are the same, so a rescue
        // remains possible.
        QCOMPARE(file.readAll(), rubbish);
    }

    void aLogWithoutItsFileIsNotThrownAway()
    {
        QVERIFY(Records::insert(*m_database, note(QStringLiteral("in the log"))));
        const QString copy = m_folder->filePath(QStringLiteral("copy.sqlite"));
        // The row is in the log alone while the database is open. SQLite would drop a log it finds
        // beside an empty new file, hence the check that it still has content.
        QVERIFY(QFile::copy(m_path + QStringLiteral("-wal"), copy + QStringLiteral("-wal")));
        QCOMPARE(Database::open(copy).error().kind, DatabaseError::Kind::Damaged);
        QVERIFY(QFileInfo(copy + QStringLiteral("-wal")).size() > 0);
    }

    // As after a kill, when somebody copies a backup over the files.
    void anOlderCopyIsNotMixedWithALaterLog()
    {
        const auto keep = [this](const QString &text) {
            return m_database->write([&] { return Records::insert(*m_database, note(text)); });
        };
        // Closing folds the log into the file, so a copy made right after this needs no log. The
        // old connection has to be gone before the new one opens.
        const auto reopen = [this] {
            m_database.reset();
            m_database = std::move(*Database::open(m_path));
        };
        const auto copy = [this](const char *name, const char *log = "") {
            const QString path = m_folder->filePath(QString::fromLatin1(name));
            return QFile::copy(m_path, path) && (!*log || QFile::copy(m_path + log, path + log));
        };
        QVERIFY(keep("first"));
        reopen();
        QVERIFY(copy("backup"));
        QVERIFY(keep("second"));
        reopen();
        QVERIFY(keep(QString(5'000'000, QLatin1Char('x')))); // so much that the log begins anew
        QVERIFY(keep("third"));
        // Taken without closing, so the file and its log are as a kill would leave them.
        QVERIFY(copy("killed", "-wal"));

        const auto notesIn = [this](const char *name) {
            return Records::select<Note>(**Database::open(m_folder->filePath(QString::fromLatin1(name))))
                ->size();
        };
        // Copied before "killed" is opened, because closing it again takes its log away. That log
        // completes its own file to four notes: first, second, the long one and third. Beside the
        // backup it belongs to another state, so the one note there stays alone and the log is set
        // aside.
        QVERIFY(QFile::copy(m_folder->filePath("killed-wal"), m_folder->filePath("backup-wal")));
        QCOMPARE(notesIn("killed"), size_t(4));
        QCOMPARE(notesIn("backup"), size_t(1));
        QVERIFY(QFile::exists(m_folder->filePath("backup-wal-of-another-copy")));
    }

    // An earlier version looks for the number in the file alone, also after a kill.
    void theVersionDoesNotStayInTheLog()
    {
        QVERIFY(Records::insert(*m_database, note(QStringLiteral("in the log"))));
        const QString killed = m_folder->filePath("killed");
        QVERIFY(QFile::copy(m_path, killed) && QFile::copy(m_path + "-wal", killed + "-wal"));
        const auto opened = Database::open(killed);
        QVERIFY((*opened)->write([&] { return (*opened)->setUserVersion(29); }));
        // The connection is still open, so its closing can't have brought the number into the
        // file. The write itself must have done so.
        QCOMPARE(Database::userVersion(killed), 29);
    }

    void whatAnEarlierVersionWroteLastStays_data()
    {
        QTest::addColumn<bool>("isBegun");
        QTest::newRow("killed") << false;
        QTest::newRow("killed, and the disk was full when the log was taken over") << true;
    }
    // Those count their logs, also when a later one had named the file, and not from the first write on.
    void whatAnEarlierVersionWroteLastStays()
    {
        QFETCH(const bool, isBegun);
        QVERIFY(m_database->write([&] { return Records::insert(*m_database, note("kept")); }));
        m_database.reset();
        SQLite::Database earlier(m_path.toStdString(), SQLite::OPEN_READWRITE);
        // SQLite keeps this as a signed number of 32 bits, so it can come out negative. Just 0 to
        // 0xffff is ruled out below.
        const int64_t number = earlier.execAndGet("PRAGMA application_id").getInt64();
        QVERIFY(number > 0xffff || number < 0);
        if (isBegun)
            earlier.exec("CREATE TABLE new (text)");
        // Row and raised number are committed together. With isBegun, the table made before was a
        // write that left the number as it was.
        earlier.exec("BEGIN; INSERT INTO notes (date, text) VALUES ('2026-03-29T12:00:00.000', 'late');"
                     "PRAGMA application_id = " +
                     std::to_string(number + 1) + "; COMMIT");
        const QString killed = m_folder->filePath("killed");
        QVERIFY(QFile::copy(m_path, killed) && QFile::copy(m_path + "-wal", killed + "-wal"));
        if (isBegun) {
            // Takes the log into the first file alone. Copying one page of it over "killed" gives
            // what a checkpoint leaves when it stops after the first page: a header that is
            // already new, while the row is still in the log.
            earlier.exec("PRAGMA wal_checkpoint(TRUNCATE)");
            QFile whole(m_path), part(killed);
            QVERIFY(whole.open(QFile::ReadOnly) && part.open(QFile::ReadWrite));
            QCOMPARE(part.write(whole.read(4096)), 4096); // a page
        }
        const auto opened = Database::open(killed);
        QVERIFY(opened);
        const auto notes = Records::select<Note>(**opened);
        QVERIFY(notes);
        QCOMPARE(notes->size(), size_t(2));
    }

    // Each row is another kind of first write in a run, since the log must be recognised as
    // foreign whatever it begins with.
    void theCopyFromBeforeARunComesBack_data()
    {
        using Change = std::function<DatabaseResult<>(Database &)>;
        QTest::addColumn<Change>("first");
        QTest::newRow("a record") << Change(
            [](Database &file) { return Records::insert(file, note("early")).map([](qint64) {}); });
        QTest::newRow("a version") << Change([](Database &file) { return file.setUserVersion(2); });
        QTest::newRow("a table") << Change([](Database &file) { return file.execute("CREATE TABLE t (c)"); });
    }

    // Somebody tries a new version, ends it by force and brings the backup back.
    void theCopyFromBeforeARunComesBack()
    {
        QFETCH(std::function<DatabaseResult<>(Database &)>, first);
        QVERIFY(Records::insert(*m_database, note("kept")));
        m_database.reset();
        const QString backup = m_folder->filePath("backup");
        QVERIFY(QFile::copy(m_path, backup));
        m_database = std::move(*Database::open(m_path));
        QVERIFY(m_database->write([&] { return first(*m_database); }));
        QVERIFY(m_database->write([&] { return Records::insert(*m_database, note("late")); }));
        // The log of the later run lands beside the backup. If it were replayed, two notes or
        // version 2 would appear instead of one note and 0.
        QVERIFY(QFile::copy(m_path + "-wal", backup + "-wal"));

        const auto broughtBack = std::move(*Database::open(backup));
        QCOMPARE(Records::select<Note>(*broughtBack)->size(), size_t(1));
        QCOMPARE(broughtBack->userVersion(), 0);
    }

    void aFullDiskTakesNothingBackOfWhatIsStored()
    {
        QVERIFY(Records::insert(*m_database, note(QStringLiteral("stored"))));
        const int pages = int(m_database->number("PRAGMA page_count").value().value());
        // With the limit at the present size, SQLite can't allocate another page and reports a
        // full disk.
        QVERIFY(m_database->execute("PRAGMA max_page_count = " + std::to_string(pages)));
        // The small note goes in and the big one fails, which must take the small one back too.
        // The note stored before stays, so the count is 1.
        const auto big = m_database->write([&] {
            return Records::insert(*m_database, note(QStringLiteral("small"))).and_then([&](qint64) {
                return Records::insert(*m_database, note(QString(100000, QLatin1Char('x'))));
            });
        });
        QCOMPARE(big.error().kind, DatabaseError::Kind::Full);
        QCOMPARE(Records::count<Note>(*m_database).value(), 1);

        // The first start of a later version.
        const auto make = [&] { return Records::createTable<MoodyNote>(*m_database); };
        const auto store = [&] {
            return m_database->write([&] { return Records::insert(*m_database, note({})); });
        };
        QCOMPARE(m_database->makeTables(make).error().kind, DatabaseError::Kind::Full);
        QCOMPARE(store().error().kind, DatabaseError::Kind::Full);
        QCOMPARE(Records::select<MoodyNote>(*m_database)->at(0).mood, MoodyNote().mood);
        QVERIFY(m_database->execute("PRAGMA max_page_count = 100000"));
        // Nobody calls makeTables again: the first write that finds room makes up for the missing
        // column, which the UPDATE then needs.
        QVERIFY(store());
        QVERIFY(m_database->execute("UPDATE notes SET mood = 'good' WHERE text = ''"));
        QCOMPARE(Records::select<MoodyNote>(*m_database)->at(1).mood, QStringLiteral("good"));
    }

    void aDiskThatTakesNoWritesCanBeRead_data()
    {
        QTest::addColumn<bool>("hasForeignLog");
        QTest::newRow("the file") << false;
        QTest::newRow("an older copy beside a later log") << true;
    }
    void aDiskThatTakesNoWritesCanBeRead()
    {
        QFETCH(const bool, hasForeignLog);
        const QString log = m_path + "-wal", aside = log + "-of-another-copy",
                      kept = m_folder->filePath("kept");
        const auto store = [this](const char *text) {
            return m_database->write([&] { return Records::insert(*m_database, note(text)); });
        };
        QVERIFY(store("stored"));
        m_database.reset();
        // Builds an older file with a later log: "kept" has one note, two more are written, and
        // the log is copied before closing removes it. Then both take the place of the originals.
        if (hasForeignLog) {
            QVERIFY(QFile::copy(m_path, kept));
            m_database = std::move(*Database::open(m_path));
            QVERIFY(store("later") && store("latest") && QFile::copy(log, kept + "-wal"));
            m_database.reset();
            QVERIFY(QFile::remove(m_path) && QFile::rename(kept, m_path) &&
                    QFile::rename(kept + "-wal", log));
            QVERIFY(chmod(qPrintable(log), 0444) == 0);
            // The name for a log set aside is already taken, so the next one has to end in 2, as
            // checked at the end.
            QVERIFY(QFile(aside).open(QFile::WriteOnly)); // one from earlier
        }
        const auto readable = QFile::ReadOwner | QFile::ReadGroup | QFile::ReadOther;
        const auto enterable = QFile::ExeOwner | QFile::ExeGroup | QFile::ExeOther;
        QVERIFY(QFile::setPermissions(m_path, readable));
        // Without write permission on the folder, SQLite can't create its log beside the file. The
        // execute bits stay, as nobody could reach the file without them.
        QVERIFY(QFile::setPermissions(m_folder->path(), readable | enterable));
        // Chmod is for the owner, so the real user's rights are taken back for it and given up
        // again afterwards.
        const auto takeWrites = [&] {
            return seteuid(getuid()) == 0 && chmod(qPrintable(m_folder->path()), 0777) == 0 &&
                   chmod(qPrintable(m_path), 0666) == 0 && becomeOrdinary();
        };
        // Plain returns instead of QVERIFY, because a failure noted in the child's memory would
        // never reach the parent.
        const bool right = asOrdinaryUser([&] {
            const auto database = Database::open(m_path);
            if (!database || Records::select<Note>(**database).value().size() != 1)
                return false;
            // The first start of a later version: what it adds can be read, anything else that is missing
            // can't.
            (void)(*database)->makeTables([&] { return Records::createTable<MoodyNote>(**database); });
            const auto moody = Records::select<MoodyNote>(**database);
            if (!moody || moody->size() != 1 || moody->front().mood != MoodyNote().mood ||
                Records::select<LaterNote>(**database))
                return false;
            const auto write = [&] {
                return (*database)->write([&] { return Records::insert(**database, note({})); });
            };
            const auto refused = write();
            if (refused || refused.error().kind != DatabaseError::Kind::ReadOnly)
                return false;
            // Somebody mends it while the program runs.
            return takeWrites() && write() && Records::select<MoodyNote>(**database).value().size() == 2 &&
                   (*database)->execute("UPDATE notes SET mood = 'good'");
        });
        // Restored before the result is checked: a failing QVERIFY leaves the function, and the
        // folder could not be cleaned up.
        QVERIFY(QFile::setPermissions(m_folder->path(), readable | enterable | QFile::WriteOwner));
        QVERIFY(right);
        QCOMPARE(QFile::exists(aside + u'2'), hasForeignLog);
    }

    void daysFollowTheClockChange()
    {
        // 23 hours long in Paris: the last moment still belongs to it, the next midnight does not.
        const QDate day(2026, 3, 29);
        Note last = note(QStringLiteral("last"));
        last.date = QDateTime(day, QTime(23, 59, 59, 999));
        Note next = note(QStringLiteral("next"));
        // Reckoned as midnight plus 24 hours, the day would end at 01:00 on the 30th and take this
        // note in as well.
        next.date = day.addDays(1).startOfDay();
        QVERIFY(Records::insert(*m_database, last) && Records::insert(*m_database, next));
        const auto found = Records::select<Note>(*m_database, whereDay(day)).value();
        QCOMPARE(found.size(), size_t(1));
        QCOMPARE(found[0].text, last.text);
    }

private:
    // Declared before the database and therefore destroyed after it, so the file is closed when
    // its folder goes.
    std::unique_ptr<QTemporaryDir> m_folder;
    QString m_path;
    std::unique_ptr<Database> m_database;
};

int main(int argc, char **argv)
{
    // Set before the application and the first date exist, as the zone may be read once and kept.
    qputenv("TZ", "Europe/Paris");
    QCoreApplication application(argc, argv);
    TestDatabase test;
    return QTest::qExec(&test, argc, argv);
}

#include "tst_Database.moc"
