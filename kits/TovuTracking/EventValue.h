#pragma once

#include <QJsonArray>
#include <QJsonObject>
#include <QJsonValue>
#include <QString>
#include <type_traits>
#include <utility>

// Turns what an event or a user property holds into a plain value, at every depth. An enumeration is sent as
// its rawText(), a struct with parameters() as an object. An absent optional is undefined, and QJsonObject
// leaves that out.
template<class T>
QJsonValue eventValue(const T &value)
{
    if constexpr (std::is_same_v<T, QJsonValue> || std::is_same_v<T, QJsonObject> ||
                  std::is_same_v<T, bool>) {
        return value;
    } else if constexpr (requires { value.parameters(); }) {
        return value.parameters();
    } else if constexpr (requires { value.has_value(); }) {
        return value ? eventValue(*value) : QJsonValue(QJsonValue::Undefined);
    } else if constexpr (std::is_enum_v<T>) {
        return rawText(value);
    } else if constexpr (std::is_integral_v<T>) {
        // Numbers that only fit without a sign go as a real one.
        return std::in_range<qint64>(value) ? QJsonValue(qint64(value)) : QJsonValue(double(value));
    } else if constexpr (std::is_floating_point_v<T>) {
        return double(value);
    } else if constexpr (std::is_convertible_v<const T &, QString>) {
        return QString(value);
    } else {
        QJsonArray array;
        for (const auto &element : value)
            array.append(eventValue(element));
        return array;
    }
}
