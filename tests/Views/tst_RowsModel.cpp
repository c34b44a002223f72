/*
 * Checks that Rows turns a new list of rows into few and correct model signals. View replays these
 * signals into a list of its own and counts them, so a signal that is missing, late or wrong makes
 * that list differ from the rows that were set. One test compares the counts for small changes,
 * the other sends 500 random lists through the model, with and without spare places.
 */
#include "Views/Rows.h"

#include <QAbstractItemModelTester>
#include <QRandomGenerator>
#include <QTest>

// Two rows are equal when both id and value are. The ids are what tells rows apart in the lists
// below, where none occurs twice.
struct Row
{
    Q_GADGET
public:
    int id = 0;
    int value = 0;
    bool operator==(const Row &) const = default;
};

// What a list draws follows the rows, with as little made anew as can be.
class tst_RowsModel : public QObject
{
    Q_OBJECT

    // What a view would have drawn, from the signals alone.
    struct View
    {
        // Reads an inserted row back while the signal is handled, so the model has to hold the new
        // data by then. The handlers keep a pointer to this View, which must not move while the
        // model changes.
        explicit View(RowsModel &model)
        {
            const auto at = [&model](int i) { return model.data(model.index(i), Qt::UserRole).value<Row>(); };
            connect(&model, &RowsModel::rowsInserted, &model,
                    [=, this](const QModelIndex &, int first, int last) {
                        for (int i = first; i <= last; ++i)
                            drawn.insert(i, at(i));
                        made += last - first + 1;
                    });
            connect(&model, &RowsModel::rowsRemoved, &model,
                    [this](const QModelIndex &, int first, int last) {
                        drawn.remove(first, last - first + 1);
                        gone += last - first + 1;
                    });
            // Takes in the first index alone, so the model has to announce changed rows one by
            // one.
            connect(&model, &RowsModel::dataChanged, &model, [=, this](const QModelIndex &index) {
                drawn[index.row()] = at(index.row());
                ++changed;
            });
        }
        QList<Row> drawn;
        int made = 0;
        int gone = 0;
        int changed = 0;
    };

    static QList<Row> rows(const QString &ids)
    {
        QList<Row> rows;
        for (const QChar id : ids)
            rows.append({id.unicode(), 0});
        return rows;
    }

private Q_SLOTS:
    void makesOnlyWhatIsNew_data()
    {
        QTest::addColumn<QString>("before");
        QTest::addColumn<QString>("after");
        QTest::addColumn<QList<int>>("madeGoneChanged");
        // The numbers are rows inserted, removed and changed. Other rows in the same places are
        // changes, not new ones: from abc to x, one is reused and two go. A move counts as one
        // removed and one inserted.
        QTest::newRow("one less") << "abcd"
                                  << "acd" << QList{0, 1, 0};
        QTest::newRow("one more") << "acd"
                                  << "abcd" << QList{1, 0, 0};
        QTest::newRow("all others") << "abc"
                                    << "xyz" << QList{0, 0, 3};
        QTest::newRow("fewer others") << "abc"
                                      << "x" << QList{0, 2, 1};
        QTest::newRow("another place") << "abc"
                                       << "cab" << QList{1, 1, 0};
    }
    void makesOnlyWhatIsNew()
    {
        QFETCH(QString, before);
        QFETCH(QString, after);
        Rows<Row> model("row");
        model.setRows(rows(before));
        View view(model);
        // The first rows were set before the view listened, so it is given them here and its
        // counters start at zero.
        view.drawn = model.rows();
        model.setRows(rows(after));
        QCOMPARE(view.drawn, rows(after));
        QTEST((QList{view.made, view.gone, view.changed}), "madeGoneChanged");
    }

    void showsWhatItWasGiven_data()
    {
        QTest::addColumn<bool>("keepsSpare");
        QTest::newRow("as long as its rows") << false;
        QTest::newRow("with spare places") << true;
    }
    void showsWhatItWasGiven()
    {
        QFETCH(bool, keepsSpare);
        Rows<Row> model("row", nullptr, keepsSpare);
        const QAbstractItemModelTester tester(&model, QAbstractItemModelTester::FailureReportingMode::Fatal);
        View view(model);
        QRandomGenerator random(7);
        for (int step = 0; step < 500; ++step) {
            QList<Row> now;
            for (int id = 0; id < 8; ++id) {
                // Each id comes in with a chance of one half, at a random place and with a value
                // from 0 to 2. The fixed seed repeats the same lists in each run.
                if (random.bounded(2))
                    now.insert(random.bounded(int(now.size()) + 1), {id, random.bounded(3)});
            }
            model.setRows(now);
            QCOMPARE(model.rows(), now);
            QCOMPARE(model.count(), int(now.size()));
            // With spare places the view may hold more than the present rows, so the beginning
            // alone is compared.
            QCOMPARE(view.drawn.first(now.size()), now);
            if (!keepsSpare)
                QCOMPARE(model.rowCount(), model.count());
        }
    }
};

QTEST_GUILESS_MAIN(tst_RowsModel)
#include "tst_RowsModel.moc"
