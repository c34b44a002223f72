#pragma once

#include "Models/Diary/RMTrackedFood.h"
#include "Views/FoodNutritionSummary.h"
#include "Views/Rows.h"

#include <QColor>
#include <QQmlEngine>

// A food of the diary as a row of its meal shows it. It carries the entry's id: the entry itself may be gone.
struct HomeTrackedFoodItem
{
    Q_GADGET
    QML_VALUE_TYPE(homeTrackedFoodItem)
    Q_PROPERTY(qint64 id MEMBER id)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QUrl imageUrl MEMBER imageUrl)
    Q_PROPERTY(QString emoji MEMBER emoji)
    Q_PROPERTY(QColor categoryColor MEMBER categoryColor)

public:
    qint64 id = 0;
    QString title;
    QString description;
    QUrl imageUrl;
    QString emoji;
    QColor categoryColor;

    HomeTrackedFoodItem() = default;
    explicit HomeTrackedFoodItem(const RMTrackedFood &food);
    bool operator==(const HomeTrackedFoodItem &) const = default;
};

// One meal of the selected day: the list of its foods, and what they add up to. Rows beyond `count` are kept
// for a day that needs them; they are not to be shown.
class HomeTrackMealItem : public Rows<HomeTrackedFoodItem>
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("HomeTrackMealsViewModel has one for each meal.")
    Q_PROPERTY(int mealType READ mealType CONSTANT)
    Q_PROPERTY(QString id READ id CONSTANT) // the same in every language
    Q_PROPERTY(QString name READ name CONSTANT)
    Q_PROPERTY(FoodNutritionSummary totals READ totals NOTIFY totalsChanged)
    // What stands in place of the foods while there are none.
    Q_PROPERTY(QString emptyText READ emptyText NOTIFY emptyTextChanged)

public:
    HomeTrackMealItem(MealType type, QObject *parent);

    int mealType() const { return int(m_type); }
    QString id() const { return rawText(m_type); }
    QString name() const;
    const FoodNutritionSummary &totals() const { return m_totals; }
    QString emptyText() const;
    void setFoods(const std::vector<RMTrackedFood> &foods);
    // No foods that can be read are something else than no foods.
    void setReadable(bool isReadable);

Q_SIGNALS:
    void totalsChanged();
    void emptyTextChanged();

private:
    const MealType m_type;
    FoodNutritionSummary m_totals;
    bool m_isReadable = true;
};
