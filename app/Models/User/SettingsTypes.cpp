/*
 * Maps the settings' enum cases to what is stored, shown and looked up. Titles and pictures are
 * built from a case's own name, with small tables for the exceptions, while exercise texts go by
 * position and aversions by a table of ingredient ids. Names and order of the cases are therefore
 * part of the behaviour: a renamed case changes its translation id and picture, and a moved one
 * changes its stored number or text.
 */
#include "SettingsTypes.h"

#include <QCoreApplication>
#include <QHash>
#include <array>

namespace {

// The id is put together at run time, so a search for the full id won't lead here. The joined
// bytes live until qtTrId has returned.
template<class Type>
QString titleOf(Type type, const char *keyBegin)
{
    return qtTrId((keyBegin + rawText(type).toLatin1()).constData());
}

// Most pictures are named like what they show; some are shared.
template<class Type>
QString imageOf(Type type, const QHash<Type, const char *> &others)
{
    // A case without an entry gives a null pointer, which selects its own name.
    const char *other = others.value(type);
    return QStringLiteral("Settings/icons/") + (other ? QString::fromLatin1(other) : rawText(type));
}

// In the order of ExerciseFrequency, whose value is the index in both directions. A changed text
// would no longer match what was stored before, and exerciseFrequency would return nothing for it.
constexpr std::array exerciseFrequencies{"0 session/week", "1-2 sessions/week", "3-5 sessions/week",
                                         "6+ sessions/week"};

} // namespace

QString text(ExerciseFrequency frequency)
{
    return QString::fromLatin1(exerciseFrequencies[size_t(frequency)]);
}

std::optional<ExerciseFrequency> exerciseFrequency(const QString &text)
{
    // Only an exact match counts, including case and spaces.
    for (size_t i = 0; i < exerciseFrequencies.size(); ++i) {
        if (text == QLatin1StringView(exerciseFrequencies[i]))
            return ExerciseFrequency(i);
    }
    return std::nullopt;
}

// The check comes before the cast and takes gainMuscle as the last case: 3 gives gainMuscle, while
// 4 and -1 give loseWeight. A goal added after it would be read as loseWeight until the bound is
// moved.
SettingsGoalType settingsGoalType(int number)
{
    const bool isGoal = number >= 0 && number <= int(SettingsGoalType::gainMuscle);
    return isGoal ? SettingsGoalType(number) : SettingsGoalType::loseWeight;
}

QString title(SettingsAllergyType allergy)
{
    return titleOf(allergy, "Settings.allergies.type.");
}

QString title(SettingsAversionType aversion)
{
    return titleOf(aversion, "Settings.aversions.type.");
}

QString title(SettingsGoalType goal)
{
    // The questionnaire's own answers.
    if (goal == SettingsGoalType::stayInShape)
        return qtTrId("onboarding.goal.maintainWeight");
    return titleOf(goal, "onboarding.goal.");
}

QString image(SettingsAllergyType allergy)
{
    using enum SettingsAllergyType;
    // Only the exceptions are listed: shellfish leads to "Settings/icons/shrimp", gluten to a
    // picture of its own name.
    static const QHash<SettingsAllergyType, const char *> others{
        {shellfish, "shrimp"}, {latex, "avocado"}, {molluscs, "mussel"}, {nuts, "nut"}, {sulphites, "wine"}};
    return imageOf(allergy, others);
}

QString image(SettingsAversionType aversion)
{
    using enum SettingsAversionType;
    // Some pictures are shared with allergies: seafood shows the same shrimp as shellfish.
    static const QHash<SettingsAversionType, const char *> others{
        {alcohol, "wine"}, {mushrooms, "mushroom"}, {cheese, "lactose"}, {exoticFruits, "avocado"},
        {legumes, "soja"}, {pasta, "pastas"},       {seafood, "shrimp"}, {tomatoes, "tomato"}};
    return imageOf(aversion, others);
}

const QList<int> &excludedIngredientIds(SettingsAversionType aversion)
{
    using enum SettingsAversionType;
    // Built on the first call and kept for the whole run, which is why a reference can be
    // returned. An id may stand under several aversions, as 579 does under offal and poultry, so
    // whoever joins lists has to remove repeats.
    static const QHash<SettingsAversionType, QList<int>> ids{
        {offal, {766, 767, 191, 764, 579, 765}},
        {lamb, {178, 325, 411, 763, 818}},
        {alcohol,
         {97, 161, 87, 239, 240, 241, 462, 592, 605, 606, 623, 653, 689, 690, 691, 692, 693, 839, 863}},
        {beef, {525, 40, 234, 472, 559, 127, 125, 122, 235, 123, 41, 666}},
        {mushrooms, {272, 313, 286, 520}},
        {cabbage, {545, 473, 219, 192, 104, 82, 83, 105, 106, 107, 482, 468, 519, 978}},
        {zucchini, {350, 331, 511, 546, 543, 466, 789}},
        {cheese,
         {58,  79,  91,  112, 72,  334, 94,  96,  101, 374, 157, 345, 137, 162, 214, 414, 238, 243, 507, 523,
          530, 536, 539, 321, 688, 707, 708, 709, 711, 712, 713, 714, 715, 716, 717, 718, 719, 889, 907}},
        {exoticFruits, {624, 625, 634, 633, 632, 628, 643}},
        {legumes, {269, 284, 309, 516, 250, 276, 249, 274, 295, 307, 256,
                   257, 494, 512, 782, 793, 794, 795, 780, 533, 621}},
        {pasta, {495, 310, 264, 304, 277, 303, 302, 306, 529, 663, 792}},
        {pepper, {150, 148, 151, 149, 230, 226}},
        {pork, {61,  68,  343, 110, 111, 270, 371, 216, 291, 415, 413, 411, 188, 187, 410, 402, 185, 184, 39,
                181, 183, 190, 432, 439, 486, 557, 668, 721, 752, 753, 755, 756, 757, 805, 828, 960, 976}},
        {seafood,
         {323, 204, 292, 293, 215, 280, 51,  444, 317, 501, 504, 505, 506, 541, 172, 568, 71,  73,  517,
          171, 396, 135, 134, 133, 113, 103, 175, 102, 251, 253, 89,  248, 62,  63,  129, 654, 655, 677,
          678, 683, 684, 697, 702, 703, 704, 705, 738, 741, 742, 743, 745, 746, 747, 748, 749, 750, 751,
          779, 791, 800, 567, 802, 801, 798, 799, 788, 843, 844, 866, 867, 882, 943, 945}},
        {tomatoes, {451, 285, 447, 324, 544, 359, 421, 450, 440, 360, 483, 484, 80, 622}},
        {poultry, {47, 316, 258, 67, 336, 330, 534, 526, 13, 189, 549, 580, 579, 578, 656}},
    };
    // The iterator is used without a test for the end, so each case of the enum needs a row above.
    return *ids.constFind(aversion);
}
