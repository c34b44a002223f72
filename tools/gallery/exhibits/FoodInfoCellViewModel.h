#pragma once

#include "Analytics/AnalyticsOrigin.h"
#include "Models/Diary/RMFavoriteMeal.h"

#include <QDate>
#include <QQmlEngine>

// A food, something eaten before, or a favourite meal, with what adds it to a meal or takes it away again.
class FoodInfoCellViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // A Food, RMTrackedFood or RMFavoriteMeal.
    Q_PROPERTY(QVariant item WRITE setItem READ item NOTIFY changed)
    Q_PROPERTY(QDate day MEMBER m_day)
    Q_PROPERTY(int mealType MEMBER m_mealType)
    Q_PROPERTY(QString name READ name NOTIFY changed)
    Q_PROPERTY(QString subtitle READ subtitle NOTIFY changed)
    Q_PROPERTY(bool isAdded READ isAdded NOTIFY changed)
    Q_PROPERTY(bool hasQuantity READ hasQuantity NOTIFY changed)
    Q_PROPERTY(bool areActionsEnabled READ areActionsEnabled NOTIFY changed) // those of a favourite meal
    Q_PROPERTY(bool isBusy READ isBusy NOTIFY changed)

public:
    using QObject::QObject;

    QVariant item() const { return m_item; }
    void setItem(const QVariant &item);
    QString name() const;
    QString subtitle() const;
    bool isAdded() const;
    bool hasQuantity() const { return logged().has_value(); }
    bool areActionsEnabled() const { return m_item.canConvert<RMFavoriteMeal>(); }
    bool isBusy() const { return m_isBusy; }

    Q_INVOKABLE void toggle();
    // A quarter of a serving more or less; with nothing left the food goes.
    Q_INVOKABLE void changeQuantity(int quarters);

Q_SIGNALS:
    void changed();
    void failed(); // nothing was stored

private:
    std::optional<RMTrackedFood> logged() const;
    std::vector<RMTrackedFood> meal() const;
    void add(RMTrackedFood food, AnalyticsOrigin origin);
    void remove();
    void toggleMeal(const RMFavoriteMeal &favorite);
    void finish(bool isStored);

    QVariant m_item;
    QDate m_day;
    int m_mealType = 0;
    qint64 m_entry = 0; // in the diary, once it is logged from here
    bool m_isBusy = false;
};
