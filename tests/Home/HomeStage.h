/*
 * Sets up the managers behind home at a fixed noon, with cleared settings and American English.
 * The base class gets the time and brings the records and the health data, on which the members
 * here are built in turn. Entries made by food() are meant for the diary.
 */
#pragma once

#include "../HealthStage.h"

#include "Managers/TrackedFoodManager.h"
#include "Managers/UserManager.h"
#include "TovuKoviKit/Goals/GoalsManager.h"
#include "TovuKoviUIKit/Popups/ToastQueue.h"
#include "TovuUtils/Texts.h"
#include "system/Storage/Settings.h"

// Everything behind home, for an American of today, the 17 June 2026. Records live in memory, or in files of
// a folder of their own.
class HomeStage : public HealthStage
{
    // What has to be there before the health data.
    static QDateTime noonAmongAmericans()
    {
        // This runs while the argument for HealthStage is worked out, so before the base and the
        // members exist. Settings are shared by the process, and keys of an earlier stage would
        // carry over.
        Settings::useMemory();
        for (const QString &key : Settings::shared().keys())
            Settings::shared().remove(key);
        UserLocale::set(QLocale(QLocale::English, QLocale::UnitedStates));
        Texts::install(QStringLiteral("en"));
        return {today, QTime(12, 0)};
    }

public:
    static inline const QDate today{2026, 6, 17};

    explicit HomeStage(bool inFiles = false)
        : HealthStage(noonAmongAmericans(), {}, !inFiles),
          data(DataManager::open(inFiles ? QString() : QStringLiteral("stage")).value())
    {
    }

    RMTrackedFood food(const QString &name, double calories, MealType meal = MealType::lunch,
                       const QDate &day = today) const
    {
        RMTrackedFood food;
        food.foodId = name;
        food.name = name;
        food.mealType = meal;
        food.date = day.startOfDay();
        food.calories = calories;
        // Protein, carbs and fat give 30, 40 and 30 percent of the energy, at 4, 4 and 9 Cal a
        // gram: 300 Cal make 22.5 g, 30 g and 10 g.
        food.protein = calories * 0.3 / 4;
        food.carbs = calories * 0.4 / 4;
        food.fat = calories * 0.3 / 9;
        food.measurementDescription = QStringLiteral("g");
        food.servingAmount = 100;
        return food;
    }

    GoalsManager goals{records, health};
    // Members are built in this order: user needs the data, and diary needs both.
    std::unique_ptr<DataManager> data;
    UserManager user{*data, health};
    TrackedFoodManager diary{*data, health, user};
    ToastQueue toasts{nullptr};
};
