#include "../TovuKoviUIKit/Scene.h"
#include "Kitchen.h"

#include "TovuTracking/TrackingService.h"

using namespace std::chrono_literals;

namespace {

const QString apiPath = QStringLiteral("/rest/server.api");

class Recorder : public TovuTrackerBaseDescriptor
{
public:
    explicit Recorder(QStringList &heard) : m_heard(heard) {}
    void track(const QString &name, const std::optional<QJsonObject> &parameters) override
    {
        const QJsonObject values = parameters.value_or(QJsonObject());
        m_heard.append(name + QLatin1Char(' ') +
                       QString::fromUtf8(QJsonDocument(values).toJson(QJsonDocument::Compact)));
    }

private:
    QStringList &m_heard;
};

// The add-food flow in its sheet, with everything behind it as the application has it.
struct Flow : Kitchen
{
    QStringList events;
    TrackingService tracking;
    std::unique_ptr<Scene> scene;

    explicit Flow(const QByteArray &behavior = "StraightToMeal; mealType: 1; day: new Date(2026, 2, 27)")
    {
        tracking.addTracker(std::make_unique<Recorder>(events));
        open(behavior);
    }

    void open(const QByteArray &behavior)
    {
        scene = std::make_unique<Scene>(R"(import Nomivo
            Item {
                property int closings: 0
                Sheet {
                    objectName: "sheet"
                    kind: Sheet.Large
                    onClosed: ++parent.closings
                    AddFoodCoordinatorView { origin: "home"; behavior: AddFoodBehavior.)" +
                                        behavior + R"( }
                }
                ToastHost { }
            })");
        QVERIFY(QMetaObject::invokeMethod(scene->find<QObject>(QStringLiteral("sheet")), "open"));
        QTRY_VERIFY(show("Add food"));
        QTRY_COMPARE(scene->find<QObject>(QStringLiteral("sheet"))->property("phase").toInt(), 2);
    }

    QQuickItem *show(const char *text) const { return shown(scene->window(), QString::fromUtf8(text)); }
    void click(const char *text)
    {
        QTRY_VERIFY2(show(text), text);
        scene->click(Scene::middle(show(text)));
    }
    // Types an amount, or takes the usual one.
    void choose(const char *amount = "")
    {
        QTRY_VERIFY(show("Confirm the quantity"));
        scene->type(QString::fromLatin1(amount));
        scene->press(Qt::Key_Return);
        QTRY_VERIFY(!show("Confirm the quantity"));
    }
    int closings() const { return scene->root()->property("closings").toInt(); }
};

} // namespace

// People who look for a food, over the real food database.
class tst_SearchFood : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void findsAFoodAndLogsIt()
    {
        Flow flow;
        flow.scene->type(QStringLiteral("banana"));
        flow.click("Select");
        flow.choose("2");
        QTRY_VERIFY(flow.show("Add (1)"));
        const QPoint add = Scene::middle(flow.show("Add (1)"));
        flow.scene->click(add);
        flow.scene->click(add);
        QTRY_COMPARE(flow.closings(), 1);

        const QDate day(2026, 3, 27);
        const auto lunch = flow.lunch(day);
        QCOMPARE(lunch.size(), 1);
        QVERIFY(lunch.first().name.startsWith(QStringLiteral("Banana")));
        QCOMPARE(lunch.first().servingMultiplier, 2);
        const Meal total = Meal::fetch(MealType::lunch, day).value().value();
        QCOMPARE(total.calories, lunch.first().totalCalories());
        QVERIFY(total.calories > 50);
        QCOMPARE(
            flow.events,
            QStringList({QStringLiteral(R"(add to meal {"origin":"search"})"),
                         QStringLiteral(
                             R"(log food {"method":"search food","nb items in meal":1,"origin":"home"})")}));
    }

    void worksByKeyboardAlone()
    {
        Flow flow("ResultConfirmation");
        Scene &scene = *flow.scene;
        // Down waits until what was typed is found.
        scene.type(QStringLiteral("orange juice"));
        scene.press(Qt::Key_Down);
        QTRY_VERIFY(flow.show("Search results"));
        scene.press(Qt::Key_Space);
        flow.choose("3");
        QTRY_VERIFY(flow.show("Add (1)"));
        // Letters go on searching, wherever the keyboard is.
        scene.type(QStringLiteral("s"));
        QTRY_VERIFY(flow.show("orange juices"));
        scene.press(Qt::Key_Backspace);
        scene.press(Qt::Key_Down);
        scene.press(Qt::Key_Down);
        scene.press(Qt::Key_Return);
        // This time the amount is the last question.
        flow.choose("1,5");
        // What is right as it is needs no more than Return.
        QTRY_VERIFY(flow.show("Your food"));
        scene.press(Qt::Key_Return);
        QTRY_COMPARE(flow.closings(), 1);
        QCOMPARE(flow.lunch().size(), 2);
    }

    void whatWasEatenLatelyTakesTwoClicks()
    {
        Flow flow;
        flow.eat("Rye bread", "12", 83);
        flow.eat("Coffee", "16", 2);
        flow.open("StraightToMeal; mealType: 1; day: new Date(2026, 2, 28)");
        flow.click("Select");
        flow.click("Add (1)");
        QTRY_COMPARE(flow.closings(), 1);
        QCOMPARE(flow.lunch().first().name, QStringLiteral("Coffee"));
    }

    void oneSearchForAllKeys()
    {
        Flow flow;
        flow.scene->type(QStringLiteral("bananas").repeated(14));
        flow.scene->press(Qt::Key_Backspace, 92);
        QTRY_VERIFY(flow.show("Search results"));
        QCOMPARE(flow.searches(), 1);
    }

    void aLateAnswerChangesNothing()
    {
        Flow flow;
        flow.backend->disturbances().add(apiPath, {.delay = 900ms});
        flow.scene->type(QStringLiteral("salmon"));
        QTRY_COMPARE(flow.searches(), 1);
        flow.scene->press(Qt::Key_Backspace, 6);
        flow.scene->type(QStringLiteral("xqzzk"));
        QTRY_VERIFY(flow.show("Nothing found"));
        QTest::qWait(1000);
        QVERIFY(flow.show("Nothing found"));
    }

    void saysWhenTheSearchIsAway()
    {
        Flow flow;
        flow.backend->disturbances().add(apiPath, {.silent = true});
        flow.scene->type(QStringLiteral("apple"));
        QTRY_COMPARE(flow.searches(), 1);
        flow.backend.reset();
        QTRY_VERIFY(flow.show("Search is not available right now"));
        QVERIFY(!flow.show("Nothing found"));
        QVERIFY(flow.show("apple"));
        flow.click("Try again");
        QTRY_VERIFY(flow.show("Try again"));

        flow.backend = LocalBackend::startForThisProcess({});
        flow.click("Try again");
        QTRY_VERIFY(flow.show("Search results"));
        QVERIFY(!flow.show("Try again"));
    }

    void staysOpenWhenNothingWasWritten()
    {
        Flow flow;
        flow.scene->type(QStringLiteral("banana"));
        flow.click("Select");
        flow.choose();
        QVERIFY(flow.data->personal().execute("CREATE TRIGGER full BEFORE INSERT ON RMTrackedFood "
                                              "BEGIN SELECT RAISE(ABORT, 'full'); END"));
        flow.click("Add (1)");
        QTRY_VERIFY(flow.show("This couldn’t be saved. Please try again."));
        QVERIFY(!flow.events.last().startsWith("log food"));

        QVERIFY(flow.data->personal().execute("DROP TRIGGER full"));
        flow.click("Add (1)");
        QTRY_COMPARE(flow.closings(), 1);
        QCOMPARE(flow.lunch(QDate(2026, 3, 27)).size(), 1);
    }
};

QTEST_MAIN(tst_SearchFood)
#include "tst_SearchFood.moc"
