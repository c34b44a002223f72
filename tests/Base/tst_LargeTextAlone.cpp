/*
 * Shows pages in French at a text scale of 1.6 and has verifyReadable() check each of them. The
 * questionnaire and the stories are walked by Ways, which calls the function from reader() for
 * each page; the widgets are shown together and checked once. Each test makes its Stage first,
 * since reader() needs it and changes the settings.
 */
#include "tests/Stage/Readable.h"
#include "tests/Stage/Ways.h"

#include "system/Storage/Settings.h"

// What no way passes: the questionnaire, its stories and the widgets, at the largest text size and in the
// longer language.
class TestLargeTextAlone : public QObject
{
    Q_OBJECT

    static auto reader(const Stage &stage)
    {
        // Set as soon as reader() is called, not when a page is checked, so call it before
        // anything is shown.
        Settings::shared().set(QStringLiteral("textScale"), 1.6);
        // Holds a reference: the stage has to outlive the returned function.
        return [&stage](const QString &page) { verifyReadable(stage.window(), page); };
    }

private Q_SLOTS:
    void questionnaire_data()
    {
        QTest::addColumn<QSize>("size");
        QTest::newRow("narrow") << QSize(360, 720);
        QTest::newRow("wide") << QSize(1000, 700);
    }
    void questionnaire()
    {
        QFETCH(QSize, size);
        Stage stage({.locale = QStringLiteral("fr_FR"), .isFirstStart = true});
        Ways::questions(stage, size, reader(stage));
    }

    void stories_data() { questionnaire_data(); }
    void stories()
    {
        QFETCH(QSize, size);
        Stage stage({.locale = QStringLiteral("fr_FR")});
        Ways::stories(stage, size, reader(stage));
    }

    void widgets()
    {
        Stage stage({.profile = QStringLiteral("S1"), .locale = QStringLiteral("fr_FR")});
        const auto look = reader(stage);
        // The outer Repeater makes a row for each kind, the inner one a widget for each of its
        // families. The inner modelData hides the outer one, which is therefore reached through
        // the id "row".
        stage.show(R"(import QtQuick
            import TovuKoviUIKit
            Flow {
                spacing: 8
                Repeater {
                    model: WidgetKinds.kinds
                    Row {
                        id: row
                        required property var modelData
                        spacing: 8
                        Repeater {
                            model: row.modelData.families
                            GoalWidget { required property int modelData; kind: row.modelData.name; family: modelData }
                        }
                    }
                }
            })",
                   {500, 700});
        look(QStringLiteral("widgets"));
    }
};

QTEST_MAIN(TestLargeTextAlone)
#include "tst_LargeTextAlone.moc"
