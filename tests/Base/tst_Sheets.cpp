/*
 * Loads the application's whole window from Main.qml, with a fixed language, a fixed time and a
 * folder of its own, and checks that a turn of the wheel scrolls the list in a sheet. The test
 * finds its way by the texts on the screen, climbs from a found text to the list around it and
 * sends the wheel to the window rather than to the list, so that whatever lies over the list can
 * take the event first.
 */
#include "Base/AppCoordinatorViewModel.h"
#include "Base/TovuServices.h"
#include "Managers/UserManager.h"
#include "TovuUtils/Texts.h"
#include "TovuUtils/UserLocale.h"
#include "system/Time/Clock.h"

#include <QQmlApplicationEngine>
#include <QQuickItem>
#include <QQuickStyle>
#include <QQuickWindow>
#include <QTemporaryDir>
#include <QTest>
#include <QWheelEvent>

// Sheets in the application's own window, with all that lies over them.
class TestSheets : public QObject
{
    Q_OBJECT

    static QQuickItem *shown(QQuickItem *item, const QString &text)
    {
        // Ends the search in two cases: a hidden item yields null for its whole branch, and a
        // visible one with the text is the find.
        if (!item->isVisible() || item->property("text") == text)
            return item->isVisible() ? item : nullptr;
        for (QQuickItem *child : item->childItems()) {
            if (QQuickItem *found = shown(child, text))
                return found;
        }
        return nullptr;
    }
    static QPointF middle(const QQuickItem *item) { return item->mapToScene(item->boundingRect().center()); }

private Q_SLOTS:
    void theWheelScrolls()
    {
        // Declared first and so deleted last, when the engine, the coordinator and the services
        // are gone.
        const QTemporaryDir home;
        qputenv("NOMIVO_HOME", home.path().toUtf8());
        UserLocale::set(QLocale(QStringLiteral("en_US")));
        Texts::install();
        Clock::shared().set(QDateTime(QDate(2026, 6, 17), QTime(12, 0)), true);
        const auto services = TovuServices::make();
        QVERIFY(services);
        QVERIFY(UserManager::shared().updateUser([](RMUser &user) { user.registrationDate = Clock::now(); }));
        AppCoordinatorViewModel coordinator(true);
        QQuickStyle::setStyle(QStringLiteral("Basic"));
        QQmlApplicationEngine engine;
        engine.addImportPath(QStringLiteral("qrc:/qt/qml"));
        engine.setInitialProperties({{QStringLiteral("coordinator"), QVariant::fromValue(&coordinator)}});
        engine.load(QUrl(QStringLiteral("qrc:/qt/qml/Nomivo/Base/Main.qml")));
        auto *window = qobject_cast<QQuickWindow *>(engine.rootObjects().value(0));
        QVERIFY(window);
        window->show();
        QTRY_VERIFY(!coordinator.property("showsSplash").toBool());

        QQuickItem *item = nullptr;
        QTRY_VERIFY((item = shown(window->contentItem(), QStringLiteral("Add an activity"))));
        QTest::mouseClick(window, Qt::LeftButton, {}, middle(item).toPoint());
        QTRY_VERIFY((item = shown(window->contentItem(), QStringLiteral("Running"))));
        while (item && !item->inherits("QQuickListView"))
            item = item->parentItem();
        QVERIFY(item);
        const auto scrolls = [&] {
            const QPointF place = middle(item);
            // One notch down: 120 eighths of a degree are 15 degrees.
            QWheelEvent event(place, window->mapToGlobal(place), {}, {0, -120}, {}, {}, Qt::NoScrollPhase,
                              false);
            event.setTimestamp(quint64(QDeadlineTimer::current().deadline())); // a page scrolls by time
            QCoreApplication::sendEvent(window, &event);
            return item->property("contentY").toDouble() > 20;
        };
        // Each try sends another notch, until the list stands more than 20 pixels down.
        QTRY_VERIFY(scrolls());
    }
};

QTEST_MAIN(TestSheets)
#include "tst_Sheets.moc"
