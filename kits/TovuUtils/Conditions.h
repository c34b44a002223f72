#pragma once

#include "system/Storage/Record.h"

// Conditions on the members of a record type, for Records::select() and its like:
//
//     Records::select<Meal>(database, equals(&Meal::type, MealType::Lunch) && differs(&Meal::foodId,
//     std::nullopt))
//
// Column names come from the type's table and values are bound: nothing from outside becomes SQL.
template<class Record>
struct Condition
{
    Where where;

    operator const Where &() const { return where; }

    friend Condition operator&&(const Condition &left, const Condition &right)
    {
        return joined(left, " AND ", right);
    }
    friend Condition operator||(const Condition &left, const Condition &right)
    {
        return joined(left, " OR ", right);
    }
    friend Condition operator!(const Condition &condition)
    {
        // "IS NOT TRUE", since a comparison with an absent value is neither true nor false.
        return {{"(" + condition.where.sql + ") IS NOT TRUE", condition.where.values}};
    }

private:
    static Condition joined(const Condition &left, const char *word, const Condition &right)
    {
        Where both{"(" + left.where.sql + word + right.where.sql + ")", left.where.values};
        both.values.insert(both.values.end(), right.where.values.begin(), right.where.values.end());
        return {both};
    }
};

namespace Conditions {

template<class Record, class Member>
std::string columnName(Member Record::*member)
{
    std::string name;
    Records::forEachColumn<Record>([&]<class Value>(const Column<Record, Value> &column) {
        if constexpr (std::is_same_v<Value, Member>) {
            if (column.member == member)
                name = '"' + std::string(column.name) + '"';
        }
    });
    Q_ASSERT_X(!name.empty(), "Conditions", "the member is not stored");
    return name;
}

template<class Value>
SqlValue bound(const Value &value)
{
    if constexpr (Records::isOptional<Value>)
        return value ? bound(*value) : SqlValue();
    else if constexpr (std::is_enum_v<Value>)
        return sqlValue(qint64(value));
    else
        return sqlValue(value);
}

template<class Record, class Member, class Value>
Condition<Record> compared(Member Record::*member, const char *comparison, const Value &value)
{
    return {{columnName(member) + comparison, {bound(value)}}};
}

} // namespace Conditions

// "IS" also finds absent values, and what differs from a value may be absent.
template<class Record, class Member>
Condition<Record> equals(Member Record::*member, const std::type_identity_t<Member> &value)
{
    return Conditions::compared(member, " IS ?", value);
}

template<class Record, class Member>
Condition<Record> differs(Member Record::*member, const std::type_identity_t<Member> &value)
{
    return Conditions::compared(member, " IS NOT ?", value);
}

template<class Record, class Member>
Condition<Record> lessThan(Member Record::*member, const std::type_identity_t<Member> &value)
{
    return Conditions::compared(member, " < ?", value);
}

template<class Record, class Member>
Condition<Record> greaterThan(Member Record::*member, const std::type_identity_t<Member> &value)
{
    return Conditions::compared(member, " > ?", value);
}

template<class Record, class Member>
Condition<Record> atMost(Member Record::*member, const std::type_identity_t<Member> &value)
{
    return Conditions::compared(member, " <= ?", value);
}

template<class Record, class Member>
Condition<Record> atLeast(Member Record::*member, const std::type_identity_t<Member> &value)
{
    return Conditions::compared(member, " >= ?", value);
}

// The rows of a condition in the order of one member.
template<class Record, class Member>
Where sorted(const Condition<Record> &condition, Member Record::*member, bool ascending = true)
{
    return {condition.where.sql + " ORDER BY " + Conditions::columnName(member) + (ascending ? "" : " DESC"),
            condition.where.values};
}
