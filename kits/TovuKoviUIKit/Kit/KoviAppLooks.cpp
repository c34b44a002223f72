/*
 * Turns the number of an app of the family into its title, logo and ink name; the first two come
 * from ValueLooks, the ink is chosen here.
 */
#include "KoviAppLooks.h"

#include "TovuKoviUIKit/Kit/ValueLooks.h"

namespace {

// Dark enough for a text on it
QString inkOf(KoviApp app)
{
    switch (app) {
    case KoviApp::fitness:
        return QStringLiteral("water");
    case KoviApp::nutrition:
        return QStringLiteral("goal");
    case KoviApp::running:
        return QStringLiteral("burnedCalories");
    case KoviApp::yoga:
        return QStringLiteral("protein");
    case KoviApp::mental:
        break;
    }
    return QStringLiteral("steps");
}

} // namespace

KoviAppLook KoviAppLooks::look(int app)
{
    // The check counts on mental being the highest value of KoviApp: a case numbered above it
    // would be refused.
    if (app < 0 || app > int(KoviApp::mental)) {
        qWarning("The family has no app %d.", app);
        return {};
    }
    const auto known = KoviApp(app);
    return {name(WorkoutOrigin::koviApp(known)), KoviKit::logo(known), inkOf(known)};
}
