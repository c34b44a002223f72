#include <QQmlComponent>
#include <QQmlEngine>
#include <QTest>

// As where a graphics card draws: corners are cut by an effect.
class TestMasked : public QObject
{
    Q_OBJECT

public:
    static void initMain() { qunsetenv("QT_QUICK_BACKEND"); }

private Q_SLOTS:
    // A sheet changes its kind while it closes, and what the page no longer holds has been thrown away by
    // then.
    void masksAgainLater()
    {
        QQmlEngine engine;
        engine.addImportPath(QStringLiteral("qrc:/qt/qml"));
        QQmlComponent component(&engine);
        component.setData(
            "import DesignSystem\nMasked { masks: false; width: 100; height: 100; upperRadius: 24 }", {});
        const std::unique_ptr<QObject> masked(component.create());
        QVERIFY2(masked, qPrintable(component.errorString()));
        for (int i = 0; i < 3; ++i) {
            engine.collectGarbage();
            QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
            QVERIFY(masked->setProperty("masks", i % 2 == 0));
        }
    }
};

QTEST_MAIN(TestMasked)
#include "tst_Masked.moc"
