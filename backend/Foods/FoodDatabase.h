#pragma once

#include "FoodSearch.h"
#include "FoodTable.h"

#include <memory>

// The foods and their search, read when they are first needed. For one thread.
class FoodDatabase
{
public:
    explicit FoodDatabase(const QString &folder) : m_folder(folder) {}

    const FoodTable &table()
    {
        if (!m_table)
            m_table = std::make_unique<FoodTable>(m_folder);
        return *m_table;
    }
    const FoodSearch &search()
    {
        if (!m_search)
            m_search = std::make_unique<FoodSearch>(table(), m_folder + QStringLiteral("/words.tsv"));
        return *m_search;
    }

private:
    QString m_folder;
    std::unique_ptr<FoodTable> m_table;
    std::unique_ptr<FoodSearch> m_search;
};
