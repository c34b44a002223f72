#pragma once

#include "AddFood/Details/NutritionRow.h"
#include "AddFood/Details/ProductDetailsMacroBreakdown.h"
#include "AddFood/Details/QuantityEditContext.h"

#include "Analytics/AnalyticsOrigin.h"
#include "Managers/TrackedFoodManager.h"
#include "Views/FoodRows.h"

#include <QDate>
#include <QQmlParserStatus>

// One meal of one day: its foods, what they add up to, and what can be done with them. It follows the diary.
// Foods are named by their ids; one that is gone is left alone. Changes answer whether they were stored.
class MealRecapViewModel : public QObject, public QQmlParserStatus
{
    Q_OBJECT
    QML_ELEMENT
    Q_INTERFACES(QQmlParserStatus)
    Q_PROPERTY(int mealType MEMBER m_mealType) // fixed, like the day
    Q_PROPERTY(QDate day MEMBER m_day)
    Q_PROPERTY(QString title READ title NOTIFY changed)
    Q_PROPERTY(QString dateTitle READ dateTitle NOTIFY changed)
    Q_PROPERTY(RowsModel *foods READ foods CONSTANT)
    Q_PROPERTY(QString emptyText READ emptyText NOTIFY changed) // in place of them
    Q_PROPERTY(ProductDetailsMacroBreakdown graphs READ graphs NOTIFY changed)
    Q_PROPERTY(QList<NutritionRow> nutrition READ nutrition NOTIFY changed)
    // A QuantityEditContext while a quantity is edited. The meal then shows each change before it is stored.
    Q_PROPERTY(QVariant quantityEdit READ quantityEdit NOTIFY quantityEditChanged)

public:
    explicit MealRecapViewModel(QObject *parent = nullptr);

    void classBegin() override {}
    void componentComplete() override;

    QString title() const;
    QString dateTitle() const;
    RowsModel *foods() { return &m_rows; }
    QString emptyText() const;
    ProductDetailsMacroBreakdown graphs() const;
    QList<NutritionRow> nutrition() const;
    QVariant quantityEdit() const { return m_quantityEdit; }

    Q_INVOKABLE void editQuantity(const QString &id);
    Q_INVOKABLE void previewQuantity(const QVariant &serving, double quantity);
    Q_INVOKABLE bool applyQuantity(const QVariant &serving, double quantity);
    Q_INVOKABLE void cancelQuantity();

    Q_INVOKABLE bool changeMealType(const QString &id, int mealType);
    Q_INVOKABLE bool remove(const QString &id);
    // The food alone as a favourite.
    Q_INVOKABLE bool addToFavorites(const QString &id);

    // The whole meal as a favourite: it is named between the two.
    Q_INVOKABLE void beginNaming();
    Q_INVOKABLE bool saveAsFavorite(const QString &name);

Q_SIGNALS:
    void changed();
    void quantityEditChanged();

private:
    void load();
    void show();
    std::optional<RMTrackedFood> find(const QString &id) const;
    RMTrackedFood edited(const RMTrackedFood &food, const QVariant &serving, double quantity) const;
    // The stored foods, with the one that is being edited as it would be.
    std::vector<RMTrackedFood> displayedFoods() const;

    TrackedFoodManager &m_diary;
    int m_mealType = 0;
    QDate m_day;
    std::vector<RMTrackedFood> m_foods;
    bool m_isReadable = true;
    Rows<FoodRow> m_rows{"food"};
    QVariant m_quantityEdit;
    std::optional<RMTrackedFood> m_preview;
};
