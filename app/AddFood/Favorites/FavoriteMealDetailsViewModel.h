#pragma once

#include "AddFood/Details/NutritionRow.h"
#include "AddFood/Details/ProductDetailsMacroBreakdown.h"

#include "Models/Diary/RMFavoriteMeal.h"
#include "Views/FoodRows.h"

// A favourite meal looked into: its foods and what they add up to. Changes are stored at once and answer
// whether they were.
class FavoriteMealDetailsViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QVariant meal READ meal WRITE setMeal NOTIFY changed) // an RMFavoriteMeal
    Q_PROPERTY(QString title READ title NOTIFY changed)
    Q_PROPERTY(ProductDetailsMacroBreakdown graphs READ graphs NOTIFY changed)
    Q_PROPERTY(QList<NutritionRow> nutrition READ nutrition NOTIFY changed)
    Q_PROPERTY(RowsModel *foods READ foods CONSTANT)
    // A QuantityEditContext while the amount of a food is chosen.
    Q_PROPERTY(QVariant quantityEdit READ quantityEdit NOTIFY quantityEditChanged)

public:
    using QObject::QObject;

    QVariant meal() const { return QVariant::fromValue(m_meal); }
    void setMeal(const QVariant &meal) { show(meal.value<RMFavoriteMeal>()); }
    QString title() const { return m_meal.displayName(); }
    ProductDetailsMacroBreakdown graphs() const;
    QList<NutritionRow> nutrition() const;
    RowsModel *foods() { return &m_rows; }

    Q_INVOKABLE bool rename(const QString &name);
    Q_INVOKABLE bool remove();

    // One of its foods. The last one takes the meal with it.
    Q_INVOKABLE bool removeFood(const QString &id);
    QVariant quantityEdit() const { return m_quantityEdit; }
    Q_INVOKABLE void editQuantity(const QString &id);
    Q_INVOKABLE bool applyQuantity(const QVariant &serving, double quantity);
    Q_INVOKABLE void cancelQuantity();

Q_SIGNALS:
    void changed();
    void quantityEditChanged();

private:
    RMFavoriteFood *find(RMFavoriteMeal &meal, const QString &id) const;
    bool store(const RMFavoriteMeal &meal);
    void show(const RMFavoriteMeal &meal);

    RMFavoriteMeal m_meal;
    QVariant m_quantityEdit;
    Rows<FoodRow> m_rows{"food"};
};
