/*
 * Turns loosely typed JSON answers into typed values and writes them to the user. The constructor
 * sends the answers through small parsers that return nothing for what they can't understand, so
 * one odd answer costs its own field and not the rest. Allergies are stricter: whatever isn't
 * recognized raises hasUnknownAllergy, so that it can be asked for. store() then passes the
 * present values to the setters of UserManager, stops at the first failure, and changes the
 * settings last in a single update.
 */
#include "WebFunnelProfile.h"

#include "Models/Recipes/PublicAPIRecipeFilters.h"

#include <QJsonArray>
#include <cmath>

namespace {

// "Very-active" and "very_active" are "veryactive".
QString compact(const QString &text)
{
    // Other punctuation stays and still tells two names apart; alphanumeric() is the looser
    // comparison.
    QString letters;
    for (const QChar character : text.toLower()) {
        if (!character.isSpace() && character != QLatin1Char('-') && character != QLatin1Char('_'))
            letters.append(character);
    }
    return letters;
}

// "3-5 sessions / week" is "35sessionsweek".
QString alphanumeric(const QString &text)
{
    QString letters;
    for (const QChar character : text.toLower()) {
        if (character.isLetterOrNumber())
            letters.append(character);
    }
    return letters;
}

// A number, a list, null or a missing key reads as an empty string here, so it gives nothing, just
// like a blank text.
std::optional<QString> text(const QJsonValue &answer)
{
    const QString trimmed = answer.toString().trimmed();
    return trimmed.isEmpty() ? std::nullopt : std::optional(trimmed);
}

// Takes a single text or a list of them; toArray() is empty for a text, so the two never mix. One
// element that isn't a text empties the whole result, which the constructor notices for allergies
// by comparing the counts.
QStringList texts(const QJsonValue &answer)
{
    QStringList all;
    if (const auto one = text(answer))
        all.append(*one);
    for (const QJsonValue &element : answer.toArray()) {
        if (!element.isString())
            return {};
        all.append(element.toString());
    }
    return all;
}

// In the range; nothing else is believed.
std::optional<double> number(const QJsonValue &answer, double lowest, double highest)
{
    // What isn't a number becomes NaN, which fails both comparisons at the end and so gives
    // nothing. A written number replaces it: "72,5" is read as 72.5, while "72 kg" doesn't parse
    // and is refused.
    double value = answer.toDouble(std::nan(""));
    if (const auto written = text(answer)) {
        bool ok = false;
        value = QLocale::c().toDouble(QString(*written).replace(QLatin1Char(','), QLatin1Char('.')), &ok);
        if (!ok)
            return {};
    }
    return value >= lowest && value <= highest ? std::optional(value) : std::nullopt;
}

std::optional<int> wholeNumber(const QJsonValue &answer, int lowest, int highest)
{
    // What rounds into the range is in it; a half rounds up.
    const auto value = number(answer, lowest - 0.5, std::nextafter(highest + 0.5, 0.0));
    // For an age from 13 to 100, 12.5 becomes 13 and 12.4 is refused; 100.4 becomes 100, while
    // 100.5 would round to 101 and is kept out by nextafter.
    return value ? std::optional(int(std::round(*value))) : std::nullopt;
}

template<class Type>
std::optional<Type> byCompactName(const QJsonValue &answer)
{
    if (const auto written = text(answer)) {
        for (const Type type : allCases<Type>()) {
            if (compact(rawText(type)) == compact(*written))
                return type;
        }
    }
    return {};
}

// Looks through all cases for the exact name first, so a case that merely resembles the text can't
// win over one that equals it. `name` gives the text of a case.
template<class Type, class Name>
std::optional<Type> byName(const QString &written, const Name &name)
{
    for (const Type type : allCases<Type>()) {
        if (name(type) == written)
            return type;
    }
    for (const Type type : allCases<Type>()) {
        if (alphanumeric(name(type)) == alphanumeric(written))
            return type;
    }
    return {};
}

// Names that match no case are dropped without a trace, and a name given twice is listed twice.
template<class Type>
QList<Type> listed(const QJsonValue &answer)
{
    QList<Type> types;
    for (const QString &written : texts(answer)) {
        if (const auto type = byName<Type>(written, rawText<Type>))
            types.append(*type);
    }
    return types;
}

// By the names that are stored, or by those of the recipe service. None: nobody here knows what is meant.
QList<SettingsAllergyType> allergiesNamed(const QString &written)
{
    using enum SettingsAllergyType;
    // The two everyday words are settled before the loop, so a case with the same name can't
    // answer first with a single allergy.
    const QString name = alphanumeric(written);
    if (name == u"shellfish")
        return {shellfish, molluscs}; // in everyday words it is both
    if (name == u"treenuts")
        return {nuts};
    for (const SettingsAllergyType allergy : allCases<SettingsAllergyType>()) {
        if (name == alphanumeric(rawText(allergy)) || name == alphanumeric(allergenName(allergy)))
            return {allergy};
    }
    return {};
}

// Keeping one's weight has a different name among the stored goals, so it is translated before the
// lookup by name.
std::optional<SettingsGoalType> mainGoal(const QJsonValue &answer)
{
    if (compact(text(answer).value_or(QString())) == QLatin1StringView("maintainweight"))
        return SettingsGoalType::stayInShape;
    return byCompactName<SettingsGoalType>(answer);
}

// "Balanced" is translated to the regular diet; other answers have to match the stored name of a
// diet.
std::optional<UserFoodDiet> foodDiet(const QJsonValue &answer)
{
    if (compact(text(answer).value_or(QString())) == QLatin1StringView("balanced"))
        return UserFoodDiet::regular;
    return byCompactName<UserFoodDiet>(answer);
}

QList<OnboardingOtherGoalsItem> otherGoalsNamed(const QStringList &names)
{
    // In the order of the cases.
    static constexpr const char *known[] = {"improve_fitness",    "general_wellbeing",
                                            "boost_energy",       "improve_sleep",
                                            "reduce_stress",      "healthy_relationship_with_food",
                                            "improve_gut_health", "learn_more_about_nutrition"};
    QList<OnboardingOtherGoalsItem> goals;
    for (const QString &name : names) {
        for (size_t i = 0; i < std::size(known); ++i) {
            // The position in `known` becomes the value of the case: "Improve sleep" matches index
            // 3 and gives the case with value 3. A change to the enum's order needs the same
            // change in this list.
            if (compact(name) == compact(QLatin1StringView(known[i])))
                goals.append(OnboardingOtherGoalsItem(i));
        }
    }
    return goals;
}

} // namespace

// A missing key gives an undefined value, which the parsers turn into nothing. Figures out of
// range are dropped and not clamped: a height of 90 counts as no height, and then isSufficient()
// is false.
WebFunnelProfile::WebFunnelProfile(const QJsonObject &answers)
    : firstName(text(answers[QLatin1StringView("name")])),
      goal(mainGoal(answers[QLatin1StringView("main goal")])),
      age(wholeNumber(answers[QLatin1StringView("age")], 13, 100)),
      gender(byCompactName<UserGender>(answers[QLatin1StringView("gender")])),
      heightCm(number(answers[QLatin1StringView("height")], 100, 250)),
      weightKg(number(answers[QLatin1StringView("weight")], 30, 350)),
      targetWeightKg(number(answers[QLatin1StringView("target weight")], 30, 350)),
      timeToGoalWeeks(wholeNumber(answers[QLatin1StringView("time to goal")], 2, 104)),
      activityLevel(byCompactName<UserActivity>(answers[QLatin1StringView("activity level")])),
      diet(foodDiet(answers[QLatin1StringView("food diet")])),
      exclusions{{}, listed<SettingsAversionType>(answers[QLatin1StringView("aversions")])},
      otherGoals(otherGoalsNamed(texts(answers[QLatin1StringView("other goals")])))
{
    // Compared with the text of each case and not with its raw name; store() writes that same
    // text.
    if (const auto written = text(answers[QLatin1StringView("exercise frequency")]))
        exerciseFrequency =
            byName<ExerciseFrequency>(*written, [](ExerciseFrequency f) { return ::text(f); });

    const QJsonValue allergies = answers[QLatin1StringView("allergies")];
    const QStringList names = texts(allergies);
    // More entries than names means that some couldn't be read. A list of one text and one number
    // yields no names, and 2 > 0 sets the flag; an object with any key does so too. An empty list
    // leaves it unset.
    hasUnknownAllergy = allergies.toArray().size() + allergies.toObject().size() > names.size();
    for (const QString &name : names) {
        const QList<SettingsAllergyType> meant = allergiesNamed(name);
        hasUnknownAllergy = hasUnknownAllergy || meant.isEmpty();
        for (const SettingsAllergyType allergy : meant) {
            // One word can mean two allergies, so a later answer may name one that is already in
            // the list.
            if (!exclusions.allergies.contains(allergy))
                exclusions.allergies.append(allergy);
        }
    }
}

DatabaseResult<> WebFunnelProfile::store(UserManager &user) const
{
    // Starts out as a success, without which `keep` would never call a setter. After a failure the
    // remaining setters are skipped and that first error is returned.
    DatabaseResult<> stored;
    const auto keep = [&stored](const auto &answer, const auto &setter) {
        if (stored && answer)
            stored = setter(*answer);
    };
    keep(age, [&](int years) { return user.setBirthDate(years); });
    keep(gender, [&](UserGender value) { return user.setGender(value); });
    keep(heightCm, [&](double centimeters) { return user.setHeight(centimeters); });
    keep(weightKg, [&](double kilograms) { return user.setWeight(kilograms, Clock::now()); });
    keep(targetWeightKg, [&](double kilograms) { return user.setTargetWeight(kilograms); });
    keep(activityLevel, [&](UserActivity level) { return user.setActivityLevel(level); });
    keep(diet, [&](UserFoodDiet value) { return user.setFoodDiet(value); });
    keep(goal, [&](SettingsGoalType value) { return user.setGoal(value); });
    keep(timeToGoalWeeks, [&](int weeks) { return user.setTimeToGoal(weeks); });
    // The settings stay untouched when a setter failed.
    if (!stored)
        return stored;
    return user.updateSettings([this](RMUserSettings &settings) {
        const auto replace = [](QStringList &list, const auto &items, const auto &written) {
            // An empty list may mean that nothing was asked or understood, so it doesn't erase
            // what is stored.
            if (items.isEmpty())
                return;
            list.clear();
            for (const auto item : items)
                list.append(written(item));
        };
        if (firstName)
            settings.firstName = firstName;
        if (exerciseFrequency)
            settings.exerciseFrequency = ::text(*exerciseFrequency);
        // What somebody chose here for an unknown one stays when a restart fetches the answers again.
        const QStringList chosen = hasUnknownAllergy ? settings.allergies : QStringList();
        // The copy in `chosen` has to be taken before this line clears the list. With nuts and
        // molluscs stored, and nuts and an unknown allergy answered, the list becomes nuts, then
        // nuts, nuts, molluscs, and without duplicates nuts, molluscs. With no unknown allergy
        // `chosen` is empty and the new answers alone remain.
        replace(settings.allergies, exclusions.allergies, rawText<SettingsAllergyType>);
        settings.allergies.append(chosen);
        settings.allergies.removeDuplicates();
        replace(settings.aversions, exclusions.aversions, rawText<SettingsAversionType>);
        replace(settings.otherGoals, otherGoals, storedText<OnboardingOtherGoalsItem>);
    });
}
