#pragma once

#include "TovuKoviKit/Records/DayRecords.h"
#include "TovuKoviKit/Records/Workout.h"

#include <QObject>
#include <QtQml/qqmlregistration.h>

// What a meal or a workout added to a day, or took from it.
struct ActivitySummary
{
    Q_GADGET
    QML_VALUE_TYPE(activitySummary)
    Q_PROPERTY(QString dayTitle MEMBER dayTitle)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString subtitle MEMBER subtitle)
    Q_PROPERTY(QString image MEMBER image)
    Q_PROPERTY(QString koviAppIcon MEMBER koviAppIcon) // of the app in the family, if there is one
    Q_PROPERTY(QString tintColor MEMBER tintColor) // of the kit's palette, for a symbol; a drawing has none
    Q_PROPERTY(QString arrowImage MEMBER arrowImage)
public:
    int id = 0;
    QDateTime date;
    QString dayTitle; // only on the first of a day
    QString title;
    QString subtitle;
    QString image;
    QString koviAppIcon;
    QString tintColor;
    QString arrowImage;

    ActivitySummary() = default;
    explicit ActivitySummary(const Meal &meal);
    explicit ActivitySummary(const Workout &workout);

    // Oldest first, a day's meals before its workouts at the same time. Emptied meals are left out.
    static QList<ActivitySummary> of(const std::vector<Meal> &meals, const std::vector<Workout> &workouts);
    bool operator==(const ActivitySummary &) const = default;
};
