/*
 * Turns a recipe into what is shown, logged and stored: sentences for its steps, picture
 * addresses, a Food, and column and JSON forms. A step knows its ingredients by id alone, so
 * text() needs the lines of the same recipe; ingredientsText() finds each line there and lets the
 * ingredient word its own name. Amounts are kept for one portion: the texts multiply them by the
 * portions asked for, while food() logs a single one.
 */
#include "RMRecipe.h"

#include "PictureAddress.h"
#include "RecipeTimes.h"

#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Format.h"

#include <QCoreApplication>
#include <algorithm>
#include <cmath>

namespace {

// The result points into the given list, so it holds only while that list lives unchanged. Lines
// without an ingredient never match.
const RMRecipeIngredient *lineOf(int ingredientId, const QList<RMRecipeIngredient> &lines)
{
    const auto found =
        std::find_if(lines.begin(), lines.end(), [ingredientId](const RMRecipeIngredient &line) {
            return line.ingredient && line.ingredient->id == ingredientId;
        });
    return found == lines.end() ? nullptr : &*found;
}

QString during(int seconds)
{
    constexpr int night = 8 * 3600;
    const QString time = RecipeTimes::text(seconds);
    // The wording changes at 28800 seconds exactly; both texts still name the time.
    return seconds >= night ? qtTrId("Meals.instructions.overnight").arg(time)
                            : qtTrId("Meals.instructions.cook.during").arg(time);
}

// "2", "½"; none where the amount is no number of halves.
std::optional<QString> eggsText(double grams)
{
    constexpr double gramsOfAnEgg = 55;
    const double eggs = grams / gramsOfAnEgg;
    const double halves = std::round(eggs * 2);
    // The amount may be off by a tenth of the eggs. 82 g is 1.49 eggs, near enough to 3 halves for
    // "1½"; 70 g is 1.27, too far from 1.5, and gives none. Under a quarter of an egg the halves
    // round to 0, which gives none too.
    if (halves < 1 || std::abs(eggs - halves / 2) > 0.1 * eggs)
        return std::nullopt;
    const int whole = int(halves) / 2;
    return (whole > 0 ? QString::number(whole) : QString()) +
           (int(halves) % 2 > 0 ? QStringLiteral("½") : QString());
}

} // namespace

std::optional<RecipeFamily> recipeFamily(int number)
{
    // The upper bound is aperitif, so a family numbered above it would be refused until this line
    // changes.
    return number >= 0 && number <= int(RecipeFamily::aperitif) ? std::optional(RecipeFamily(number))
                                                                : std::nullopt;
}

// --- Texts

QString RMRecipeIngredient::quantityText(int portions) const
{
    // Grams or millilitres become kilograms or litres for all portions: 150 for 2 portions is 0.3.
    const double amount = double(weightOrVolume) * portions / 1000;
    // Nobody can measure "0.2 fl oz" of oil, nor "0.1 oz" of baking powder: so little stays metric.
    constexpr double leastOunces = 0.5;
    // The whole amount is tested, not that of one portion: 10 ml is about a third of a fluid ounce
    // and stays metric, while two portions of it pass the limit.
    if (ingredient && ingredient->isVolume())
        return Units::volumeText(amount, true, Units::litersToFluidOunces(amount) < leastOunces);
    if (ingredient && ingredient->isEggs()) {
        // Eggs that make no number of halves fall through to their weight.
        if (const auto eggs = eggsText(1000 * amount))
            return *eggs;
    }
    return Units::weightText(amount, true, Units::kilogramsToOunces(amount) < leastOunces);
}

std::optional<QString>
RMRecipeInstruction::ingredientsText(const QList<RMRecipeIngredient> &recipeIngredients, int portions) const
{
    // The article code chooses the wording: 1 is the quantity with "of" and the name, 2 the name
    // with its article, 3 "of" and the name without a quantity. Other codes name no ingredients.
    if (article < 1 || article > 3)
        return std::nullopt;
    QStringList phrases;
    for (const int id : ingredients) {
        const RMRecipeIngredient *line = lineOf(id, recipeIngredients);
        // An id without a line is left out of the phrase. A line that was found has an ingredient,
        // which the branches below rely on.
        if (!line)
            continue;
        if (article == 1)
            phrases.append(line->quantityText(portions) + QLatin1Char(' ') +
                           line->ingredient->ofArticledName(true));
        else if (article == 2)
            phrases.append(line->ingredient->articledName(line->ingredient->hasSingularArticle()));
        else
            phrases.append(line->ingredient->ofArticledName(true));
    }
    const QString last = QLatin1Char(' ') + qtTrId("Meals.instructions.and") + QLatin1Char(' ');
    return Format::joined(phrases, QStringLiteral(", "), last);
}

// The order of the parts is the order of the words in the sentence. Each part is optional, and
// times below one second are not mentioned.
QString RMRecipeInstruction::text(const QList<RMRecipeIngredient> &recipeIngredients, int portions) const
{
    QStringList parts;
    if (action)
        parts.append(RMLocalizedString::preferredName(action->text));
    if (const auto named = ingredientsText(recipeIngredients, portions))
        parts.append(*named);
    if (additionalAction)
        parts.append(RMLocalizedString::preferredName(additionalAction->text));
    if (ustensil)
        parts.append(RMLocalizedString::preferredName(ustensil->name));
    if (cookTime >= 1)
        parts.append(during(cookTime));
    if (waitTime >= 1)
        parts.append(during(waitTime));
    // Has to come before the join, where an empty part would leave two blanks in a row.
    parts.removeAll(QString()); // what one language says before the ingredients, another says after them
    // A wording may go on with a comma.
    return parts.join(QLatin1Char(' ')).replace(QStringLiteral(" ,"), QStringLiteral(","));
}

// --- Pictures

QString RMRecipe::imagePath() const
{
    return QStringLiteral("recipes/%1.2.jpg").arg(id);
}

QString RMRecipe::secondaryImagePath() const
{
    return QStringLiteral("recipes/%1.1.jpg").arg(id);
}

QUrl RMRecipe::imageURL() const
{
    // An address that came with the recipe goes before the one made from its id.
    return webAddress(remoteImageURL ? *remoteImageURL : pictureAddress(imagePath()));
}

// --- Logging

Food RMRecipe::food() const
{
    FoodServing portion;
    portion.isDefault = true;
    portion.servingAmount = 1;
    portion.servingUnit = ServingUnit::gram;
    portion.measurementDescription = qtTrId("meal_portion");
    // Starting from 0 makes a sum of each of these, even where no ingredient states it; without
    // this they would be absent until one did.
    for (const MicronutrientField &field : micronutrientFields)
        portion.*field.amount = 0;
    for (const RMRecipeIngredient &line : ingredients) {
        // The facts are for 100 g or 100 ml, so 150 counts 1.5 times. The divisor is a double
        // because whole numbers would cut that to 1.
        if (line.ingredient)
            portion += *line.ingredient * (line.weightOrVolume / 100.0);
    }
    // Must follow the loop: the recipe's own figure replaces the energy summed from the
    // ingredients.
    portion.calories = calories;
    portion.addedSugar.reset(); // no ingredient says the two
    portion.transFat.reset();
    Food food;
    food.recipeId = id;
    food.name = name();
    if (!imageURL().isEmpty())
        food.images = {{imageURL().toString(QUrl::FullyEncoded), {}}};
    food.servings = {portion};
    return food;
}

// --- Storage

Where RecipeCodes::with(const std::string &column, int code)
{
    // The bars belong to the search, so that 4 finds "|4|12|" but not "|14|". The column name goes
    // into the SQL as it stands; only the code is bound.
    return where("instr(" + column + ", ?) > 0", QStringLiteral("|%1|").arg(code));
}

void Stored<RecipeCodes>::bind(SQLite::Statement &statement, int index, const RecipeCodes &codes)
{
    // Each code gets a bar on both sides, as with() expects: 3 and 12 become "|3|12|", and no
    // codes become "|".
    std::string text = "|";
    for (const int code : codes)
        text += std::to_string(code) + '|';
    statement.bind(index, text);
}

bool Stored<RecipeCodes>::read(const SQLite::Column &column, RecipeCodes &codes)
{
    const QString text = QString::fromUtf8(column.getText(), column.getBytes());
    // Skipping empty parts drops the outer bars, so "|" reads as no codes. Codes are appended, so
    // the list should come in empty; a part that is no number becomes 0.
    for (const QString &code : text.split(QLatin1Char('|'), Qt::SkipEmptyParts))
        codes.append(code.toInt());
    return true;
}

void readJson(const JsonNode &node, RMRecipeIngredient &line)
{
    // Only the id is stored with a line. The ingredient's names and nutrition facts stay at their
    // defaults until someone fills them in by that id.
    line.ingredient.emplace().id = node.required<int>("ingredient");
    line.weightOrVolume = node.required<int>("weightOrVolume");
}

QJsonValue toJson(const RMRecipeIngredient &line)
{
    // A line without an ingredient is written with the id 0, because reading requires the key.
    return QJsonObject{{QStringLiteral("ingredient"), line.ingredient ? line.ingredient->id : 0},
                       {QStringLiteral("weightOrVolume"), line.weightOrVolume}};
}

void readJson(const JsonNode &node, RMInstructionAction &action)
{
    action.id = node.required<int>("id");
    action.text = node.required<QList<RMLocalizedString>>("text");
}

void readJson(const JsonNode &node, RMInstructionUstensil &ustensil)
{
    ustensil.id = node.required<int>("id");
    ustensil.name = node.required<QList<RMLocalizedString>>("name");
}

void readJson(const JsonNode &node, RMRecipeInstruction &step)
{
    // These three may be missing; the numbers and the list of ingredients must be there.
    step.action = node.optional<RMInstructionAction>("action");
    step.additionalAction = node.optional<RMInstructionAction>("additionalAction");
    step.ustensil = node.optional<RMInstructionUstensil>("ustensil");
    step.cookTime = node.required<int>("cookTime");
    step.waitTime = node.required<int>("waitTime");
    step.article = node.required<int>("article");
    step.ingredients = node.required<QList<int>>("ingredients");
}

QJsonValue toJson(const RMRecipeInstruction &step)
{
    QJsonObject object{{QStringLiteral("cookTime"), step.cookTime},
                       {QStringLiteral("waitTime"), step.waitTime},
                       {QStringLiteral("article"), step.article},
                       {QStringLiteral("ingredients"), toJson(step.ingredients)}};
    const auto action = [](const RMInstructionAction &one) {
        return QJsonObject{{QStringLiteral("id"), one.id}, {QStringLiteral("text"), toJson(one.text)}};
    };
    // An absent part writes no key at all, which is how the reader above knows it as absent.
    if (step.action)
        object.insert(QStringLiteral("action"), action(*step.action));
    if (step.additionalAction)
        object.insert(QStringLiteral("additionalAction"), action(*step.additionalAction));
    if (step.ustensil) {
        object.insert(QStringLiteral("ustensil"),
                      QJsonObject{{QStringLiteral("id"), step.ustensil->id},
                                  {QStringLiteral("name"), toJson(step.ustensil->name)}});
    }
    return object;
}
