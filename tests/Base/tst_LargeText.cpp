#include "tests/Stage/Readable.h"
#include "tests/Stage/Ways.h"

#include "system/Storage/Settings.h"

// Every screen at the largest text size and in the longer language, in the narrowest window and in a wide
// one.
class TestLargeText : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void initTestCase_data()
    {
        QTest::addColumn<QSize>("size");
        QTest::newRow("narrow") << QSize(360, 720);
        QTest::newRow("wide") << QSize(1000, 700);
    }

    void canBeRead_data() { Ways::all(); }
    void canBeRead()
    {
        QFETCH_GLOBAL(QSize, size);
        QFETCH(QString, way);
        if (way.startsWith(QLatin1StringView("@tester")))
            QSKIP("The testers' tools speak English.");
        if (way.startsWith(QLatin1StringView("@wide")) && size.width() < 700)
            QSKIP("This way is there in a wide window only.");
        // In French other words are found, and the made-up week begins on another day. Its recap takes more
        // turns to its end.
        way.replace(QStringLiteral("'two_eggs_and_toast'"), QStringLiteral("'2_bananes_et_une_pomme'"))
            .replace(QStringLiteral("workout[1]"), QStringLiteral("workout"))
            .replace(QStringLiteral("focusPick addToWeek ?focusCard"), QStringLiteral("closeRecap"));
        Ways::Surroundings around(way);
        around.setting.locale = QStringLiteral("fr_FR");
        Stage stage(around.setting);
        Settings::shared().set(QStringLiteral("textScale"), 1.6);
        stage.open(size);
        Ways::walk(stage, way, [&stage](const QString &step) {
            if (!step.startsWith(u'?'))
                verifyReadable(stage.window(), step);
        });
    }
};

QTEST_MAIN(TestLargeText)
#include "tst_LargeText.moc"
