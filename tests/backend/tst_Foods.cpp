#include "Models/Foods/FoodVisual.h"
#include "backend/Foods/FoodTable.h"

#include <QFile>
#include <QSet>
#include <QTest>

// The foods that ship with the application.
class tst_Foods : public QObject
{
    Q_OBJECT

    const FoodTable m_table{QStringLiteral(":/foods")};

private Q_SLOTS:
    void everyFoodCanBeShown()
    {
        QCOMPARE(m_table.foods().size(), 8789u);
        QSet<QString> names;
        for (const FoodTable::Food &food : m_table.foods()) {
            const QByteArray where = (food.id + QLatin1Char(' ') + food.name).toUtf8();
            QVERIFY2(!food.name.isEmpty() && !names.contains(food.name.toLower()), where.constData());
            names.insert(food.name.toLower());
            QVERIFY2(FoodVisual::lookup(QStringList{food.kind}), where.constData());
            QVERIFY2(!std::isnan(food.nutrients[FoodTable::Calories]), where.constData());
            QVERIFY2(!food.servings.empty(), where.constData());
            QVERIFY2(food.servings.front().grams >= 0.2 && food.servings.front().grams <= 1000,
                     where.constData());
            QSet<QString> texts{QStringLiteral("g"), QStringLiteral("ml"), QStringLiteral("oz")};
            for (const FoodTable::Serving &serving : food.servings) {
                QVERIFY2(!texts.contains(serving.text), where.constData());
                texts.insert(serving.text);
            }
        }
    }

    void barcodesAreValid()
    {
        QFile file(QStringLiteral(":/foods/barcodes.tsv"));
        QVERIFY(file.open(QIODevice::ReadOnly));
        int codes = 0;
        for (const QByteArray &line : file.readAll().split('\n')) {
            if (line.isEmpty() || line.startsWith('#'))
                continue;
            const QByteArray code = line.left(line.indexOf('\t')).rightJustified(13, '0');
            int sum = 0;
            for (int i = 0; i < 13; ++i)
                sum += (code[i] - '0') * (i % 2 ? 3 : 1);
            QVERIFY2(code.size() == 13 && sum % 10 == 0, line.constData());
            QVERIFY2(m_table.foodByBarcode(QString::fromLatin1(code)), line.constData());
            ++codes;
        }
        QVERIFY(codes >= 36);
        // A code of eight digits, and one of twelve as it is printed.
        QCOMPARE(m_table.foodByBarcode(QStringLiteral("90162602"))->name,
                 QStringLiteral("Red Bull energy drink"));
        QCOMPARE(m_table.foodByBarcode(QStringLiteral("049000006346"))->name, QStringLiteral("Cola"));
        QVERIFY(!m_table.foodByBarcode(QString()));
    }
};

QTEST_APPLESS_MAIN(tst_Foods)
#include "tst_Foods.moc"
