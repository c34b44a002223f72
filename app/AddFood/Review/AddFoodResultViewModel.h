#pragma once

#include "Managers/DraftedFoodManager.h"
#include "Views/FoodNutritionSummary.h"
#include "Views/FoodRows.h"

#include <set>

// The foods that wait for their review: drafts, which stay from one run to the next until they are logged or
// discarded. Each change answers whether it was stored; if not, the drafts are shown as they are.
class AddFoodResultViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString origin MEMBER m_origin) // the text of an AnalyticsOrigin
    Q_PROPERTY(QString method MEMBER m_method) // as events name it; empty when the flow began with the review
    Q_PROPERTY(RowsModel *drafts READ drafts CONSTANT)
    Q_PROPERTY(FoodNutritionSummary totals READ totals NOTIFY changed)
    // The day that they are for; empty for today.
    Q_PROPERTY(QString dayText READ dayText NOTIFY changed)

public:
    explicit AddFoodResultViewModel(QObject *parent = nullptr);

    RowsModel *drafts() { return &m_rows; }
    const FoodNutritionSummary &totals() const { return m_totals; }

    QString dayText() const;

    // The review has come on screen.
    Q_INVOKABLE void appear();
    Q_INVOKABLE void reload();

    Q_INVOKABLE bool setMealType(const QString &id, int mealType);
    Q_INVOKABLE bool remove(const QString &id);
    Q_INVOKABLE bool saveMeal();
    // What is said once they are logged: to which meal and day, if it is one.
    Q_INVOKABLE QString loggedText() const;
    // The rows stay until the review is gone.
    Q_INVOKABLE bool discardAll();

Q_SIGNALS:
    void changed();

private:
    bool finish(const DatabaseResult<> &written);

    DraftedFoodManager &m_manager;
    QString m_origin;
    QString m_method;
    Rows<FoodRow> m_rows{"food"};
    FoodNutritionSummary m_totals;
    std::set<QDate> m_days;
    bool m_isReported = false;
};
