#include "../HealthStage.h"
#include "Scene.h"

#include <QTranslator>

// Logging, correcting and deleting a workout by hand, from the sheet that opens to the one that closes.
class tst_WorkoutScreens : public QObject
{
    Q_OBJECT

    std::vector<Workout> stored() const { return m_stage->records.rows<Workout>({}, true).value(); }

    static void clickOn(Scene &scene, const QString &text)
    {
        QTRY_VERIFY2(scene.labelled(text), qPrintable(text));
        QTest::qWait(600); // until it stands still
        scene.click(Scene::middle(scene.labelled(text)));
    }

private Q_SLOTS:
    void initTestCase()
    {
        QVERIFY(m_texts.load(QStringLiteral(":/texts/nomivo_en.qm")));
        QCoreApplication::installTranslator(&m_texts);
    }
    void init() { m_stage = std::make_unique<HealthStage>(QDateTime::currentDateTime()); }
    void cleanup() { m_stage.reset(); }

    void fromTheChoiceToTheDatabase()
    {
        Scene scene(R"(Item { Sheet { objectName: "sheet"; kind: Sheet.Large; AddActivityView {} } })",
                    {393, 852});
        auto *sheet = scene.find<QObject>(QStringLiteral("sheet"));
        QMetaObject::invokeMethod(sheet, "open");
        clickOn(scene, QStringLiteral("Running"));
        QTest::qWait(600);
        scene.type(QStringLiteral("30"));
        clickOn(scene, QStringLiteral("Add"));
        QTRY_COMPARE(sheet->property("phase").toInt(), 0);
        QCOMPARE(stored().size(), size_t(1));
        QCOMPARE(stored().front().duration, 1800.0);
    }

    void changedThenDeletedFromTheList()
    {
        Workout workout(WorkoutActivityType::walking, WorkoutOrigin::koviApp(KoviApp::fitness),
                        QDateTime::currentDateTime());
        workout.duration = 600;
        const int id = int(workout.save().value());
        Scene scene(R"(
            NavStack {
                id: stack
                initialItem: NavPage { title: "list" }
                function show(id) { push(editor, { workoutId: id }) }
                Component { id: editor; EditActivityView {} }
            })",
                    {393, 852});
        QMetaObject::invokeMethod(scene.root(), "show", Q_ARG(QVariant, id));
        clickOn(scene, QStringLiteral("Edit"));
        QTest::qWait(700);
        scene.type(QStringLiteral("45")); // over the old figure
        clickOn(scene, QStringLiteral("Save"));
        QTRY_COMPARE(stored().front().duration, 2700.0);
        QTRY_VERIFY(!scene.labelled(QStringLiteral("Save")));
        QTRY_VERIFY(scene.labelled(QStringLiteral("45")));

        clickOn(scene, QStringLiteral("Delete activity"));
        clickOn(scene, QStringLiteral("Delete"));
        QTRY_VERIFY(stored().empty());
        QTRY_COMPARE(scene.root()->property("depth").toInt(), 1);
    }

private:
    QTranslator m_texts;
    std::unique_ptr<HealthStage> m_stage;
};

QTEST_MAIN(tst_WorkoutScreens)
#include "tst_WorkoutScreens.moc"
