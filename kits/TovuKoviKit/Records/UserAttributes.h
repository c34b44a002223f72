#pragma once

#include "Values.h"

#include "system/Storage/Record.h"

// The person: one row, whose every answer may be missing. Absent ones read as an average by gender.
struct UserAttributes
{
    qint64 id = 1;
    QDateTime creationDate;
    std::optional<QString> name;
    std::optional<QDateTime> birthDate;
    std::optional<QString> gender;      // of a UserGender
    std::optional<double> height;       // centimetres
    std::optional<double> weight;       // kilograms
    std::optional<double> targetWeight; // kilograms
    // The weight of the day on which the target and its weeks were chosen, and that day. Older records lack
    // them.
    std::optional<double> startWeight;
    std::optional<QDateTime> startDate;
    std::optional<QString> activity; // of a UserActivity
    std::optional<QString> foodDiet; // of a UserFoodDiet

    // All that energy is reckoned from. Whoever finished the questionnaire has one.
    bool hasBody() const { return birthDate && height && weight; }
    double effectiveWeight() const;
    double effectiveTargetWeight() const;
    double effectiveHeight() const;
    // The way to the target is counted from here.
    void beginWay(const QDateTime &moment);
    void weigh(double kilograms, const QDate &day, bool isLatest = true);
    // Whether the target was chosen to weigh less, wherever the weight has gone since.
    bool aimsLower() const;

    std::optional<UserGender> userGender() const;
    UserGender genderOrDefault() const { return userGender().value_or(UserGender::nonBinary); }
    UserActivity userActivity() const;
    std::optional<UserFoodDiet> userFoodDiet() const;
    UserFoodDiet foodDietOrDefault() const { return userFoodDiet().value_or(UserFoodDiet::regular); }

    bool operator==(const UserAttributes &) const = default;
};

template<>
struct Table<UserAttributes>
{
    static constexpr const char *name = "userAttributes";
    static constexpr auto columns = together(
        Column("id", &UserAttributes::id, ColumnKind::PrimaryKey),
        // Declared as numbers, yet the moments in them are texts like everywhere.
        Column("creationDate", &UserAttributes::creationDate, ColumnKind::Plain, "REAL"),
        Column("name", &UserAttributes::name),
        Column("birthDate", &UserAttributes::birthDate, ColumnKind::Plain, "REAL"),
        Column("gender", &UserAttributes::gender), Column("height", &UserAttributes::height),
        Column("weight", &UserAttributes::weight), Column("targetWeight", &UserAttributes::targetWeight),
        Column("startWeight", &UserAttributes::startWeight),
        Column("startDate", &UserAttributes::startDate, ColumnKind::Added),
        Column("activity", &UserAttributes::activity), Column("foodDiet", &UserAttributes::foodDiet));
};
