#include "../TovuKoviUIKit/Scene.h"
#include "HomeStage.h"

#include <QAccessible>

// What a screen reader finds: everything that can be pressed has a name, and says what it is and how it stands.
class TestSpoken : public QObject
{
    Q_OBJECT

    struct Heard
    {
        QAccessible::Role role;
        QString name;
        QString description;
        QAccessible::State state;
    };

    static void listen(QAccessibleInterface *place, QList<Heard> &heard)
    {
        if (!place || !place->isValid() || place->state().invisible)
            return;
        heard.append({place->role(), place->text(QAccessible::Name), place->text(QAccessible::Description),
                      place->state()});
        for (int i = 0; i < place->childCount(); ++i)
            listen(place->child(i), heard);
    }
    static QList<Heard> listen(QQuickWindow *window)
    {
        QList<Heard> heard;
        listen(QAccessible::queryAccessibleInterface(window), heard);
        return heard;
    }
    static QStringList nameless(const QList<Heard> &heard)
    {
        QStringList found;
        for (const Heard &one : heard) {
            const bool canBePressed = one.role == QAccessible::Button || one.role == QAccessible::CheckBox ||
                                      one.role == QAccessible::PageTab || one.role == QAccessible::RadioButton ||
                                      one.role == QAccessible::ButtonMenu || one.role == QAccessible::Dialog;
            if ((canBePressed && one.name.isEmpty()) || (one.name + one.description).contains(QLatin1String("0x")) ||
                (one.name + one.description).contains(QLatin1String("undefined")))
                found.append(QStringLiteral("%1 \"%2\" \"%3\"").arg(one.role).arg(one.name, one.description));
        }
        return found;
    }

private Q_SLOTS:
    void homeSaysWhatItHolds()
    {
        HomeStage stage;
        QVERIFY(stage.diary.add(stage.food(QStringLiteral("Soup"), 300)));
        Scene scene(R"(import Nomivo.Home
            HomeCoordinatorView { Component.onCompleted: Motion.reduced = true })",
                    {393, 852});
        QAccessible::setActive(true);
        const auto says = [&](QAccessible::Role role, const QString &part) {
            const QList<Heard> heard = listen(scene.window());
            return std::any_of(heard.begin(), heard.end(), [&](const Heard &one) {
                return one.role == role && one.name.contains(part);
            });
        };
        QTRY_VERIFY(says(QAccessible::Heading, QStringLiteral("Lunch, 300")));
        QTRY_VERIFY(says(QAccessible::Button, QStringLiteral("Calories left, 1,661")));
        QTRY_VERIFY2(nameless(listen(scene.window())).isEmpty(),
                     qPrintable(nameless(listen(scene.window())).join(QLatin1Char('\n'))));
    }

    void controlsSayHowTheyStand()
    {
        Scene scene(R"(Column {
            AppSwitch { text: "Tray"; on: true }
            Segments { options: ["Day", "Week"]; currentIndex: 1; name: "Range" }
            FavoriteButton { text: "Favourite"; on: true }
        })",
                    {393, 400});
        QAccessible::setActive(true);
        const auto state = [&](QAccessible::Role role, const QString &name) -> QAccessible::State {
            for (const Heard &one : listen(scene.window())) {
                if (one.role == role && one.name == name)
                    return one.state;
            }
            return {};
        };
        QTRY_VERIFY(state(QAccessible::CheckBox, QStringLiteral("Tray")).checked);
        QTRY_VERIFY(state(QAccessible::CheckBox, QStringLiteral("Favourite")).checked);
        QTRY_VERIFY(state(QAccessible::PageTab, QStringLiteral("Week")).selected);
        QVERIFY(!state(QAccessible::PageTab, QStringLiteral("Day")).selected);
    }
};

QTEST_MAIN(TestSpoken)
#include "tst_Spoken.moc"
