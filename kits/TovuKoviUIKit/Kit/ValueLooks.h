#pragma once

#include "TovuKoviKit/Records/Workout.h"

#include <QColor>
#include <QList>

// How the kit's values read and look. Images are names for KitImage and AppIcon. Colours of the kit come as
// their names, for Theme.kit and Theme.goals, so that they follow light and dark; others are the same in
// both.
namespace KoviKit {

struct GoalColors
{
    QString background;
    QString image;
    QString ring;
};

QString localizedName(MealType type);
QString icon(MealType type); // a drawing, for Picture

QString localizedTitle(GoalType type);
QString symbol(GoalType type);
GoalColors goalColors(GoalType type);

QString localizedName(UserGender gender);
QString icon(UserGender gender);
bool isSelected(UserGender gender); // the one that the person gave

QString localizedName(WorkoutActivityType type);
QString icon(WorkoutActivityType type);
QString backgroundImage(WorkoutActivityType type);
QList<QColor> gradientColors(WorkoutActivityType type); // start and end
QColor color(WorkoutActivityType type);

QString identifier(KoviApp app);
QString logo(KoviApp app);
QString colorName(KoviApp app);

} // namespace KoviKit

// The origin of a workout outside of the family, from the health store, has no name of its own.
QString name(const WorkoutOrigin &origin);
QString logo(const WorkoutOrigin &origin);
QString backgroundImage(const WorkoutOrigin &origin);
QList<QColor> gradientColors(const WorkoutOrigin &origin);
// A name for Theme.kit, or a colour as "#0091f1".
QString colorName(const WorkoutOrigin &origin);

QString localizedName(Workout::BundleActivityType type);
