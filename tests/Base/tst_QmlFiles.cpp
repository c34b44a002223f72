/*
 * Goes through the qmldir files in the resources, compiles a one-line document for each type they
 * list and reports all faults together.
 */
#include <QDirIterator>
#include <QQmlComponent>
#include <QQmlEngine>
#include <QTest>

// Screens are read when they are opened: one that names a type that is gone would only be missed then.
class TestQmlFiles : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void canAllBeRead()
    {
        QQmlEngine engine;
        engine.addImportPath(QStringLiteral("qrc:/qt/qml"));
        QStringList faults;
        int count = 0;
        for (QDirIterator modules(":/qt/qml", {"qmldir"}, QDir::Files, QDirIterator::Subdirectories);
             modules.hasNext();) {
            QFile list(modules.next());
            QVERIFY(list.open(QIODevice::ReadOnly));
            // ":/qt/qml/Nomivo/Home" becomes "Nomivo.Home": the first three parts are dropped and
            // the slashes turn into dots.
            const QString module = modules.fileInfo().path().section(u'/', 3).replace(u'/', u'.');
            for (const QByteArray &line : list.readAll().split('\n')) {
                // A singleton can't be created with braces, so it would be reported as a fault
                // here.
                if (!line.endsWith(".qml") || line.startsWith("singleton"))
                    continue;
                QQmlComponent file(&engine);
                // The line's first word is the type's name. The document is only compiled and
                // never created, so no screen runs.
                file.setData("import " + module.toUtf8() + "\n" + line.split(' ').first() + " { }", {});
                ++count;
                if (file.isError())
                    faults.append(file.errorString());
            }
        }
        // A broken type can give the same message for each file that uses it.
        faults.removeDuplicates();
        QVERIFY2(faults.isEmpty(), qPrintable(faults.join(u'\n')));
        // Without this, a wrong path that finds no modules would pass.
        QVERIFY(count > 300);
    }
};

QTEST_MAIN(TestQmlFiles)
#include "tst_QmlFiles.moc"
