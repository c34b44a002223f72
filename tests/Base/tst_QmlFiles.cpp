#include <QDirIterator>
#include <QQmlComponent>
#include <QQmlEngine>
#include <QRegularExpression>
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
            const QString module = modules.fileInfo().path().section(u'/', 3).replace(u'/', u'.');
            for (const QByteArray &line : list.readAll().split('\n')) {
                if (!line.endsWith(".qml") || line.startsWith("singleton"))
                    continue;
                QQmlComponent file(&engine);
                file.setData("import " + module.toUtf8() + "\n" + line.split(' ').first() + " { }", {});
                ++count;
                if (file.isError())
                    faults.append(file.errorString());
            }
        }
        faults.removeDuplicates();
        QVERIFY2(faults.isEmpty(), qPrintable(faults.join(u'\n')));
        QVERIFY(count > 300);
    }

    // What works here and fails once it is compiled ahead of time, as people get it.
    void alsoWorksCompiled_data()
    {
        QTest::addColumn<QString>("pattern");
        // "{ list.count; return list.first() }" doesn't follow the count: what isn't used isn't read.
        QTest::newRow("read in vain") << QStringLiteral("\\{\\s*[\\w.]+;\\s*return\\b.*");
        // It ends the program when the owner of its function is gone by then. Later isn't called then.
        QTest::newRow("callLater") << QStringLiteral("(?m)^[^/\\n]*\\bQt\\.callLater\\(.*");
    }
    void alsoWorksCompiled()
    {
        QFETCH(QString, pattern);
        const QRegularExpression refused(pattern);
        for (QDirIterator files(":/qt/qml", {"*.qml"}, QDir::Files, QDirIterator::Subdirectories);
             files.hasNext();) {
            QFile file(files.next());
            QVERIFY(file.open(QIODevice::ReadOnly));
            const auto found = refused.match(QString::fromUtf8(file.readAll()));
            QVERIFY2(!found.hasMatch(), qPrintable(file.fileName() + u' ' + found.captured()));
        }
    }
};

QTEST_MAIN(TestQmlFiles)
#include "tst_QmlFiles.moc"
