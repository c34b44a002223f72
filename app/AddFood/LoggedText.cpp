#include "LoggedText.h"

#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuUtils/Dates.h"
#include "system/Time/Clock.h"

#include <QCoreApplication>

QString loggedText(MealType meal, const QDate &day)
{
    // Each meal has its own text: French adds "au déjeuner", but "aux en-cas".
    const QString text = qtTrId(("meal_logged." + rawText(meal).toLatin1()).constData());
    if (day == Clock::today() && day == HealthKitManager::shared().selectedDate())
        return text;
    return text + QStringLiteral(" · ") + Dates::text(day, QStringLiteral("MMMd"));
}
