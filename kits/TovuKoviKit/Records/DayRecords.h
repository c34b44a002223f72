#pragma once

#include "Values.h"

#include "system/Storage/Record.h"

// The simple records of a day: plain values, one table each.

// Litres drunk, one row for each date.
struct Water
{
    QDateTime date;
    double volume = 0;

    DatabaseResult<> save() const;
    bool operator==(const Water &) const = default;
};

template<>
struct Table<Water>
{
    static constexpr const char *name = "water";
    static constexpr auto columns =
        together(Column("date", &Water::date, ColumnKind::PrimaryKey), Column("volume", &Water::volume));
};

// One weighing, in kilograms.
struct Weight
{
    QDateTime date;
    double weight = 0;

    DatabaseResult<> save() const;
    bool operator==(const Weight &) const = default;
};

template<>
struct Table<Weight>
{
    static constexpr const char *name = "weight";
    static constexpr auto columns =
        together(Column("date", &Weight::date, ColumnKind::PrimaryKey), Column("weight", &Weight::weight));
};

struct Mindfulness
{
    QDateTime date;
    double sessionsCount = 0;

    DatabaseResult<> save() const;
    static DatabaseResult<std::optional<Mindfulness>> fetch(const QDate &day);
    static DatabaseResult<std::vector<Mindfulness>> fetch(const QDate &from, const QDate &to);
    bool operator==(const Mindfulness &) const = default;
};

template<>
struct Table<Mindfulness>
{
    static constexpr const char *name = "mindfulness";
    static constexpr auto columns = together(Column("date", &Mindfulness::date, ColumnKind::PrimaryKey),
                                             Column("sessionsCount", &Mindfulness::sessionsCount));
};

// What one meal of a day adds up to; the food diary keeps it in step.
struct Meal
{
    QDateTime date;
    QString type;        // of a MealType
    double calories = 0; // kilocalories
    qint64 items = 0;

    Meal() = default;
    Meal(const QDateTime &moment, MealType meal) : date(moment), type(rawText(meal)) {}

    MealType mealType() const { return ::mealType(type); }

    // The rows of this meal on its day: two days that a flight made one have two.
    Where sameMeal() const;
    // Stores the figures as those of this meal on its day.
    DatabaseResult<> update() const;
    static DatabaseResult<std::optional<Meal>> fetch(MealType type, const QDate &day);
    // Both days included, oldest first.
    static DatabaseResult<std::vector<Meal>> fetch(const QDate &from, const QDate &to);
    bool operator==(const Meal &) const = default;
};

template<>
struct Table<Meal>
{
    static constexpr const char *name = "meals";
    static constexpr auto columns =
        together(Column("date", &Meal::date, ColumnKind::Indexed), Column("type", &Meal::type),
                 Column("calories", &Meal::calories), Column("items", &Meal::items));
};

// That an app of the family was used on a day.
struct AppUsage
{
    QDateTime date;
    QString app; // of a KoviApp
    bool notifsEnabled = false;

    // Stores the use on that day; a second one of the day only changes whether notifications were enabled.
    static DatabaseResult<> record(KoviApp app, const QDateTime &date, bool notificationsEnabled);
    static DatabaseResult<std::optional<AppUsage>> fetch(KoviApp app, const QDate &day);
    static DatabaseResult<std::vector<AppUsage>> records(KoviApp app);
    static DatabaseResult<std::optional<QDateTime>> firstUseDate();
    DatabaseResult<> update() const;
    bool operator==(const AppUsage &) const = default;
};

template<>
struct Table<AppUsage>
{
    static constexpr const char *name = "appUsage";
    static constexpr auto columns =
        together(Column("date", &AppUsage::date, ColumnKind::Indexed), Column("app", &AppUsage::app),
                 Column("notifsEnabled", &AppUsage::notifsEnabled));
};
