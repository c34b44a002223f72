#include "tests/Stage/Access.h"
#include "tests/Stage/Ways.h"

#include "DesignSystem/Capture/QmlWarnings.h"

#include <QQmlContext>
#include <QSaveFile>

// Opens every screen there is with the keyboard alone, scrolls through it, and listens to it as somebody does
// who doesn't see it. QML has nothing to complain about meanwhile.
class TestEveryScreen : public QObject
{
    Q_OBJECT

    int m_warnings = 0; // there were before this way

    // The .qml files that what is seen was made from, as "/Nomivo/Home/HomeView.qml".
    static void findFiles(const QQuickItem *item, QSet<QString> &files)
    {
        if (!item->isVisible())
            return;
        if (const QQmlContext *context = qmlContext(item))
            files.insert(context->baseUrl().path().remove(QStringLiteral("/qt/qml")));
        for (const QQuickItem *child : item->childItems())
            findFiles(child, files);
    }

    // For the test Routes, which looks at all ways together.
    static void keep(const QSet<QString> &files)
    {
        const QString folder = qEnvironmentVariable("NOMIVO_TEST_SEEN");
        if (folder.isEmpty())
            return;
        QVERIFY(QDir().mkpath(folder));
        QSaveFile list(folder + u'/' + QString::fromUtf8(QTest::currentDataTag()));
        QVERIFY(list.open(QIODevice::WriteOnly));
        list.write(files.values().join(u'\n').toUtf8());
        QVERIFY(list.commit());
    }

private Q_SLOTS:
    void initTestCase() { QmlWarnings::watch(); }
    void init() { m_warnings = QmlWarnings::count(); }
    void cleanup() { QCOMPARE(QmlWarnings::count(), m_warnings); }

    void isThereForEverybody_data() { Ways::all(); }
    void isThereForEverybody()
    {
        QFETCH(QString, way);
        const Ways::Surroundings around(way);
        Stage stage(around.setting);
        stage.open(around.size);
        QSet<QString> files;
        Ways::walk(
            stage, way,
            [&](const QString &step) {
                stage.scrollThrough();
                verifyAccess(stage, step);
                findFiles(stage.window()->contentItem(), files);
            },
            Ways::By::Keyboard);
        keep(files);
    }
};

QTEST_MAIN(TestEveryScreen)
#include "tst_EveryScreen.moc"
