/*
 * Sets up the managers behind food records on a temporary home folder and a local backend, and
 * finds shown items by their text. Members are constructed in the order of their declaration, and
 * later ones are given earlier ones: user takes data and health, diary takes user, drafts takes
 * diary. Moving one above what it takes would hand it an object that doesn't exist yet.
 */
#pragma once

#include "Managers/DraftedFoodManager.h"
#include "Managers/UserManager.h"
#include "Services/FoodDatabase/NutritionInfosManager.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "TovuKoviUIKit/Popups/ToastQueue.h"
#include "TovuUtils/Texts.h"
#include "TovuUtils/UserLocale.h"
#include "backend/Server/LocalBackend.h"
#include "system/Health/LocalHealthStore.h"

#include <QQuickItem>
#include <QQuickWindow>
#include <QTemporaryDir>

// Everything that adding a food needs, as the application runs it, in a home folder of its own. It is noon.
class Kitchen
{
    // Has to stay the first member: the folder, locale and clock are then set before the others
    // are made, and the clock is reset after they are gone.
    struct Home : QTemporaryDir
    {
        Home()
        {
            qputenv("NOMIVO_HOME", path().toUtf8());
            UserLocale::set(QLocale(QStringLiteral("en_US")));
            Texts::install();
            // The clock runs on from here, so two readings in one test may differ.
            Clock::shared().set(QDateTime(QDate(2026, 3, 28), QTime(12, 30)), true);
        }
        ~Home() { Clock::shared().reset(); }
    } m_home;

public:
    std::unique_ptr<LocalBackend> backend = LocalBackend::startForThisProcess({});
    DataPersistenceManager records;
    LocalHealthStore healthStore{QStringLiteral("test")};
    HealthKitManager health{records, healthStore};
    ToastQueue toasts{nullptr};
    std::unique_ptr<DataManager> data = DataManager::open().value();
    UserManager user{*data, health};
    TrackedFoodManager diary{*data, health, user};
    DraftedFoodManager drafts{*data, diary};
    NutritionInfosManager foods{FoodDatabaseConfiguration::fromSettings()};

    int searches() const { return backend->disturbances().requests(QStringLiteral("/rest/server.api")); }

    void eat(const char *name, const char *id, double calories, double servings = 1)
    {
        RMTrackedFood food;
        food.name = QString::fromUtf8(name);
        food.foodId = QString::fromLatin1(id);
        food.measurementDescription = QStringLiteral("piece");
        food.servingAmount = 80;
        food.calories = calories;
        food.servingMultiplier = servings;
        // March 27 by the set clock, while lunch() without an argument asks for March 28.
        food.date = Clock::today().addDays(-1).startOfDay();
        if (!diary.add(food))
            qFatal("The diary takes nothing.");
    }
    QList<RMTrackedFood> lunch(const QDate &day = Clock::today()) const
    {
        const auto eaten = diary.foods(day, MealType::lunch).value();
        return QList<RMTrackedFood>(eaten.begin(), eaten.end());
    }
};

// The item that shows this text somewhere below the other one.
inline QQuickItem *shown(QQuickItem *root, const QString &text)
{
    QList<QQuickItem *> items{root};
    // Goes level by level through a list that grows meanwhile, so the match nearest to the root
    // wins. An index survives append(), which an iterator might not.
    for (qsizetype i = 0; i < items.size(); ++i) {
        if (items.at(i)->property("text") == text)
            return items.at(i);
        for (QQuickItem *child : items.at(i)->childItems()) {
            // A hidden item hides everything below it from the search; the root's own visibility
            // isn't checked.
            if (child->isVisible())
                items.append(child);
        }
    }
    return nullptr;
}

// Anywhere in the window, sheets included.
inline QQuickItem *shown(QQuickWindow *window, const QString &text)
{
    return shown(window->contentItem(), text);
}
