/*
 * Checks the lines that loggers hand to an OSLogTovuLoggerDestination: their form, the levels that
 * get through, the hiding of private text and the order under several threads. A callback collects
 * the lines in m_lines in place of the system's log. It runs on the log's own thread and takes no
 * lock, so most tests keep factory and logger in an inner block and read the lines after it.
 */
#include "TovuLogger/OSLogTovuLoggerDestination.h"

#include "system/Storage/Database.h"

#include <QRegularExpression>
#include <QTest>
#include <QThread>
#include <memory>

using Level = TovuLoggerLogLevel;
using Access = TovuLog::Access;

class TestLogger : public QObject
{
    Q_OBJECT

    QStringList m_lines; // written on the log's thread, read when the loggers are gone

    // The callback holds a pointer to the test object, which outlives the factories made in the
    // tests.
    std::shared_ptr<OSLogTovuLoggerDestination> destination(Level level)
    {
        return std::make_shared<OSLogTovuLoggerDestination>(
            level, [this](SystemLog::Severity, const QString &line) { m_lines.append(line); });
    }

private Q_SLOTS:
    void init() { m_lines.clear(); }
    // The variable belongs to the whole process and would change what later tests see of private
    // text.
    void cleanup() { qunsetenv("NOMIVO_STORE_RECEIPT"); }

    void writesWhoWhereAndWhat()
    {
        {
            const TovuLoggerFactory factory({destination(Level::Debug)});
            const auto logger = factory.makeLogger({.modulePrefix = "🥗", .moduleLogPrefix = "Nomivo"});
            // The %1 has to come out as it went in; a message used as a pattern for QString::arg()
            // would lose it.
            logger->log(TovuLog::info("Ready, 100%1", Access::Public));
            logger->log(TovuError(DatabaseError{DatabaseError::Kind::Full, "No space"}));
        }
        // The function is matched loosely, as compilers write its signature differently, and the
        // line number may be any.
        const QRegularExpression form("^🥗 ℹ️ - \\[Nomivo\\] \\[THREAD main\\] \\[tst_Logger\\.cpp:\\d+ "
                                      ".*writesWhoWhereAndWhat.*\\] > Ready, 100%1$");
        QVERIFY2(form.match(m_lines.value(0)).hasMatch(), qPrintable(m_lines.value(0)));
        QVERIFY(m_lines.value(1).startsWith("🥗 ‼️ - [Nomivo]"));
        QVERIFY(m_lines.value(1).endsWith("> No space"));
    }

    // An entry has to pass both thresholds, so the stricter one decides: a module at error writes
    // only error and fault, even if the destination takes info.
    void levelsOfModuleAndDestinationBothCount_data()
    {
        QTest::addColumn<Level>("module");
        QTest::addColumn<Level>("system");
        QTest::addColumn<QString>("written");
        QTest::newRow("all") << Level::Debug << Level::Debug << "debug info notice error fault";
        QTest::newRow("destination decides") << Level::Debug << Level::Info << "info notice error fault";
        QTest::newRow("module decides") << Level::Error << Level::Info << "error fault";
    }
    void levelsOfModuleAndDestinationBothCount()
    {
        QFETCH(Level, module);
        QFETCH(Level, system);
        {
            const TovuLoggerFactory factory({destination(system)});
            const auto logger = factory.makeLogger({.moduleLogLevel = module});
            logger->log(TovuLog::debug("debug", Access::Public));
            logger->log(TovuLog::info("info", Access::Public));
            logger->log(TovuLog::notice("notice", Access::Public));
            logger->log(TovuLog::error("error", Access::Public));
            logger->log(TovuError::fault(QStringLiteral("fault")));
        }
        QStringList written;
        // Takes what follows the last "> ", which is the message without its prefix.
        for (const QString &line : m_lines)
            written.append(line.section("> ", -1));
        QTEST(written.join(' '), "written");
    }

    void productionKeepsSecrets()
    {
        // Private text appears only with the last path. The one before differs by a single
        // capital, so the comparison has to heed case.
        for (const char *receipt : {"", "/store/SandboxReceipt", "/store/sandboxReceipt"}) {
            qputenv("NOMIVO_STORE_RECEIPT", receipt);
            // Made anew in each round, after the variable has been set.
            const TovuLoggerFactory factory({destination(Level::Info)});
            // A fault is written at once.
            factory.makeLogger({})->log(TovuLog::fault("Ada, 61 kg", Access::Private));
        }
        QCOMPARE(m_lines.size(), 3);
        QVERIFY(m_lines.at(0).endsWith("> <private>"));
        QVERIFY(m_lines.at(1).endsWith("> <private>"));
        QVERIFY(m_lines.at(2).endsWith("> Ada, 61 kg"));
    }

    void threadsKeepTheirOrderAndNames()
    {
        constexpr int count = 500;
        {
            const TovuLoggerFactory factory({destination(Level::Info)});
            const auto logger = factory.makeLogger({});
            std::vector<std::unique_ptr<QThread>> threads;
            for (const char *name : {"camera", "photos"}) {
                // Holds the logger by reference, which is why both threads are waited for before
                // the block ends.
                threads.emplace_back(QThread::create([&logger] {
                    for (int i = 0; i < count; ++i)
                        logger->log(TovuLog::info(QString::number(i), Access::Public));
                }));
                // Named before the start, so that even the first line carries the name.
                threads.back()->setObjectName(name);
                threads.back()->start();
            }
            for (const auto &thread : threads)
                thread->wait();
        }
        QCOMPARE(m_lines.size(), 2 * count);
        // Lines of the two threads may mix freely. Only the order within one thread is promised,
        // so one of them is picked out and has to count from 0 to 499 without a gap.
        const QStringList camera = m_lines.filter("[THREAD camera]");
        QCOMPARE(camera.size(), count);
        for (int i = 0; i < count; ++i)
            QCOMPARE(camera.at(i).section("> ", -1), QString::number(i));
    }
};

QTEST_GUILESS_MAIN(TestLogger)
#include "tst_Logger.moc"
