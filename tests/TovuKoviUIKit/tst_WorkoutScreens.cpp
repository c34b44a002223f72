/*
 * Drives the workout screens as a user would, with keys, clicks and the clipboard, and compares
 * the result with the rows in the database. Each test gets a fresh HealthStage, whose records the
 * screens write to and stored() reads. Since the screens react in their own time, a step that
 * depends on an earlier one waits for it first.
 */
#include "tests/Stage/HealthStage.h"
#include "tests/Stage/Scene.h"

#include <QClipboard>
#include <QGuiApplication>
#include <QTranslator>

// Logging, correcting and deleting a workout by hand, from the sheet that opens to the one that closes.
class tst_WorkoutScreens : public QObject
{
    Q_OBJECT

    std::vector<Workout> stored() const { return m_stage->records.rows<Workout>({}, true).value(); }

    // The focus has to be on an item inside the named one, such as the input within a field; the
    // named item itself having it doesn't count.
    static bool hasKeyboard(const Scene &scene, const QString &name)
    {
        const QQuickItem *item = scene.find(name);
        return item && item->isAncestorOf(scene.window()->activeFocusItem());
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
                    {393, 852}, Scene::Movement::Full);
        auto *sheet = scene.object<QObject>(QStringLiteral("sheet"));
        QMetaObject::invokeMethod(sheet, "open");
        scene.await(QStringLiteral("searchField"));
        QTRY_VERIFY(scene.find(QStringLiteral("searchField"))->hasActiveFocus());
        scene.type(QStringLiteral("running"));
        scene.press(Qt::Key_Return);
        scene.await(QStringLiteral("add"));
        // Control+A selects the refused text, so the next entry replaces it instead of being added
        // to it. After the last round "1h" is still selected and the paste below replaces that.
        for (const char *noNumber : {"1:30", "1 h 30", "1h"}) {
            scene.type(QString::fromLatin1(noNumber));
            QVERIFY2(!scene.find(QStringLiteral("add"))->isEnabled(), noNumber);
            scene.press(Qt::Key_A, 1, Qt::ControlModifier);
        }
        // Unlike the typed texts above, a pasted "30 min" has to be understood: 30 * 60 gives the
        // 1800 seconds expected below.
        QGuiApplication::clipboard()->setText(QStringLiteral("30 min"));
        scene.press(Qt::Key_V, 1, Qt::ControlModifier);
        scene.click(QStringLiteral("add"));
        QTRY_COMPARE(sheet->property("phase").toInt(), 0);
        QCOMPARE(stored().size(), size_t(1));
        QCOMPARE(stored().front().duration, 1800.0);
    }

    void changedThenDeletedFromTheList()
    {
        Workout workout(WorkoutActivityType::walking, WorkoutOrigin::koviApp(KoviApp::fitness),
                        QDateTime::currentDateTime());
        workout.duration = 600;
        // Saved before the screen exists, which then gets only the id and has to load the workout
        // itself.
        const int id = int(workout.save().value());
        Scene scene(R"(
            NavStack {
                id: stack
                initialItem: NavPage { title: "list" }
                function show(id) { push(editor, { workoutId: id }) }
                Component { id: editor; EditActivityView {} }
            })",
                    {393, 852});
        // Parameters of a QML function without types are QVariant to C++; passed as an int, the id
        // would not match the function.
        QMetaObject::invokeMethod(scene.root(), "show", Q_ARG(QVariant, id));
        scene.click(QStringLiteral("edit"));
        scene.await(QStringLiteral("save"));
        // Keys go to whatever has the focus, so typing has to wait for the field.
        QTRY_VERIFY(hasKeyboard(scene, QStringLiteral("duration")));
        scene.type(QStringLiteral("45")); // over the old figure
        scene.click(QStringLiteral("save"));
        // 45 * 60 seconds, in place of the 600 saved at first.
        QTRY_COMPARE(stored().front().duration, 2700.0);
        scene.awaitEnd(QStringLiteral("save"));
        QTRY_VERIFY(scene.reads(QStringLiteral("45")));

        scene.click(QStringLiteral("deleteActivity"));
        scene.click(QStringLiteral("popupConfirm"));
        QTRY_VERIFY(stored().empty());
        // The editor has left the stack by itself and the list alone remains.
        QTRY_COMPARE(scene.root()->property("depth").toInt(), 1);
    }

private:
    // An installed translator is used by address, so it has to live as long as the tests run.
    QTranslator m_texts;
    std::unique_ptr<HealthStage> m_stage;
};

QTEST_MAIN(tst_WorkoutScreens)
#include "tst_WorkoutScreens.moc"
