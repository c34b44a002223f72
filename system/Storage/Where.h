#pragma once

#include <QDateTime>
#include <QString>
#include <optional>
#include <string>
#include <variant>
#include <vector>

// A value on its way into a statement; monostate is NULL.
using SqlValue = std::variant<std::monostate, qint64, double, std::string>;

// Moments are stored as text in UTC with milliseconds, so that they sort and compare as they are.
namespace SqlDate {
std::string toText(const QDateTime &moment);
// An invalid date when the text has any other form.
QDateTime fromText(const char *text, int length);
} // namespace SqlDate

inline SqlValue sqlValue(std::nullopt_t)
{
    return {};
}
inline SqlValue sqlValue(bool value)
{
    return qint64(value);
}
inline SqlValue sqlValue(int value)
{
    return qint64(value);
}
inline SqlValue sqlValue(qint64 value)
{
    return value;
}
inline SqlValue sqlValue(double value)
{
    return value;
}
inline SqlValue sqlValue(const QString &value)
{
    return value.toStdString();
}
inline SqlValue sqlValue(const char *value)
{
    return std::string(value);
}
inline SqlValue sqlValue(const QDateTime &value)
{
    return SqlDate::toText(value);
}
template<class T>
SqlValue sqlValue(const std::optional<T> &value)
{
    return value ? sqlValue(*value) : SqlValue();
}

// What stands behind WHERE, with its values. The text comes from the code, never from outside.
struct Where
{
    std::string sql;
    std::vector<SqlValue> values;
};

// where("date >= ? AND date < ?", from, to)
template<class... Values>
Where where(std::string sql, const Values &...values)
{
    return {std::move(sql), {sqlValue(values)...}};
}

// Both conditions hold.
Where operator&&(const Where &one, const Where &other);

// The rows whose date lies in these days, both included: from the first midnight to before the last one's.
Where whereDays(const QDate &first, const QDate &last, const std::string &column = "date");
inline Where whereDay(const QDate &day, const std::string &column = "date")
{
    return whereDays(day, day, column);
}
