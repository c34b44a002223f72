#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// What becomes of the foods that a run of the add-food flow finds.
namespace AddFoodBehavior {
Q_NAMESPACE
QML_ELEMENT
enum Behavior {
    DraftReview,        // what waits for its review already
    StraightToMeal,     // logged at once in the meal it was opened for
    ResultConfirmation, // drafts, which are reviewed before they are logged
};
Q_ENUM_NS(Behavior)
} // namespace AddFoodBehavior
