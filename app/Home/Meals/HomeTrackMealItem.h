#pragma once

#include "Managers/TrackedFoodManager.h"
#include "Views/FoodNutritionSummary.h"

#include <QAbstractListModel>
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
class HomeTrackMealItem : public QAbstractListModel
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("HomeTrackMealsViewModel has one for each meal.")
    Q_PROPERTY(int mealType READ mealType CONSTANT)
    Q_PROPERTY(QString name READ name CONSTANT)
    Q_PROPERTY(int count READ count NOTIFY countChanged)
    Q_PROPERTY(FoodNutritionSummary totals READ totals NOTIFY totalsChanged)

public:
    HomeTrackMealItem(MealType type, QObject *parent);

    int mealType() const { return int(m_type); }
    QString name() const;
    int count() const { return m_count; }
    const FoodNutritionSummary &totals() const { return m_totals; }
    QList<HomeTrackedFoodItem> foods() const { return m_rows.first(m_count); }
    void setFoods(const std::vector<RMTrackedFood> &foods);

    int rowCount(const QModelIndex &parent = {}) const override
    {
        return parent.isValid() ? 0 : int(m_rows.size());
    }
    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override { return {{Qt::UserRole, "food"}}; }

Q_SIGNALS:
    void countChanged();
    void totalsChanged();

private:
    const MealType m_type;
    QList<HomeTrackedFoodItem> m_rows;
    int m_count = 0;
    FoodNutritionSummary m_totals;
};
