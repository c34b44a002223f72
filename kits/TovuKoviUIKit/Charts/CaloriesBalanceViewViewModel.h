#pragma once

#include "TovuKoviKit/Records/Workout.h"

#include <QDate>
#include <QObject>
#include <QtQml/qqmlregistration.h>
#include <map>

// What one family of activities took.
struct CaloriesBalancePart
{
    Q_GADGET
    QML_VALUE_TYPE(caloriesBalancePart)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString color MEMBER color) // of the kit's palette
    Q_PROPERTY(QString energy MEMBER energy)
    Q_PROPERTY(double share MEMBER share)
public:
    QString name;
    QString color;
    QString energy;
    double share = 0;

    bool operator==(const CaloriesBalancePart &) const = default;
};

// The energy eaten and spent on an average day of a week.
class CaloriesBalanceViewViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // A day of the week
    Q_PROPERTY(QDate date READ date WRITE setDate NOTIFY changed)
    Q_PROPERTY(QString intake READ intake NOTIFY changed)
    Q_PROPERTY(QString expenditure READ expenditure NOTIFY changed)
    Q_PROPERTY(QString unit READ unit NOTIFY changed)
    Q_PROPERTY(double expenditureRatio READ expenditureRatio NOTIFY changed) // the width of its bar
    Q_PROPERTY(QString description READ description NOTIFY changed)
    Q_PROPERTY(QList<CaloriesBalancePart> parts READ parts NOTIFY changed)

public:
    explicit CaloriesBalanceViewViewModel(QObject *parent = nullptr);

    QDate date() const { return m_date; }
    void setDate(const QDate &date);
    QString intake() const;
    QString expenditure() const;
    static QString unit();
    double expenditureRatio() const;
    QString description() const;
    QList<CaloriesBalancePart> parts() const;

Q_SIGNALS:
    void changed();

private:
    void reload();

    QDate m_date;
    // Kilocalories
    int m_intake = 0;
    int m_expenditure = 0;
    std::map<Workout::BundleActivityType, int> m_activities;
};
