/*
 * Each row that draw_data() lists becomes one sheet: draw() leads a staged application through one
 * way at one window size and appearance, collects pictures in m_pictures, and paint() lays them
 * out in a grid. readme() stands apart: it fills a diary, opens a larger window and draws single
 * pages without a sheet.
 */
#include "tests/Stage/Looks.h"
#include "tests/Stage/Stage.h"
#include "tests/Stage/Ways.h"

#include "DesignSystem/Layout/WindowPosture.h"
#include "Models/MockMode.h"
#include "system/Storage/Settings.h"

#include <QDir>
#include <QPainter>
#include <QTest>

// Walks through the application in windows of several kinds, light and dark, and draws what it passes side by
// side. ./look runs each sheet as a program of its own.
class Sheets : public QObject
{
    Q_OBJECT

    struct Picture
    {
        QString name;
        QImage image;
    };
    // Filled in the order of the walk and not emptied between rows, so a process should draw one
    // row; a second would show the first one's pictures too.
    QList<Picture> m_pictures;

    // All that was taken, in rows of a sheet that fits on a screen.
    void paint(const QString &name)
    {
        QVERIFY(!m_pictures.isEmpty());
        constexpr int width = 1920;
        constexpr int gap = 12;
        constexpr int caption = 20;
        // The first picture sets the columns and the cell for the whole sheet.
        const QSize window = m_pictures.constFirst().image.size();
        const int columns = WindowPosture::isWide(window) ? 3 : 6;
        // Rounds up, so a part-filled row still gets its height: 7 pictures in 3 columns make (7 +
        // 2) / 3 = 3 rows.
        const int rows = int(m_pictures.size() + columns - 1) / columns;
        // The height of 10'000 is only a bound too large to matter, so the width decides. With 3
        // columns a cell is 1908 / 3 - 12 = 624 wide, and a 1280 by 860 window becomes about 419
        // high.
        const QSize cell = window.scaled((width - gap) / columns - gap, 10'000, Qt::KeepAspectRatio);
        QImage sheet(width, gap + rows * (cell.height() + caption + gap), QImage::Format_RGB32);
        sheet.fill(Qt::gray);
        QPainter painter(&sheet);
        for (int i = 0; i < m_pictures.size(); ++i) {
            // Fills row by row: with 3 columns, i = 4 is column 1 of row 1, so x is 12 + 636 =
            // 648.
            const QPoint place(gap + i % columns * (cell.width() + gap),
                               gap + i / columns * (cell.height() + caption + gap));
            painter.drawText(QRect(place, QSize(cell.width(), caption)), Qt::AlignVCenter,
                             m_pictures[i].name);
            painter.drawImage(
                place + QPoint(0, caption),
                m_pictures[i].image.scaled(cell, Qt::KeepAspectRatio, Qt::SmoothTransformation));
        }
        // Painting must be finished before the image is handed on.
        painter.end();
        Looks::keep(sheet, name);
    }

private Q_SLOTS:
    void draw_data()
    {
        QTest::addColumn<QString>("way");
        QTest::addColumn<QSize>("size");
        QTest::addColumn<QString>("appearance");
        const std::pair<const char *, QSize> kinds[]{
            {"narrow", {393, 852}}, {"small", {360, 640}}, {"half", {960, 1040}}, {"wide", {1280, 860}}};
        // The longest first, so that at the end nobody waits for one of them.
        QList<Ways::Way> ways{{"questions", {}}, {"stories", {}}};
        ways += Ways::list();
        for (const auto &[name, steps] : ways) {
            for (const auto &[kind, size] : kinds) {
                // Ways marked this way get no rows for windows that aren't wide.
                if (steps.startsWith(u"@wide") && !WindowPosture::isWide(size))
                    continue;
                // Empty steps pass the name itself as the way, which is how draw() recognises
                // "questions" and "stories".
                for (const char *appearance : {"light", "dark"})
                    QTest::addRow("%s-%s-%s", QByteArray(name).replace(' ', '-').constData(), kind,
                                  appearance)
                        << (steps.isEmpty() ? QString::fromLatin1(name) : steps) << size
                        << QString::fromLatin1(appearance);
            }
        }
    }
    void draw()
    {
        QFETCH(QString, way);
        QFETCH(QSize, size);
        QFETCH(QString, appearance);
        const Ways::Surroundings around(way);
        const bool isStart = way == u"questions" || way == u"stories";
        Stage stage(isStart ? StageSetting{.isFirstStart = true} : around.setting);
        // Set before either branch below starts its walk, so the first picture already has it.
        Settings::shared().set("appearance", appearance);
        const auto take = [&](const QString &name) {
            const QImage picture = Looks::picture(stage.window());
            const bool isWaited = name.startsWith(u'?'); // for what a step, or Return, has opened
            // A name with a question mark adds a picture only if the window has changed since the
            // last one. It can't come first, as constLast() needs a picture to compare with.
            if (!isWaited || m_pictures.constLast().image != picture)
                m_pictures.append({isWaited ? name.sliced(1) : name, picture});
        };
        if (isStart) {
            (way == u"questions" ? Ways::questions : Ways::stories)(stage, size, take);
        } else {
            stage.open(size);
            Ways::walk(stage, way, take);
        }
        paint(QString::fromUtf8(QTest::currentDataTag()));
    }

    // The pictures of the README and of software centres: a good day in the early evening.
    void readme()
    {
        // A fixed day and time keep the pictures from depending on when they are drawn.
        Stage stage({.profile = "S1", .now = QDateTime(Stage::today, QTime(18, 20))});
        const auto eat = [&stage](MealType meal, const char *name, double calories) {
            RMTrackedFood food = Stage::food(QString::fromLatin1(name), calories, meal);
            food.measurementDescription = QStringLiteral("serving");
            food.servingAmount = 1;
            QVERIFY(stage.diary().add(food));
        };
        eat(MealType::breakfast, "Oatmeal", 240);
        eat(MealType::breakfast, "Blueberries", 60);
        eat(MealType::breakfast, "Cappuccino", 90);
        eat(MealType::snack, "Apple", 95);
        MockMode::activeProfileID.clear(); // no signs for testers
        stage.open({1600, 900});
        stage.click(QStringLiteral("gotIt")); // what is new
        Looks::draw(stage.window(), "home");
        // The page name serves twice: "recipes" clicks "recipesTab" and names the picture.
        for (const QString &page : {QStringLiteral("recipes"), QStringLiteral("profile")}) {
            stage.click(page + QStringLiteral("Tab"));
            Looks::draw(stage.window(), page);
        }
    }
};

QTEST_MAIN(Sheets)
#include "main.moc"
