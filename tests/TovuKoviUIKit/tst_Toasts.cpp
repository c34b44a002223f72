/*
 * Puts toasts into a ToastQueue and lets a ToastHost in a scene present them. What the queue
 * presents is read back through its properties, and the order and moments of the changes are
 * recorded from isPresentedChanged. One kind of toast ends after its duration, the other when its
 * content sends finished, for which a small QML file is written before the tests start.
 */
#include "../Stage/Scene.h"

#include "TovuKoviUIKit/Popups/ToastQueue.h"

#include <QElapsedTimer>
#include <QFile>
#include <QSignalSpy>
#include <QTemporaryDir>
#include <thread>

using namespace std::chrono_literals;

// Toasts come one after another, and each has its turn.
class tst_Toasts : public QObject
{
    Q_OBJECT

    QTemporaryDir m_folder;
    // Points into m_folder, so the file lasts as long as the test object.
    QUrl m_controlled;

    static Toast text(const char *text, std::chrono::milliseconds duration)
    {
        return {QUrl(QStringLiteral("qrc:/qt/qml/TovuKoviUIKit/Popups/ToastLabel.qml")),
                {{QStringLiteral("text"), QString::fromLatin1(text)}},
                ToastStyle::Standard,
                duration};
    }
    // An empty string stands for no toast, which makes the gaps between two toasts visible in a
    // list of these values.
    static QString shown(const ToastQueue &queue)
    {
        return queue.isPresented() ? queue.properties().value(QStringLiteral("text")).toString() : QString();
    }

private Q_SLOTS:
    void initTestCase()
    {
        QFile file(m_folder.filePath(QStringLiteral("Controlled.qml")));
        QVERIFY(file.open(QIODevice::WriteOnly));
        file.write(
            "import QtQuick\nItem { signal finished(); property string text; objectName: \"controlled\"; "
            "implicitWidth: 100; implicitHeight: 40 }");
        m_controlled = QUrl::fromLocalFile(file.fileName());
    }

    void oneAfterAnother()
    {
        ToastQueue queue(nullptr);
        QStringList seen;
        QList<qint64> moments;
        QElapsedTimer time;
        time.start();
        connect(&queue, &ToastQueue::isPresentedChanged, this, [&] {
            seen.append(shown(queue));
            moments.append(time.elapsed());
        });
        queue.show(text("one", 300ms));
        // Joined at once, so "two" is surely asked for after "one", though from another thread.
        // The events processed next deliver what that call may have posted to this one.
        std::thread([&queue] { queue.show(text("two", 300ms)); }).join();
        QCoreApplication::processEvents();
        QCOMPARE(seen, QStringList()); // nobody could see it yet

        const Scene scene("Item { ToastHost {} }");
        QTRY_COMPARE(seen, QStringList({"one", "", "two", ""}));
        // Entry 1 is the moment "one" went and entry 2 the one when "two" came: at least a second
        // lies between them.
        QVERIFY(moments[2] - moments[1] >= 1000); // the first one leaves before
    }

    void aControlledOneEndsItsOwnTurn()
    {
        ToastQueue queue(nullptr);
        Scene scene(R"(
            Item {
                property int clicks: 0
                MouseArea { anchors.fill: parent; onClicked: ++parent.clicks }
                ToastHost {}
            })");
        // No duration is given: this one stays until its content sends finished.
        queue.show({m_controlled, {{QStringLiteral("text"), QStringLiteral("first")}}});
        // What can't be drawn must not stop the queue.
        queue.show({QUrl(QStringLiteral("qrc:/missing.qml")), {}});
        // Ten seconds, so that it is still there for the last checks.
        queue.show(text("last", 10s));
        QTRY_VERIFY(scene.sees(QStringLiteral("controlled")));
        // What lies below stays in use.
        scene.click(QPoint(196, 30));
        QCOMPARE(scene.root()->property("clicks").toInt(), 1);
        QCOMPARE(shown(queue), QStringLiteral("first"));
        auto *content = scene.window()->contentItem()->findChild<QQuickItem *>(QStringLiteral("controlled"));
        QVERIFY(content);
        QMetaObject::invokeMethod(content, "finished");
        // The second signal comes when the turn is already over and must not use up the turn of
        // "last".
        QMetaObject::invokeMethod(content, "finished");
        QVERIFY(!queue.isPresented());
        QTRY_COMPARE(shown(queue), QStringLiteral("last"));
        // A late word from the first one doesn't end the present one.
        queue.finish(1);
        QVERIFY(queue.isPresented());
    }
};

QTEST_MAIN(tst_Toasts)
#include "tst_Toasts.moc"
