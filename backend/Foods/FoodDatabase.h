/*
 * Loads the table, the search and the meal reader when they are first asked for, and drops all
 * three after two minutes without a call. Each is built from the ones before, so meals() goes
 * through search() and search() through table(), where keep() starts the timer anew. The
 * references hold only until the timer fires in the event loop: ask again for each task instead of
 * storing them.
 */
#pragma once

#include "FoodSearch.h"
#include "FoodTable.h"
#include "backend/Meals/MealReader.h"

#include <QTimer>
#include <memory>

// The foods and their search: some ten megabytes, which are there while somebody looks for foods and a little
// longer. For one thread with an event loop.
class FoodDatabase
{
public:
    explicit FoodDatabase(const QString &folder) : m_folder(folder) {}

    const FoodTable &table()
    {
        keep();
        if (!m_table)
            m_table = std::make_unique<FoodTable>(m_folder);
        return *m_table;
    }
    const FoodSearch &search()
    {
        const FoodTable &foods = table();
        if (!m_search)
            m_search = std::make_unique<FoodSearch>(foods, m_folder);
        return *m_search;
    }
    const MealReader &meals()
    {
        const FoodSearch &words = search();
        if (!m_meals)
            m_meals = std::make_unique<MealReader>(*m_table, words, m_folder);
        return *m_meals;
    }

private:
    void keep()
    {
        if (!m_unused) {
            // Made at the first use, so the timer belongs to the thread that asks for foods.
            m_unused = std::make_unique<QTimer>();
            m_unused->setSingleShot(true);
            m_unused->setInterval(std::chrono::minutes(2));
            m_unused->callOnTimeout([this] {
                // In reverse order of building, as the later ones were made from the earlier.
                m_meals.reset();
                m_search.reset();
                m_table.reset();
            });
        }
        m_unused->start();
    }

    QString m_folder;
    std::unique_ptr<FoodTable> m_table;
    std::unique_ptr<FoodSearch> m_search;
    std::unique_ptr<MealReader> m_meals;
    std::unique_ptr<QTimer> m_unused;
};
