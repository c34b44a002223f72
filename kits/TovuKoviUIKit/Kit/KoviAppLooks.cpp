#include "KoviAppLooks.h"

#include "TovuKoviUIKit/Kit/ValueLooks.h"

KoviAppLook KoviAppLooks::look(int app)
{
    if (app < 0 || app > int(KoviApp::mental)) {
        qWarning("The family has no app %d.", app);
        return {};
    }
    const auto known = KoviApp(app);
    return {name(WorkoutOrigin::koviApp(known)), KoviKit::logo(known), KoviKit::colorName(known)};
}
