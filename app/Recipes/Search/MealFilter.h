#pragma once

#include "TovuKoviKit/Records/Values.h"

#include <QQmlEngine>

// By what recipes can be filtered.
namespace MealFilters {
Q_NAMESPACE
QML_NAMED_ELEMENT(MealFilterType)

enum MealFilterType { All, Category, Diet, PreparationTime, Energy };
Q_ENUM_NS(MealFilterType)

} // namespace MealFilters

using MealFilters::MealFilterType;

enum class MealFilterPreparationTimeType { lessThan15, between15And30, between30And45, moreThan45 };
enum class MealFilterCaloriesType { calories0To200, calories200To500, calories500To800, calories800 };

// A value of a filter, as it is offered and as it is sent.
struct MealFilter
{
    Q_GADGET
    QML_VALUE_TYPE(mealFilter)
    Q_PROPERTY(int value MEMBER value)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString subtitle MEMBER subtitle)
    Q_PROPERTY(QString image MEMBER image)

public:
    int value = 0; // of a RecipeFamily, UserFoodDiet, or one of the two above
    QString title;
    QString subtitle; // the unit of what the title counts
    QString image;    // the name of its picture
    QString code;     // for the service
    QString reported; // for events

    bool operator==(const MealFilter &) const = default;

    static MealFilter of(MealFilterType type, int value);
    // Those that are offered, in their order.
    static QList<MealFilter> offered(MealFilterType type);
};

QString title(MealFilterType type);

// A filter with its values, and which of them are set.
struct RecipeFilterGroup
{
    Q_GADGET
    QML_VALUE_TYPE(recipeFilterGroup)
    Q_PROPERTY(int type MEMBER type)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QList<MealFilter> filters MEMBER filters)
    Q_PROPERTY(QList<int> selected MEMBER selected)

public:
    int type = 0; // a MealFilterType
    QString title;
    QList<MealFilter> filters;
    QList<int> selected;

    bool operator==(const RecipeFilterGroup &) const = default;
};
