/*
 * Chooses texts, image names and colours for the values of the model. Names are mostly built from
 * a value's raw text, with tables and switches for the exceptions, so raw texts have to match the
 * names of pictures and the ids of translations. Workout types go through featured and
 * otherIconNames, and both have a way out for types without an entry. The functions for a
 * WorkoutOrigin build on its app, and mostly fall back on the look of the activity type other.
 */
#include "ValueLooks.h"

#include "DesignSystem/Colors/ColorTable.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"

#include <QHash>

namespace {

QColor rgb(QRgb value)
{
    // The table's values carry no alpha; fromRgb ignores that and gives an opaque colour.
    return QColor::fromRgb(value);
}

// What a kind of workout has for itself; every other kind looks like "other".
struct Featured
{
    WorkoutActivityType type;
    QRgb start;
    QRgb end;
    QRgb color;
};

constexpr Featured featuredTypes[] = {
    {WorkoutActivityType::running, 0x0038ff, 0x3300ff, 0x2300e6},
    {WorkoutActivityType::cycling, 0x00d7ff, 0x00bbff, 0x00b7fa},
    {WorkoutActivityType::walking, 0xff79a9, 0xff2684, 0xff2a81},
    {WorkoutActivityType::swimming, 0x0052ff, 0x009bff, 0x0056ff},
    {WorkoutActivityType::tennis, 0xffcb00, 0xff8b00, 0xff8c00},
    {WorkoutActivityType::hiking, 0xaae600, 0x5beb0a, 0x53da00},
    {WorkoutActivityType::soccer, 0x1b1c1d, 0x0d5053, 0x1a1c1d},
    {WorkoutActivityType::americanFootball, 0x9a00ff, 0x6e00ff, 0x5200e7},
    {WorkoutActivityType::basketball, 0xff5800, 0xfa8700, 0xff5800},
    {WorkoutActivityType::baseball, 0xff6727, 0xff5800, 0xff4d00},
    {WorkoutActivityType::other, 0x009bff, 0x009bff, 0x0091f1},
};

const Featured &featured(WorkoutActivityType type)
{
    // A type without an entry is looked up again as other. That second call ends only because the
    // table has an entry for other; without it the function would call itself forever.
    const auto found = std::find_if(std::begin(featuredTypes), std::end(featuredTypes),
                                    [type](const Featured &featured) { return featured.type == type; });
    return found == std::end(featuredTypes) ? featured(WorkoutActivityType::other) : *found;
}

// Kinds whose icon isn't called like them. The misspelt ones are the icons' names.
const QHash<WorkoutActivityType, const char *> &otherIconNames()
{
    using enum WorkoutActivityType;
    // Only exceptions belong here, as icon takes the raw text for a type without an entry. Types
    // may share an icon, as play and highIntensityIntervalTraining do.
    static const QHash<WorkoutActivityType, const char *> names = {
        {crossTraining, "cross-traininng"},
        {functionalStrengthTraining, "strength-training"},
        {traditionalStrengthTraining, "strength-training"},
        {gymnastics, "gymnastic"},
        {hockey, "ice-hocke"},
        {lacrosse, "lacross"},
        {martialArts, "martial-art"},
        {mindAndBody, "meditation"},
        {paddleSports, "paddle"},
        {play, "high-intensity-training"},
        {highIntensityIntervalTraining, "high-intensity-training"},
        {preparationAndRecovery, "foam-rolling"},
        {racquetball, "Raquet-ball"},
        {rugby, "rubgy"},
        {skatingSports, "skating"},
        {snowSports, "snowmobiling"},
        {stairClimbing, "stairs"},
        {surfingSports, "surfing"},
        {tableTennis, "table-tennis"},
        {trackAndField, "javelin"},
        {waterFitness, "water-fitness"},
        {waterSports, "water-fitness"},
        {waterPolo, "water-polo"},
        {barre, "barre-dance"},
        {coreTraining, "core-training"},
        {downhillSkiing, "downhill-skiing"},
        {jumpRope, "jumpe-rope"},
        {pilates, "pilate"},
        {snowboarding, "snowboard"},
        {stepTraining, "steps-training"},
        {wheelchairWalkPace, "wheelchairwalkpace"},
        {wheelchairRunPace, "wheelchairrunpace"},
        {taiChi, "tai-chi"},
        {mixedCardio, "Qichong"},
        {handCycling, "hand-cycling"},
        {discSports, "disc-sports"},
        {fitnessGaming, "fitness-gaming"},
        {tinyVolley, "volleyball"},
    };
    return names;
}

const QString otherBackground = QStringLiteral("Activity/Background/other");

} // namespace

namespace KoviKit {

QString localizedName(MealType type)
{
    // The id is put together at run time, so a new meal type needs a translation under "meal." and
    // its raw text; without one qtTrId returns the id itself.
    return qtTrId(qPrintable(QStringLiteral("meal.%1").arg(rawText(type))));
}

QString icon(MealType type)
{
    return QStringLiteral("Onboarding/meal-") + rawText(type);
}

QString localizedTitle(GoalType type)
{
    // Only burned calories have a second title, for energy in kilojoules.
    if (type == GoalType::caloriesBurned &&
        MeasurementPreferences::energyUnit() == MeasurementPreferences::EnergyUnit::Kilojoules)
        return qtTrId("daily.goal.caloriesBurned.energy");
    return qtTrId(qPrintable(QStringLiteral("daily.goal.%1").arg(rawText(type))));
}

QString symbol(GoalType type)
{
    // Two goals have symbols with names of their own. The rest take their raw text, so a new goal
    // needs a symbol called like it.
    switch (type) {
    case GoalType::caloriesBurned:
        return QStringLiteral("Symbols/calories");
    case GoalType::mealsTracked:
        return QStringLiteral("Symbols/meals");
    default:
        return QStringLiteral("Symbols/%1").arg(rawText(type));
    }
}

GoalColors goalColors(GoalType type)
{
    // Background and image share one name: "blue" gives "blue-background" and "blue-image". The
    // ring is given apart, as weight has orange pictures but an "orange2" ring.
    const auto colors = [](const QString &name, const QString &ring) {
        return GoalColors{QStringLiteral("%1-background").arg(name), QStringLiteral("%1-image").arg(name),
                          ring};
    };
    // Without a default, the compiler can warn about a new goal that has no case. mealsTracked
    // leaves by its break and gets the green below.
    switch (type) {
    case GoalType::water:
        return colors(QStringLiteral("blue"), QStringLiteral("blue"));
    case GoalType::mindfulness:
        return colors(QStringLiteral("blue"), QStringLiteral("turquoise"));
    case GoalType::steps:
        return colors(QStringLiteral("steps"), QStringLiteral("steps"));
    case GoalType::health:
        return colors(QStringLiteral("pink"), QStringLiteral("pink"));
    case GoalType::caloriesBurned:
        return colors(QStringLiteral("orange"), QStringLiteral("orange"));
    case GoalType::weight:
        return colors(QStringLiteral("orange"), QStringLiteral("orange2"));
    case GoalType::mealsTracked:
        break;
    }
    return colors(QStringLiteral("green"), QStringLiteral("green"));
}

QString localizedName(UserGender gender)
{
    return qtTrId(qPrintable(QStringLiteral("userGender.%1").arg(rawText(gender))));
}

QString icon(UserGender gender)
{
    const QString name = gender == UserGender::nonBinary ? QStringLiteral("non-binary") : rawText(gender);
    return QStringLiteral("Settings/Gender/%1-ico").arg(name);
}

bool isSelected(UserGender gender)
{
    // Asks the shared person on each call, so no copy of the choice is kept here.
    return HealthKitPerson::shared().userAttributes().userGender() == gender;
}

QString localizedName(WorkoutActivityType type)
{
    return qtTrId(qPrintable(QStringLiteral("activity.name.%1").arg(rawText(type))));
}

QString icon(WorkoutActivityType type)
{
    // A type that isn't in the table gives a null pointer, and its raw text steps in. For hockey
    // the result is "Activity/Icon/ice-hocke".
    const char *other = otherIconNames().value(type);
    return QStringLiteral("Activity/Icon/%1").arg(other ? QString::fromLatin1(other) : rawText(type));
}

QString backgroundImage(WorkoutActivityType type)
{
    // The name comes from the entry found, not from the given type: crossTraining has none and so
    // gets the background of other.
    return QStringLiteral("Activity/Background/%1").arg(rawText(featured(type).type));
}

QList<QColor> gradientColors(WorkoutActivityType type)
{
    return {rgb(featured(type).start), rgb(featured(type).end)};
}

QColor color(WorkoutActivityType type)
{
    return rgb(featured(type).color);
}

QString identifier(KoviApp app)
{
    // For nutrition the identifier differs from the raw text that logo builds on, so the two can't
    // be exchanged.
    return app == KoviApp::nutrition ? QStringLiteral("pellix") : rawText(app);
}

QString logo(KoviApp app)
{
    return app == KoviApp::yoga ? QStringLiteral("Kovi/yoga-logo-color")
                                : QStringLiteral("Kovi/%1-logo").arg(rawText(app));
}

QString colorName(KoviApp app)
{
    // These are names for Theme.kit. KoviAppLooks picks others for Theme.ink: fitness is "orange"
    // here and "water" there.
    switch (app) {
    case KoviApp::fitness:
        return QStringLiteral("orange");
    case KoviApp::nutrition:
        return QStringLiteral("green");
    case KoviApp::running:
        return QStringLiteral("orange2");
    case KoviApp::yoga:
        return QStringLiteral("purple");
    case KoviApp::mental:
        break;
    }
    return QStringLiteral("turquoise");
}

} // namespace KoviKit

QString name(const WorkoutOrigin &origin)
{
    if (!origin.app)
        return {};
    const QString text = rawText(*origin.app);
    // Needs a raw text of at least one character, since front has no answer for an empty one.
    // "yoga" would read "Yoga".
    return text.front().toUpper() + text.mid(1);
}

QString logo(const WorkoutOrigin &origin)
{
    return origin.app ? logo(*origin.app) : icon(WorkoutActivityType::other);
}

QString backgroundImage(const WorkoutOrigin &origin)
{
    // An empty optional doesn't equal fitness, so an origin without an app gets the other
    // background, too.
    return origin.app == KoviApp::fitness ? QStringLiteral("Activity/Background/fitness") : otherBackground;
}

QList<QColor> gradientColors(const WorkoutOrigin &origin)
{
    if (origin.app == KoviApp::fitness)
        return {rgb(0x17c3ff), rgb(0x007bff)};
    if (origin.app == KoviApp::running)
        return {rgb(0xffb800), rgb(0xff5817)};
    if (origin.app == KoviApp::yoga)
        return {rgb(0xb091fb), rgb(0x7447fe)};
    // The result stays a pair of start and end, here with the same colour twice.
    if (origin.app == KoviApp::mental)
        return QList<QColor>(2, ColorTable::named(u"turquoise", false));
    // Reached by nutrition and by origins without an app.
    return gradientColors(WorkoutActivityType::other);
}

QString colorName(const WorkoutOrigin &origin)
{
    return origin.app ? colorName(*origin.app) : color(WorkoutActivityType::other).name();
}

QString localizedName(Workout::BundleActivityType type)
{
    // The four apps read the same as a workout's origin does, because both take their title from
    // name.
    switch (type) {
    case Workout::BundleActivityType::fitness:
        return name(WorkoutOrigin::koviApp(KoviApp::fitness));
    case Workout::BundleActivityType::running:
        return name(WorkoutOrigin::koviApp(KoviApp::running));
    case Workout::BundleActivityType::yoga:
        return name(WorkoutOrigin::koviApp(KoviApp::yoga));
    case Workout::BundleActivityType::mental:
        return name(WorkoutOrigin::koviApp(KoviApp::mental));
    case Workout::BundleActivityType::steps:
        return qtTrId("steps.title");
    case Workout::BundleActivityType::other:
        break;
    }
    return qtTrId("activity.name.other");
}
