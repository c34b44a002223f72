/*
 * Clicks through the question screen in a small QML scene and reads the answers back from a
 * property that the onAnswered handler fills. The answers are clicked by names that count from 0.
 * The last test needs no scene: it compares the styled text that MarkupText makes from tags and
 * Markdown.
 */
#include "tests/Stage/HealthStage.h"
#include "tests/Stage/Scene.h"
#include "tools/gallery/exhibits/MarkupText.h"

// The kit's question screen and its texts with tags.
class tst_Questions : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void anAnswerToTheGenderIsStored()
    {
        HealthStage stage(QDateTime(QDate(2026, 6, 10), QTime(9, 0)));
        Scene scene(R"(import Exhibits
        Item {
            property var answers: []
            SettingsGenericAnswerView {
                anchors.fill: parent
                step: KoviOnboardingStep { type: "gender" }
                onAnswered: options => answers = options.map(option => option.value)
            }
        })");
        // The third answer is taken without a click on "confirm"; it must both be reported and be
        // stored in the shared person.
        scene.click("answer2");
        QTRY_COMPARE(scene.root()->property("answers").toList(), QVariantList({"nonBinary"}));
        QCOMPARE(HealthKitPerson::shared().userAttributes().userGender(), UserGender::nonBinary);
    }

    void noneExcludesTheOthers()
    {
        Scene scene(R"(import Exhibits
        Item {
            property var answers: []
            SettingsGenericAnswerView {
                anchors.fill: parent
                step: KoviOnboardingStep {
                    options: [{ title: "a" }, { title: "b" }, { title: "none", isUnselectable: true }]
                    allowsMultipleSelection: true
                }
                onAnswered: options => answers = options.map(option => option.title)
            }
        })");
        // Confirms anew at each call, so the selection has to outlast a confirmation and can be
        // changed between calls.
        const auto answers = [&] {
            scene.click("confirm");
            return scene.root()->property("answers").toList();
        };
        scene.click("answer1");
        // "b" is chosen before "a", yet the answers come in the order of the options.
        scene.click("answer0");
        QCOMPARE(answers(), QVariantList({"a", "b"}));
        scene.click("answer2");
        QCOMPARE(answers(), QVariantList({"none"}));
        scene.click("answer0");
        QCOMPARE(answers(), QVariantList({"a"}));
    }

    void tagsAndMarkdownBecomeStyles_data()
    {
        QTest::addColumn<QString>("text");
        QTest::addColumn<QString>("styled");
        QTest::newRow("tags") << "<b> Eat </b> and <em>drink</em>"
                              << "<b>Eat</b> and <i>drink</i>";
        QTest::newRow("Markdown") << "**Eat** well"
                                  << "<b>Eat</b> well";
        // A pattern that matched too far would join both links into one.
        QTest::newRow("two links on a line")
            << R"(<a href="https://a.example">A</a> or <a href="https://b.example">B</a>)"
            << R"(<a href="https://a.example">A</a> or <a href="https://b.example">B</a>)";
        // A link to a file keeps only its text, the picture disappears, and the "i" tag is
        // escaped, so it shows as text.
        QTest::newRow("a file, a picture and another tag")
            << "[A](file:///etc/passwd) ![B](file:///b.png)<i>C</i>"
            << "A &lt;i&gt;C&lt;/i&gt;";
    }
    void tagsAndMarkdownBecomeStyles()
    {
        QFETCH(QString, text);
        QTEST(MarkupText::styled(text), "styled");
    }
};

QTEST_MAIN(tst_Questions)
#include "tst_Questions.moc"
