#pragma once

#include "../TovuKoviUIKit/Scene.h"
#include "Kitchen.h"

#include "TovuTracking/TrackingService.h"

class Recorder : public TovuTrackerBaseDescriptor
{
public:
    explicit Recorder(QStringList &heard) : m_heard(heard) {}
    void track(const QString &name, const std::optional<QJsonObject> &parameters) override
    {
        const QJsonObject values = parameters.value_or(QJsonObject());
        m_heard.append(name + QLatin1Char(' ') +
                       QString::fromUtf8(QJsonDocument(values).toJson(QJsonDocument::Compact)));
    }

private:
    QStringList &m_heard;
};

// The add-food flow in its sheet, with everything behind it as the application has it.
struct Flow : Kitchen
{
    QStringList events;
    TrackingService tracking;
    std::unique_ptr<Scene> scene;

    explicit Flow(const QByteArray &behavior = "StraightToMeal; mealType: 1; day: new Date(2026, 2, 27)")
    {
        tracking.addTracker(std::make_unique<Recorder>(events));
        open(behavior);
    }

    void open(const QByteArray &behavior)
    {
        scene = std::make_unique<Scene>(R"(import Nomivo.AddFood
            import Nomivo.Views
            Item {
                property int closings: 0
                Sheet {
                    objectName: "sheet"
                    kind: Sheet.Large
                    onClosed: ++parent.closings
                    AddFoodCoordinatorView { origin: "home"; behavior: AddFoodBehavior.)" +
                                        behavior + R"( }
                }
                ToastHost { }
            })");
        QVERIFY(QMetaObject::invokeMethod(scene->find<QObject>(QStringLiteral("sheet")), "open"));
        QTRY_VERIFY(show("Add food"));
        QTRY_COMPARE(scene->find<QObject>(QStringLiteral("sheet"))->property("phase").toInt(), 2);
    }

    QQuickItem *show(const char *text) const { return shown(scene->window(), QString::fromUtf8(text)); }
    // Once it has come to rest.
    void click(const char *text)
    {
        QPoint place(-1, -1);
        const auto rests = [&] {
            const QQuickItem *item = show(text);
            const QPoint before = std::exchange(place, item ? Scene::middle(item) : QPoint(-1, -1));
            return place == before && scene->window()->contentItem()->contains(place);
        };
        QTRY_VERIFY2(rests(), text);
        scene->click(place);
    }
    // Types an amount, or takes the usual one.
    void choose(const char *amount = "")
    {
        QTRY_VERIFY(show("Confirm the quantity"));
        scene->type(QString::fromLatin1(amount));
        scene->press(Qt::Key_Return);
        QTRY_VERIFY(!show("Confirm the quantity"));
    }
    int closings() const { return scene->root()->property("closings").toInt(); }
};
