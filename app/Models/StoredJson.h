/*
 * Keeps a whole list in one text column, as compact JSON. An element type takes part by having a
 * readJson and a toJson; lists of it then get an array form and a Stored specialization from the
 * templates here.
 */
#pragma once

#include "TovuUtils/Json.h"
#include "system/Storage/Record.h"

#include <QJsonDocument>

// Lists that belong to one record are stored inside its row, as JSON.
inline QJsonValue toJson(const QString &text)
{
    return text;
}

inline QJsonValue toJson(int number)
{
    return number;
}

// Checked where a list is used, so a type that lacks either function is not taken for a storable
// element.
template<class T>
concept JsonListElement = requires(const JsonNode &node, T &value, const T &constant) {
    readJson(node, value);
    QJsonValue(toJson(constant));
};

template<JsonListElement T>
QJsonArray toJson(const QList<T> &list)
{
    QJsonArray array;
    for (const T &value : list)
        array.append(toJson(value));
    return array;
}

template<JsonListElement T>
struct Stored<QList<T>>
{
    static constexpr const char *type = "TEXT";
    static void bind(SQLite::Statement &statement, int index, const QList<T> &value)
    {
        statement.bind(index, QJsonDocument(toJson(value)).toJson(QJsonDocument::Compact).toStdString());
    }
    static bool read(const SQLite::Column &column, QList<T> &value)
    {
        // The caller's list is replaced only when the whole text decodes; otherwise it stays as it
        // was and false is returned.
        auto list = Json::decode<QList<T>>(QByteArray(column.getText(), column.getBytes()));
        if (list)
            value = std::move(*list);
        return list.has_value();
    }
};
