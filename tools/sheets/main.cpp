#include "tests/Stage/Looks.h"
#include "tests/Stage/Stage.h"
#include "tests/Stage/Ways.h"

#include "Models/MockMode.h"
#include "system/Storage/Settings.h"

#include <QDir>
#include <QPainter>
#include <QTest>

// Walks through the application in windows of several kinds and draws what it passes side by side:
//
//     NOMIVO_SHOTS=folder tests/isolated --display build/tools/sheets/sheets [everyDay:home]
//
// NOMIVO_LOOK=wide-dark leaves out the others; NOMIVO_EACH=1 also keeps each picture.
class Sheets : public QObject
{
    Q_OBJECT

    struct Picture
    {
        QString name;
        QImage image;
    };
    QList<Picture> m_pictures;

    void take(const Stage &stage, const QString &name)
    {
        if (!name.startsWith(u'?')) // only waited for
            m_pictures.append({name, Looks::picture(stage.window())});
    }

    // All that was taken, in rows of a sheet that fits on a screen.
    void paint(const QString &name)
    {
        if (m_pictures.isEmpty())
            return;
        const QString folder = qEnvironmentVariable("NOMIVO_SHOTS", ".") + u'/';
        QDir().mkpath(folder);
        if (qEnvironmentVariableIsSet("NOMIVO_EACH")) {
            for (int i = 0; i < m_pictures.size(); ++i)
                m_pictures[i].image.save(
                    QStringLiteral("%1%2-%3.png").arg(folder, name).arg(i, 2, 10, QChar(u'0')));
        }
        constexpr int width = 1920;
        constexpr int gap = 12;
        constexpr int caption = 20;
        const QSize window = m_pictures.constFirst().image.size();
        const int columns = window.width() > window.height() ? 3 : 6;
        const int rows = int(m_pictures.size() + columns - 1) / columns;
        const QSize cell = window.scaled((width - gap) / columns - gap, 10'000, Qt::KeepAspectRatio);
        QImage sheet(width, gap + rows * (cell.height() + caption + gap), QImage::Format_RGB32);
        sheet.fill(Qt::gray);
        QPainter painter(&sheet);
        for (int i = 0; i < m_pictures.size(); ++i) {
            const QPoint place(gap + i % columns * (cell.width() + gap),
                               gap + i / columns * (cell.height() + caption + gap));
            painter.drawText(QRect(place, QSize(cell.width(), caption)), Qt::AlignVCenter,
                             m_pictures[i].name);
            painter.drawImage(
                place + QPoint(0, caption),
                m_pictures[i].image.scaled(cell, Qt::KeepAspectRatio, Qt::SmoothTransformation));
        }
        painter.end();
        sheet.save(folder + name + QStringLiteral(".png"));
        m_pictures.clear();
    }

    // The same in a window of each kind.
    void draw(const StageSetting &setting, const std::function<void(Stage &, const QSize &)> &walk)
    {
        const QString asked = qEnvironmentVariable("NOMIVO_LOOK");
        for (const auto &[kind, size] :
             {std::pair("narrow", QSize(393, 852)), std::pair("small", QSize(360, 640)),
              std::pair("wide", QSize(1280, 860))}) {
            for (const char *appearance : {"light", "dark"}) {
                const QString look = QString::fromLatin1(kind) + u'-' + QString::fromLatin1(appearance);
                if (!look.contains(asked))
                    continue;
                Stage stage(setting);
                Settings::shared().set("appearance", appearance);
                walk(stage, size);
                paint(look + u'-' + QString::fromUtf8(QTest::currentDataTag()));
            }
        }
    }
    auto looker(const Stage &stage)
    {
        return [this, &stage](const QString &step) { take(stage, step); };
    }

private Q_SLOTS:
    void everyDay_data() { Ways::all(); }
    void everyDay()
    {
        QFETCH(QString, way);
        const Ways::Surroundings around(way);
        draw(around.setting, [&](Stage &stage, const QSize &size) {
            stage.open(size);
            Ways::walk(stage, way, looker(stage));
        });
    }

    void rare_data()
    {
        QTest::addColumn<QString>("profile");
        QTest::addColumn<QDate>("day");
        QTest::addColumn<QString>("way");
        const QDate today = Stage::today;
        QTest::newRow("new") << "" << today
                             << "plus describeFood < plus takePhoto < plus scanBarcode < plus searchFood "
                                "searchTabs/segment[1] < profileTab openWeight < nutritionCard < stepsCard";
        QTest::newRow("new-recipes") << "" << today
                                     << "recipesTab favoriteRecipes < openMealPlan changeProgram program[1] "
                                        "currentProgram < plannedMeal";
        QTest::newRow("recap") << "S1" << today
                               << "recapCard startRecap nextPage nextPage nextPage nextPage nextPage "
                                  "nextPage nextPage nextPage nextPage";
        QTest::newRow("advent") << "" << QDate(2026, 12, 3) << "adventBanner letsGo allDays";
    }
    void rare()
    {
        QFETCH(QString, profile);
        QFETCH(QDate, day);
        QFETCH(QString, way);
        draw({.profile = profile, .now = QDateTime(day, QTime(12, 0))}, [&](Stage &stage, const QSize &size) {
            stage.open(size);
            Ways::walk(stage, way, looker(stage));
        });
    }

    void start_data()
    {
        QTest::addColumn<bool>("asks");
        QTest::newRow("questions") << true;
        QTest::newRow("stories") << false;
    }
    void start()
    {
        QFETCH(bool, asks);
        draw({.isFirstStart = asks}, [&](Stage &stage, const QSize &size) {
            (asks ? Ways::questions : Ways::stories)(stage, size, looker(stage));
        });
    }

    // The picture of the README: a good day in the early evening.
    void readme()
    {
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
        stage.open({1120, 620});
        Looks::draw(stage.window(), "home");
    }
};

QTEST_MAIN(Sheets)
#include "main.moc"
