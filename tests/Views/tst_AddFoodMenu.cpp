/*
 * Drives the add food menu by keyboard and by mouse, and checks both what it hands to its opener
 * and what it reports to tracking. A Recorder turns tracked events into one flat list of strings,
 * which is compared whole, so order and repetition count as well as content. The menu comes from
 * inline QML and puts its choice into a chosen property that starts at -1. The list of entries
 * that the app itself offers is checked without a scene.
 */
#include "../Stage/Scene.h"

#include "TovuTracking/TrackingService.h"
#include "Views/AddFoodEntries.h"

namespace {

// Notes the name first, then the values of the parameters without their keys. QJsonObject hands
// them out sorted by key, so an expected list has to follow that order, and a value that is no
// string comes out as an empty one.
class Recorder : public TovuTrackerBaseDescriptor
{
public:
    explicit Recorder(QStringList &heard) : m_heard(heard) {}
    void track(const QString &name, const std::optional<QJsonObject> &parameters) override
    {
        m_heard.append(name);
        for (const QJsonValue value : parameters.value_or(QJsonObject()))
            m_heard.append(value.toString());
    }

private:
    QStringList &m_heard;
};

} // namespace

class tst_AddFoodMenu : public QObject
{
    Q_OBJECT
private Q_SLOTS:
    void reportsAndOpens_data()
    {
        QTest::addColumn<bool>("mainButton");
        QTest::addColumn<int>("first");
        QTest::addColumn<QString>("method");
        QTest::newRow("in a card") << false << int(AddFoodMethod::DescribeFood) << "describe food";
        QTest::newRow("of the plus") << true << int(AddFoodMethod::SearchFood) << "search food";
    }
    void reportsAndOpens()
    {
        QFETCH(bool, mainButton);
        QFETCH(QString, method);
        // Declared before the service, which takes over the recorder, so the list is still there
        // when both are destroyed.
        QStringList heard;
        TrackingService service;
        service.addTracker(std::make_unique<Recorder>(heard));
        Scene scene(QByteArray(R"(import Nomivo.Views
            Item {
                id: root
                property int chosen: -1
                readonly property bool mainButton: MAIN
                Button { id: plus; text: "+"; onClicked: menu.openAt(plus) }
                AddFoodMenu {
                    id: menu
                    entries: [
                        { title: "Describe", symbol: "pencil", method: AddFoodMethod.DescribeFood },
                        { title: "Search", symbol: "magnifyingglass", method: AddFoodMethod.SearchFood }
                    ]
                    objectName: "menu"
                    origin: root.mainButton ? "main button" : "home"
                    isMain: root.mainButton
                    onChosen: method => root.chosen = method
                }
            })")
                        .replace("MAIN", mainButton ? "true" : "false"));
        QStringList expected;
        QQuickItem *plus = scene.root()->childItems().constFirst();
        plus->forceActiveFocus(Qt::TabFocusReason);
        // Each opening counts, also one that chooses nothing.
        for (const Qt::Key last : {Qt::Key_Escape, Qt::Key_Return}) {
            QTRY_VERIFY(plus->property("visualFocus").toBool()); // again, for whoever goes on by keyboard
            scene.press(Qt::Key_Space);
            auto *menu = scene.object<QObject>(QStringLiteral("menu"));
            QTRY_VERIFY(menu->property("opened").toBool());
            // The main button adds two strings for each of the two openings, so seven are expected
            // there, against three in a card.
            if (mainButton)
                expected += {QStringLiteral("open add food menu"), QStringLiteral("main button")};
            // No arrow key comes before Return, so it takes the entry the menu begins with: the
            // upper one in a card, the lower one for the main button.
            scene.press(last);
            QTRY_VERIFY(!menu->property("visible").toBool());
        }
        expected += {QStringLiteral("tap add food"), method,
                     mainButton ? QStringLiteral("main button") : QStringLiteral("home")};
        QCOMPARE(heard, expected);
        QTEST(scene.root()->property("chosen").toInt(), "first");
    }

    // Read up or down.
    void beginsWithAWayThatLeadsSomewhere()
    {
        // Either end may be the one that Return takes at once, so taking a photo may stand at
        // neither.
        const QList<AddFoodEntry> entries = AddFoodEntries::all();
        QCOMPARE(entries.size(), 4);
        QVERIFY(entries.constFirst().method != AddFoodMethod::TakePhoto);
        QVERIFY(entries.constLast().method != AddFoodMethod::TakePhoto);
    }

    void asksNothingWithoutAChoice()
    {
        Scene scene(R"(import Nomivo.Views
            Item {
                property int chosen: -1
                Button { id: plus; text: "+"; onClicked: menu.openAt(plus) }
                AddFoodMenu {
                    id: menu
                    objectName: "menu"
                    origin: "home"
                    entries: [{ title: "Search", symbol: "magnifyingglass", method: AddFoodMethod.SearchFood }]
                    onChosen: method => parent.chosen = method
                }
            })");
        // With a single entry, one click on the button is the whole choice: chosen is set and no
        // menu is left open.
        scene.click(QPoint(10, 10));
        QCOMPARE(scene.root()->property("chosen").toInt(), int(AddFoodMethod::SearchFood));
        QVERIFY(!scene.object<QObject>(QStringLiteral("menu"))->property("visible").toBool());
    }
};

QTEST_MAIN(tst_AddFoodMenu)
#include "tst_AddFoodMenu.moc"
