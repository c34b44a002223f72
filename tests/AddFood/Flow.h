#pragma once

#include "tests/Stage/Stage.h"

#include "backend/Server/LocalBackend.h"

// The add-food flow in a sheet over an empty page, and what is behind it.
class Flow : public Stage
{
public:
    // Of an AddFoodCoordinatorView: a day in the past makes sure that it isn't today by accident.
    static constexpr auto lunchOfYesterday = "StraightToMeal; mealType: 1; day: new Date(2026, 5, 16)";

    // first: by what the first page is known.
    explicit Flow(const QByteArray &behavior = lunchOfYesterday, const QString &first = searchField)
    {
        begin(behavior, first);
    }
    static inline const QString searchField = QStringLiteral("searchField");

    void begin(const QByteArray &behavior = lunchOfYesterday, const QString &first = searchField)
    {
        show(R"(import Nomivo.AddFood
            import Nomivo.Views
            Item {
                property int closings: 0
                Sheet {
                    kind: Sheet.Large
                    onClosed: ++parent.closings
                    Component.onCompleted: open()
                    AddFoodCoordinatorView { origin: "home"; behavior: AddFoodBehavior.)" +
             behavior + R"( }
                }
                ToastHost { }
            })");
        await(first);
    }
    int closings() const { return root()->property("closings").toInt(); }

    // Types an amount, or takes the usual one.
    void choose(const QString &amount = {})
    {
        await("quantityEditor");
        type(amount);
        press(Qt::Key_Return);
        awaitEnd("quantityEditor");
    }

    std::vector<RMTrackedFood> lunch(const QDate &day = today.addDays(-1)) const
    {
        return diary().foods(day, MealType::lunch).value();
    }

    // The one that the flow asks; it can be disturbed, and taken away.
    std::unique_ptr<LocalBackend> backend = LocalBackend::startForThisProcess({});
    int searches() const { return backend->disturbances().requests(searchPath); }
    static inline const QString searchPath = QStringLiteral("/rest/server.api");
};
