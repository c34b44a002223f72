#pragma once

#include "TovuKoviKit/Records/Workout.h"

#include <QDate>
#include <QObject>
#include <QtQml/qqmlregistration.h>

// A figure of this week, and how its finished days stand to the same ones of the week before.
struct BundleHighlight
{
    Q_GADGET
    QML_VALUE_TYPE(bundleHighlight)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString symbol MEMBER symbol)
    Q_PROPERTY(QString value MEMBER value)
    Q_PROPERTY(QString tendencySymbol MEMBER tendencySymbol)
    Q_PROPERTY(QString tendency MEMBER tendency) // "30%"
    Q_PROPERTY(QString change MEMBER change)     // "less than last week"
public:
    QString title;
    QString symbol;
    QString value;
    QString tendencySymbol;
    QString tendency;
    QString change;

    // With the texts about how the two weeks compare; none after a week without anything.
    static BundleHighlight compared(double thisWeek, double lastWeek);
    // Those that an app of the family shows: of what was eaten, or of the workouts of its kind. A week has
    // seven days.
    static QList<BundleHighlight> of(KoviApp app, const QDate &firstDay);
    bool operator==(const BundleHighlight &) const = default;
};
