#pragma once

#include "FoodTable.h"

// The service spells every value as a text. Searches hold thousands of them, so they are written straight
// down.
class JsonText
{
public:
    void raw(const char *text) { m_text += text; }
    void add(const char *key, const QString &value);
    void add(const char *key, double value, int decimals = 3);
    QByteArray take() { return std::move(m_text); }

private:
    void begin(const char *key);

    QByteArray m_text;
};

// A food as the service describes it: servings and all that is known of what is in them.
void writeFood(JsonText &json, const FoodTable::Food &food, bool french);
