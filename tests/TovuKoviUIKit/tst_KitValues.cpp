/*
 * Checks that the values of the kit can all be shown: it goes through the cases of each
 * enumeration and looks up the text, symbol, picture or colour that belongs to them. Fixed counts
 * accompany the lookups, so adding a case means updating the number here too. A few workouts and
 * origins are compared with exact values. The last test follows tracking events to a receiver that
 * comes and goes.
 */
#include "DesignSystem/Colors/ColorTable.h"
#include "DesignSystem/Symbols/Symbols.h"
#include "TovuKoviUIKit/Kit/KitImages.h"
#include "TovuKoviUIKit/Kit/Picture.h"
#include "TovuKoviUIKit/Kit/TrackingManager.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"

#include <QSet>
#include <QTest>
#include <QTranslator>

using namespace KoviKit;

// Everything the kit's values are shown with exists: texts in each language, symbols, pictures and colours.
class tst_KitValues : public QObject
{
    Q_OBJECT

    static QSet<QString> symbols()
    {
        QSet<QString> names;
        for (const Symbols::Symbol &entry : Symbols::all())
            names.insert(QLatin1String(entry.name));
        return names;
    }

    static void checkColor(const QString &name)
    {
        // A name beginning with # is a colour by itself. For the others black counts as not found,
        // so a table entry of plain black would fail as well. QVERIFY2 leaves just this helper,
        // and the caller's loop goes on to check the remaining names.
        QVERIFY2(name.startsWith(u'#') || ColorTable::named(name, false) != QColor(Qt::black),
                 qPrintable(name));
    }

private Q_SLOTS:
    void everyTextIsThere_data()
    {
        QTest::addColumn<QString>("language");
        QTest::newRow("English") << "en";
        QTest::newRow("French") << "fr";
    }
    void everyTextIsThere()
    {
        QFETCH(QString, language);
        QTranslator texts;
        QVERIFY(texts.load(QStringLiteral(":/texts/nomivo_%1.qm").arg(language)));
        // The translator has to be installed before the texts are fetched below. It is removed
        // again when it is destroyed at the end of the row, so the languages do not mix.
        QCoreApplication::installTranslator(&texts);
        QStringList names;
        // The vector settles which enumeration is meant, and that picks the right one among the
        // overloads of the text function.
        const auto add = [&names]<class Enum>(const std::vector<Enum> &values, QString (*text)(Enum)) {
            for (const Enum value : values)
                names.append(text(value));
        };
        add(allCases<WorkoutActivityType>(), localizedName);
        add(allCases<MealType>(), localizedName);
        add(allCases<GoalType>(), localizedTitle);
        add(allCases<UserGender>(), localizedName);
        names.append(localizedName(Workout::BundleActivityType::steps));
        // The numbers follow the order above: activities, meals, goals, genders and the single
        // steps type, 91 in all.
        QCOMPARE(names.size(), 76 + 4 + 7 + 3 + 1);
        for (const QString &name : names)
            QVERIFY2(!name.contains(u'.'), qPrintable(name));
    }

    void everyImageIsThere()
    {
        const QSet<QString> known = symbols();
        QStringList images;
        for (const WorkoutActivityType type : allCases<WorkoutActivityType>())
            images.append(icon(type));
        // Counted while the list holds nothing but workout icons. Types may share one, as
        // tinyVolley and volleyball do, so the set is what is measured.
        QCOMPARE(QSet<QString>(images.cbegin(), images.cend()).size(), 71);
        for (const MealType type : allCases<MealType>())
            QVERIFY2(!Picture::file(icon(type)).isEmpty(), qPrintable(icon(type)));
        for (const GoalType type : allCases<GoalType>())
            images.append(symbol(type));
        for (const UserGender gender : allCases<UserGender>())
            images.append(icon(gender));
        for (const QString &name : KitImages::names())
            images.append(KitImages::look(name).symbol);
        for (const QString &image : images)
            QVERIFY2(known.contains(image), qPrintable(image));
        QCOMPARE(KitImages::names().size(), 12 + 5);
    }

    void everyColourIsThere()
    {
        for (const GoalType type : allCases<GoalType>()) {
            // The goal colours come as bare names and are found in the table under their group.
            checkColor(QStringLiteral("Goals/") + goalColors(type).background);
            checkColor(QStringLiteral("Goals/") + goalColors(type).image);
        }
        for (const KoviApp app : allCases<KoviApp>())
            checkColor(colorName(app));
    }

    void looksOfWorkouts()
    {
        QCOMPARE(icon(WorkoutActivityType::play), QStringLiteral("Activity/Icon/high-intensity-training"));
        // This type has an icon of its own but borrows its gradient from the type for other
        // workouts.
        QCOMPARE(gradientColors(WorkoutActivityType::play), gradientColors(WorkoutActivityType::other));
        QCOMPARE(icon(WorkoutActivityType::tinyVolley), icon(WorkoutActivityType::volleyball));
        const WorkoutOrigin health = WorkoutOrigin::healthKit();
        // This origin has no name to show, yet it still needs a logo and a colour.
        QCOMPARE(name(health), QString());
        QCOMPARE(logo(health), QStringLiteral("Activity/Icon/other"));
        QCOMPARE(QColor(colorName(health)), QColor(0, 145, 241));
        QCOMPARE(name(WorkoutOrigin::koviApp(KoviApp::yoga)), QStringLiteral("Yoga"));
    }

    void eventsReachTheReceiverWhileItLives()
    {
        // Writes down what arrives: the activity for an event, "name=value" for a property that is
        // set, and the bare name for one that is unset.
        struct Receiver : TovuKoviUIKitTrackingDelegate
        {
            explicit Receiver(QStringList &heard) : log(heard) {}
            void track(TovuKoviUIKitEvent, const QVariantMap &properties) override
            {
                log.append(properties.value(QStringLiteral("activity type")).toString());
            }
            void setUserProperty(const QVariant &value, TovuKoviUIKitUserProperty property) override
            {
                log.append(rawText(property) + u'=' + value.toString());
            }
            void unsetUserProperty(TovuKoviUIKitUserProperty property) override
            {
                log.append(rawText(property));
            }
            QStringList &log;
        };
        // Stands outside the block below because the receiver keeps a reference to it and the
        // result is read after the receiver is gone.
        QStringList heard;
        TrackingManager &manager = TrackingManager::shared();
        // Nobody listens yet, and the event is dropped: "early" must not turn up when a receiver
        // is set later.
        manager.track(TovuKoviUIKitEvent::addActivity,
                      {{QStringLiteral("activity type"), QStringLiteral("early")}});
        {
            Receiver receiver(heard);
            manager.setDelegate(&receiver);
            manager.track(TovuKoviUIKitEvent::addActivity,
                          {{QStringLiteral("activity type"), QStringLiteral("yoga")}});
            manager.setUserProperty(QStringLiteral("male"), TovuKoviUIKitUserProperty::gender);
        }
        // The receiver went away without being taken off the manager. The call has to reach
        // nobody, otherwise a third entry, "gender", would follow.
        manager.unsetUserProperty(TovuKoviUIKitUserProperty::gender);
        QCOMPARE(heard, QStringList({QStringLiteral("yoga"), QStringLiteral("gender=male")}));
    }
};

// No window is opened, and QColor works as a plain value without a GUI application.
QTEST_GUILESS_MAIN(tst_KitValues)
#include "tst_KitValues.moc"
