/*
 * Reads collections and recipe summaries from JSON and decides whether a collection is featured on
 * a given day. The readJson() overloads build on each other: lists and pages read their
 * collections, and these their summaries and featuring. The featured days stay text while reading
 * and are only turned into dates by isFeatured(), so an odd date doesn't make the reading fail.
 */
#include "PublicAPICollection.h"

// Pieces that aren't numbers are skipped, and exactly three numbers must remain. Month and day are
// added to the first of January, so too large a value rolls over: "2024-13-01" is 1 January 2025,
// and so is "2024-12-32".
std::optional<QDate> PublicAPICollectionFeaturing::date(const QString &text)
{
    QList<int> numbers;
    for (const QString &piece : text.split(u'-', Qt::SkipEmptyParts)) {
        bool isNumber = false;
        const int number = piece.toInt(&isNumber);
        if (isNumber)
            numbers.append(number);
    }
    if (numbers.size() != 3)
        return std::nullopt;
    // The 32nd is the first of the next month.
    const QDate day = QDate(numbers[0], 1, 1).addMonths(numbers[1] - 1).addDays(numbers[2] - 1);
    // QDate knows no year 0, so such a text gives no date.
    return day.isValid() ? std::optional(day) : std::nullopt;
}

bool PublicAPICollection::isFeatured(QDate day) const
{
    if (!featured)
        return false;
    const auto from = PublicAPICollectionFeaturing::date(featured->from.value_or(QString()));
    const auto until = PublicAPICollectionFeaturing::date(featured->until.value_or(QString()));
    // Both ends belong to the span: with "2024-12-01" and "2024-12-24" the 24th still counts and
    // the 25th doesn't. With neither end, any day does.
    return (!from || day >= *from) && (!until || day <= *until);
}

void readJson(const JsonNode &node, PublicAPIRecipeSummary &summary)
{
    summary.id = node.required<int>("id");
    summary.names = node.required<QList<RMLocalizedString>>("names");
    summary.family = node.required<int>("family");
    summary.mealTypes = node.required<QList<int>>("mealTypes");
    summary.diets = node.required<QList<int>>("diets");
    summary.calories = node.required<int>("calories");
    summary.prepAndCookTime = node.required<int>("prepAndCookTime");
    // A missing time becomes 0 and can't be told from a real 0 afterwards.
    summary.waitTime = node.optional<int>("waitTime").value_or(0);
    summary.imageName = node.optional<QString>("imageName");
    summary.plateImageName = node.optional<QString>("plateImageName");
}

void readJson(const JsonNode &node, PublicAPICollectionFeaturing &featuring)
{
    // Both ends are optional, so without this check nothing here insists on an object, and
    // something else could pass as a span open at both ends.
    if (!node.value().isObject())
        node.fail(QStringLiteral("Not a JSON object"));
    featuring.from = node.optional<QString>("from");
    featuring.until = node.optional<QString>("until");
}

namespace {

// What a collection has in common in both of its forms. The recipes and their count are left to
// the callers, because their keys differ.
void readHead(const JsonNode &node, PublicAPICollection &collection)
{
    collection.id = node.required<int>("id");
    collection.event = node.optional<QString>("event");
    collection.names = node.required<QList<RMLocalizedString>>("names");
    collection.featured = node.optional<PublicAPICollectionFeaturing>("featured");
}

} // namespace

void readJson(const JsonNode &node, PublicAPICollection &collection)
{
    readHead(node, collection);
    collection.recipes = node.required<QList<PublicAPIRecipeSummary>>("recipes");
    collection.totalRecipes = node.required<int>("totalRecipes");
}

void readJson(const JsonNode &node, PublicAPICollectionList &list)
{
    list.items = node.required<QList<PublicAPICollection>>("items");
}

void readJson(const JsonNode &node, PublicAPICollectionPage &page)
{
    readHead(node, page.collection);
    // In a page the recipes are under "items" and their count under "total", not under "recipes"
    // and "totalRecipes". The count may exceed the recipes held here.
    page.collection.recipes = node.required<QList<PublicAPIRecipeSummary>>("items");
    page.collection.totalRecipes = node.required<int>("total");
    page.page = node.required<int>("page");
    page.limit = node.required<int>("limit");
}

void readJson(const JsonNode &node, PublicAPIRecipeSummaryList &list)
{
    list.items = node.required<QList<PublicAPIRecipeSummary>>("items");
    list.page = node.required<int>("page");
    list.limit = node.required<int>("limit");
    list.total = node.required<int>("total");
}
