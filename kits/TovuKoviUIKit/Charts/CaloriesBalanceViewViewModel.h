#pragma once

#include "TovuKoviKit/Records/Workout.h"

#include <QDate>
#include <QObject>
#include <QtQml/qqmlregistration.h>
#include <map>

// What one family of activities took, or all the rest of the day.
struct CaloriesBalancePart
{
    Q_GADGET
    QML_VALUE_TYPE(caloriesBalancePart)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString color MEMBER color)      // of the kit's palette
    Q_PROPERTY(double strength MEMBER strength) // of that colour
    Q_PROPERTY(QString energy MEMBER energy)
    Q_PROPERTY(double share MEMBER share)
public:
    QString name;
    QString color;
    double strength = 1;
    QString energy;
    double share = 0;

    bool operator==(const CaloriesBalancePart &) const = default;
};

// The energy eaten and spent on an average day of a week, counted as the energy balance of the trends.
class CaloriesBalanceViewViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // A day of the week
    Q_PROPERTY(QDate date READ date WRITE setDate NOTIFY changed)
    // In place of its calendar week the seven days that end with today
    Q_PROPERTY(bool isLastSevenDays READ isLastSevenDays WRITE setLastSevenDays NOTIFY changed)
    Q_PROPERTY(QString intakeTitle READ intakeTitle NOTIFY changed)
    Q_PROPERTY(QString intake READ intake NOTIFY changed)
    Q_PROPERTY(QString expenditure READ expenditure NOTIFY changed)
    Q_PROPERTY(QString unit READ unit NOTIFY changed)
    // The widths of the bars
    Q_PROPERTY(double intakeRatio READ intakeRatio NOTIFY changed)
    Q_PROPERTY(double expenditureRatio READ expenditureRatio NOTIFY changed)
    Q_PROPERTY(QString description READ description NOTIFY changed)
    Q_PROPERTY(QList<CaloriesBalancePart> parts READ parts NOTIFY changed)

public:
    explicit CaloriesBalanceViewViewModel(QObject *parent = nullptr);

    QDate date() const { return m_date; }
    void setDate(const QDate &date);
    bool isLastSevenDays() const { return m_isLastSevenDays; }
    void setLastSevenDays(bool isLastSevenDays);
    QString intakeTitle() const;
    QString intake() const;
    QString expenditure() const;
    static QString unit();
    double intakeRatio() const;
    double expenditureRatio() const;
    QString description() const;
    QList<CaloriesBalancePart> parts() const;

Q_SIGNALS:
    void changed();

private:
    // Kilocalories a day
    struct Averages
    {
        double eaten = 0;
        double spent = 0;
        double everyday = 0; // of that at rest and by movement that nobody recorded
        std::map<Workout::BundleActivityType, double> activities;
    };
    static Averages averages(const QDate &first, const QDate &last, bool onlyLoggedWell);
    void reload();

    QDate m_date;
    bool m_isLastSevenDays = false;
    Averages m_week;
    bool m_isJudged = false;
    bool m_isUntilYesterday = false;
};
