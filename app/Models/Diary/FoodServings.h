#pragma once

#include "Models/Foods/FoodServing.h"

#include "system/Storage/Record.h"

// The servings that a kept food offers. They stay as they are stored until someone asks for them: a day's
// list of foods never does.
class FoodServings
{
public:
    FoodServings() = default;
    FoodServings(const QList<FoodServing> &servings);

    QList<FoodServing> list() const;
    const QByteArray &json() const { return m_json; }
    bool isEmpty() const { return m_json.isEmpty(); }
    // Millilitres, as for a drink.
    bool areVolumes() const { return m_json.contains("\"servingUnit\":\"ml\""); }

    bool operator==(const FoodServings &) const = default;

private:
    friend struct Stored<FoodServings>;
    QByteArray m_json;
};

template<>
struct Stored<FoodServings>
{
    static constexpr const char *type = "TEXT";
    static void bind(SQLite::Statement &statement, int index, const FoodServings &value)
    {
        statement.bind(index, value.m_json.toStdString());
    }
    static bool read(const SQLite::Column &column, FoodServings &value)
    {
        value.m_json = QByteArray(column.getText(), column.getBytes());
        return true;
    }
};
