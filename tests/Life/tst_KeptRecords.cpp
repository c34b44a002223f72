/*
 * Replays databases and settings that were stored as SQL scripts and an ini file, one folder per
 * schema number, and checks that the program still finds in them what FullRecords describes. With
 * NOMIVO_TEST_KEEP set, initTestCase() first fills the stores through the program's own classes
 * and dumps them into the folder of the current number, so the tests run over that folder as well.
 * Both tests take one row per folder and call putInPlace(). One then compares column by column,
 * the other uses the program as a person would. The files have to be in place before the program
 * opens them.
 */
#include "FullRecords.h"
#include "Person.h"

#include "Managers/DataManager.h"
#include "Onboarding/Recalculation/RecalculatePlanSnapshot.h"
#include "TovuKoviKit/Health/HealthKitAccess.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuUtils/Format.h"
#include "system/Health/LocalHealthStore.h"
#include "system/Storage/AppPaths.h"
#include "system/Storage/IniFile.h"
#include "system/Storage/Settings.h"

// Opens records that earlier versions wrote, and asks for each of their values. Whoever gives a column
// another name has to read the former one, too: else people lose what they logged. When a table changes, its
// new version's records join the others:
//
//     NOMIVO_TEST_KEEP=1 ./test -R KeptRecords
class KeptRecords : public QObject
{
    Q_OBJECT

    const QString m_sets = QStringLiteral("tests/Life/kept-records/"); // each in a folder of its number

    // The name in a set, and where the program looks for it.
    static QMap<QString, QString> files()
    {
        return {{"diary.sql", DataManager::personalPath()},
                {"days.sql", AppPaths::applicationSupport("TovuKoviKit") + "/db-kovi.sqlite"},
                {"health.sql", AppPaths::applicationSupport("Health") + "/health.sqlite"}};
    }
    static QByteArray content(const QString &path)
    {
        // A file that cannot be opened gives empty bytes. putInPlace() then runs an empty script,
        // which leaves a database without tables.
        QFile file(path);
        return file.open(QIODevice::ReadOnly) ? file.readAll() : QByteArray();
    }

    static HealthAccess allowed()
    {
        // One kind is refused and the rest granted, so the test sees that a refusal is kept as
        // well as a consent.
        HealthAccess some = HealthKitAccess::wantedAccess();
        some.read.remove(HealthDataKind::activeEnergy);
        return some;
    }
    // As if the program had ended while a new plan was being made.
    static RecalculatePlanSnapshot planBefore()
    {
        RecalculatePlanSnapshot plan{FullRecords::body(), FullRecords::settings()};
        // lifeGoesOn() looks for this 1,900 on the home page: it shows there only if the program
        // takes up the unfinished plan when it starts.
        plan.settings.calorieTarget = 1900;
        return plan;
    }
    static QDate weekOfRecap() { return FullRecords::day.addDays(-7); }

    static void write()
    {
        const auto data = DataManager::open().value();
        FullRecords::inDiary([&](const auto &records) {
            for (const auto &record : records)
                QVERIFY(Records::put(data->personal(), record));
        });
        QVERIFY(planBefore().keep());
        DataPersistenceManager days;
        FullRecords::inDays([&](const auto &records) {
            for (const auto &record : records)
                QVERIFY(days.insertOrReplace(record));
        });
        LocalHealthStore health("com.ostra.nomivo");
        QVERIFY(health.decide(HealthKitAccess::wantedAccess(), allowed()));
        QVERIFY(health.bringIn("watch", {FullRecords::walk()}));
        QVERIFY(FullRecords::recap().save(weekOfRecap()));
        // The units travel in settings.ini. lifeGoesOn() reads the soup and the water in mL, so a
        // lost choice would show there.
        MeasurementPreferences::setWeightUnit(MeasurementPreferences::WeightUnit::Kilograms);
        MeasurementPreferences::setVolumeUnit(MeasurementPreferences::VolumeUnit::Milliliters);
    }

    // What makes the same file again, for people to read.
    static QByteArray script(const QString &path)
    {
        // SQLiteCpp opens read-only unless told otherwise, so a missing file throws here instead
        // of being created empty.
        SQLite::Database file(path.toStdString());
        std::string text;
        // These two numbers stand in the file's header and not in sqlite_master. Without the
        // second, a replayed file would count as version 0.
        for (const char *number : {"application_id", "user_version"}) {
            const std::string pragma = std::string("PRAGMA ") + number;
            text += pragma + " = " + file.execAndGet(pragma).getString() + ";\n";
        }
        // Indexes that SQLite makes by itself for UNIQUE or PRIMARY KEY have no sql and come back
        // with their table, so they are left out. The order of rowid puts a table before the
        // indexes that need it. The second column is NULL for whatever is not a table and so has
        // no rows to write.
        SQLite::Statement parts(file, "SELECT sql, CASE type WHEN 'table' THEN name END FROM sqlite_master "
                                      "WHERE sql IS NOT NULL ORDER BY rowid");
        while (parts.executeStep()) {
            text += parts.getColumn(0).getString() + ";\n";
            if (parts.isColumnNull(1))
                continue;
            const std::string table = '"' + parts.getColumn(1).getString() + '"';
            // Builds the expression that turns a row into a list of literals. For columns a and b
            // it is quote("a") || ', ' || quote("b"), and a row then reads 1, 'tea'. quote()
            // doubles the quotation marks in text, writes blobs as X'..' and keeps NULL as NULL.
            SQLite::Statement columns(
                file, "SELECT group_concat('quote(\"' || name || '\")', ' || '', '' || ') FROM "
                      "pragma_table_info(" +
                          table + ")");
            // An aggregate without GROUP BY gives exactly one row, so the result of the step needs
            // no check.
            columns.executeStep();
            SQLite::Statement rows(file, "SELECT " + columns.getColumn(0).getString() + " FROM " + table);
            while (rows.executeStep())
                text += "INSERT INTO " + table + " VALUES (" + rows.getColumn(0).getString() + ");\n";
        }
        return QByteArray::fromStdString(text);
    }
    void keep() const
    {
        // Has to come before write() and files(), which both work with the paths of the support
        // folder.
        AppPaths::useTemporarySupport();
        write();
        // The personal database's user_version names the folder: at version 7 everything goes to
        // kept-records/7. Keeping the same version again overwrites its files.
        const QString set = m_sets + QString::number(DataManager::open().value()->personal().userVersion());
        QVERIFY(QDir().mkpath(set));
        const auto paths = files();
        for (const QString &name : paths.keys()) {
            QFile file(set + u'/' + name);
            QVERIFY(file.open(QIODevice::WriteOnly) && file.write(script(paths[name])) > 0);
        }
        std::map<QString, QVariant> choices;
        for (const QString &key : Settings::shared().keys())
            choices[key] = Settings::shared().value(key);
        QVERIFY(IniFile::change(set + "/settings.ini", choices));
    }

    // The files as that version left them.
    void putInPlace(const QString &set) const
    {
        const auto paths = files();
        for (const QString &name : paths.keys()) {
            // The script creates its tables anew and would fail on a file that already has them,
            // for instance from the row before.
            QFile::remove(paths[name]);
            // The connection is a temporary and closes at the end of the statement, before the
            // program opens the same file.
            SQLite::Database(paths[name].toStdString(), SQLite::OPEN_READWRITE | SQLite::OPEN_CREATE)
                .exec(content(m_sets + set + u'/' + name).toStdString());
        }
        // Choices from the row before would otherwise hide one that is absent from this set.
        for (const QString &key : Settings::shared().keys())
            Settings::shared().remove(key);
        const QVariantMap choices = IniFile::read(m_sets + set + "/settings.ini");
        for (const QString &key : choices.keys())
            Settings::shared().set(key, choices[key]);
    }

    // "water.volume" and all others.
    static QStringList columns()
    {
        QStringList names;
        for (const QString &path : files()) {
            SQLite::Database file(path.toStdString());
            SQLite::Statement column(
                file, "SELECT tables.name || '.' || columns.name FROM sqlite_master AS tables, "
                      "pragma_table_info(tables.name) AS columns WHERE tables.type = 'table'");
            while (column.executeStep())
                names.append(QString::fromStdString(column.getColumn(0).getString()));
        }
        return names;
    }

    // In a column that came later, each row has to hold what a new record does.
    template<class Record>
    static void compare(const std::vector<Record> &found, const QList<Record> &written,
                        const QStringList &kept)
    {
        // With the dot the prefix has the form that columns() gives: "water." and "volume" make
        // "water.volume".
        const QString table = QLatin1StringView(Table<Record>::name) + u'.';
        // The set is older than the whole table, so there is nothing to compare.
        if (kept.filter(table).isEmpty())
            return;
        QVERIFY2(qsizetype(found.size()) == written.size(), qPrintable(table));
        Records::forEachColumn<Record>([&](const auto &column) {
            const QString name = table + QLatin1StringView(column.name);
            const bool isKept = kept.contains(name);
            // A column that the set lacks passes only if it is declared as Added. Any other fails
            // here under its present name.
            QVERIFY2(isKept || column.kind == ColumnKind::Added, qPrintable(name));
            for (qsizetype i = 0; i < written.size(); ++i) {
                // Rows are matched by position, so select() and rows() have to return them in the
                // order in which FullRecords lists them.
                const Record expected = isKept ? written[i] : Record{};
                QVERIFY2(found[size_t(i)].*column.member == expected.*column.member, qPrintable(name));
            }
        });
    }

    void addSets() const
    {
        QTest::addColumn<QString>("set");
        // The path is relative, so the test has to be started in the folder that contains tests/.
        // Qt Test asks for the rows after initTestCase(), so a set that was just kept is among
        // them.
        for (const QString &set : QDir(m_sets).entryList(QDir::Dirs | QDir::NoDotAndDotDot))
            QTest::newRow(qPrintable(set)) << set;
    }

private Q_SLOTS:
    void initTestCase()
    {
        // Has to come before keep(), which writes out every key it finds: in memory these are the
        // test's own and not those of the person running it.
        Settings::useMemory();
        if (qEnvironmentVariableIsSet("NOMIVO_TEST_KEEP"))
            keep();
    }

    void eachValueIsStillThere_data() { addSets(); }
    void eachValueIsStillThere()
    {
        QFETCH(const QString, set);
        AppPaths::useTemporarySupport();
        putInPlace(set);
        // Taken before the program opens the files, since opening may change the tables. If the
        // lists differ afterwards, the set must have a lower number: a new column fails for set 7
        // while the program is at 7, and passes once it is at 8.
        const QStringList kept = columns();

        const auto data = DataManager::open().value();
        DataPersistenceManager days;
        const LocalHealthStore health("com.ostra.nomivo");
        // Else an older program would open newer records, and lose some.
        QVERIFY2(columns() == kept || set.toInt() < data->personal().userVersion(),
                 "A table has changed: raise schemaVersion.");

        FullRecords::inDiary([&]<class Record>(const QList<Record> &written) {
            compare(Records::select<Record>(data->personal()).value(), written, kept);
        });
        FullRecords::inDays([&]<class Record>(const QList<Record> &written) {
            compare(days.rows<Record>({}).value(), written, kept);
        });
        QCOMPARE(RecalculatePlanSnapshot::kept()->settings.targetOverrides(),
                 planBefore().settings.targetOverrides());
        QCOMPARE(health.allowed(HealthKitAccess::wantedAccess()), allowed());
        const HealthSample walk = FullRecords::walk();
        // Asks for exactly the walk's kind and span, and expects that one sample and no other.
        QCOMPARE(health.samples(walk.kind, walk.start, walk.end, {}).value(), std::vector{walk});

        WeeklyRecap::ArchiveRecord recap = FullRecords::recap();
        // The recap lies in the ini file as text whose quotation marks are escaped, so the search
        // includes the backslashes. A set without a page is expected to load without one, while
        // the other fields still have to match.
        if (!content(m_sets + set + "/settings.ini").contains("\\\"page\\\""))
            recap.page.reset();
        QVERIFY(WeeklyRecap::ArchiveRecord::load(weekOfRecap()) == recap);
    }

    void lifeGoesOn_data() { addSets(); }
    void lifeGoesOn()
    {
        QFETCH(const QString, set);
        Person ada(QDateTime(FullRecords::day, QTime(18, 0)));
        putInPlace(set);
        // Starts the program again, so that it reads the files just put in place.
        ada.restart();
        const auto verifyHome = [&] {
            // What was eaten is summed from the diary, so the same check holds before and after
            // foods are added: 300 eaten leave 1600 of 1900.
            const double eaten = totals(ada.diary().foods(FullRecords::day).value()).calories;
            ada.verifySays("calories",
                           Format::integerText(1900 - int(std::nearbyint(eaten))) + " /1,900 Cal");
            ada.verifySays("water", "750 /2,250 mL");
        };
        verifyHome();
        ada.verifySays("dinner", "Lentil soup 375 mL • 300 Cal");
        ada.click("logToJournal"); // the draft
        ada.awaitEnd("logToJournal");
        // Dinner rises from 300 to 750, so the draft from the kept files brings 450.
        ada.verifySays("dinner", "750 Cal");
        ada.searches("dinner", "banana", "1");
        verifyHome();
        ada.restart();
        verifyHome();
        // Counted after another restart, so a food that was not stored, or was stored twice, would
        // show.
        QCOMPARE(ada.diary().foods(FullRecords::day)->size(), size_t(3));
    }
};

QTEST_MAIN(KeptRecords)
#include "tst_KeptRecords.moc"
