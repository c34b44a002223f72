#include "tests/Stage/Lines.h"
#include "tests/Stage/Ways.h"

#include "TovuKoviUIKit/Popups/ToastQueue.h"
#include "system/Storage/AppPaths.h"

#include <QFile>

// Every screen tells one person's life as screens.txt has it. There each screen has its first line, and what
// no screen before it says. `tools/screens` writes the file anew; its difference is what people will read
// from then on.
class TestScreens : public QObject
{
    Q_OBJECT

    QSet<QString> m_known;                // what is said anywhere
    QHash<QString, QStringList> m_wanted; // what a screen has to say, by "way/step"

    // What of it is missing (-), and what stands nowhere (+).
    QStringList difference(const QString &screen, const QStringList &lines) const
    {
        QStringList found;
        for (const QString &line : m_wanted.value(screen)) {
            if (!lines.contains(line))
                found.append(QStringLiteral("- ") + line);
        }
        for (const QString &line : lines) {
            if (!m_known.contains(line))
                found.append(QStringLiteral("+ ") + line);
        }
        return found;
    }

    static QStringList read(const Stage &stage)
    {
        QStringList lines = Lines::read(stage.window());
        return lines.replaceInStrings(AppPaths::applicationSupport(), QStringLiteral("/home/ada"));
    }

    // Once they are as wanted, or stay as they are. What is written down has to have come to rest anyway.
    QStringList awaitLines(const Stage &stage, const QString &screen) const
    {
        static const bool isWriting = qEnvironmentVariableIsSet("NOMIVO_TEST_TABLE");
        QStringList lines = read(stage);
        const auto patience = [&] {
            return difference(screen, lines).isEmpty() ? (isWriting ? 10 : 0) : (isWriting ? 30 : 100);
        };
        for (int looks = 0; looks < patience(); ++looks) {
            QTest::qWait(30);
            if (const QStringList now = read(stage); now != lines) {
                lines = now;
                looks = 0;
            }
        }
        return lines;
    }

    // For tools/screens, which joins the ways.
    static void write(const QStringList &lines, const QString &folder)
    {
        const QString way = QString::fromUtf8(QTest::currentDataTag());
        const auto isThis = [&way](const Ways::Way &other) { return way == QLatin1StringView(other.name); };
        const auto number =
            std::find_if(Ways::list().begin(), Ways::list().end(), isThis) - Ways::list().begin();
        QFile file(QStringLiteral("%1/%2").arg(folder).arg(number, 3, 10, QLatin1Char('0')));
        QVERIFY(file.open(QIODevice::WriteOnly));
        file.write(QStringLiteral("= %1\n%2\n").arg(way, lines.join(u'\n')).toUtf8());
    }

private Q_SLOTS:
    void initTestCase()
    {
        qputenv("TZ", "UTC");
        tzset();
        QFile table(QStringLiteral("tests/Base/screens.txt"));
        QVERIFY(table.open(QIODevice::ReadOnly));
        QString way;
        QString screen;
        for (const QString &line : QString::fromUtf8(table.readAll()).split(u'\n', Qt::SkipEmptyParts)) {
            if (line.startsWith(u"= "))
                way = line.sliced(2);
            else if (line.startsWith(u"== "))
                screen = way + u'/' + line.sliced(3);
            else {
                m_wanted[screen].append(line);
                m_known.insert(line);
            }
        }
    }

    void say_data()
    {
        Ways::all();
        QTest::newRow("questionnaire") << QString();
    }
    void say()
    {
        QFETCH(QString, way);
        const QString name = QString::fromUtf8(QTest::currentDataTag());
        QStringList report;
        QStringList table;
        QHash<QString, int> visits;
        const auto look = [&](const Stage &stage, const QString &step) {
            const int visit = ++visits[step];
            const QString title = visit > 1 ? step + QStringLiteral(" %1").arg(visit) : step;
            const QString screen = name + u'/' + title;
            const QStringList lines = awaitLines(stage, screen);
            table.append(QStringLiteral("== ") + title);
            table.append(lines);
            if (const QStringList found = difference(screen, lines); !found.isEmpty())
                report.append(title + QStringLiteral(":\n    ") + found.join(QStringLiteral("\n    ")));
            m_known.unite({lines.begin(), lines.end()}); // Once is enough.
        };
        if (way.isEmpty()) {
            Stage stage({.isFirstStart = true});
            Ways::questions(stage, {393, 1600}, [&](const QString &page) { look(stage, page); });
        } else {
            const Ways::Surroundings around(way);
            Stage stage(around.setting);
            // So high that all of a page is seen; a camera would show only the middle of its picture.
            stage.open({around.size.width(), way.startsWith(u"@camera") ? around.size.height() : 1600});
            ToastQueue::shared().setHostReady(false); // They go by themselves.
            Ways::walk(stage, way, [&](const QString &step) {
                if (!way.contains(step + QStringLiteral(" ?"))) // else what it opens is still on its way
                    look(stage, step);
            });
        }
        if (const QString folder = qEnvironmentVariable("NOMIVO_TEST_TABLE"); !folder.isEmpty())
            return write(table, folder);
        QVERIFY2(
            report.isEmpty(),
            qPrintable(QStringLiteral("Some screens say something else than screens.txt. If that is wanted, "
                                      "write it anew: tools/screens\n") +
                       report.join(u'\n')));
    }
};

QTEST_MAIN(TestScreens)
#include "tst_Screens.moc"
