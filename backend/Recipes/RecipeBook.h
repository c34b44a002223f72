#pragma once

#include <QDate>
#include <QHash>
#include <QJsonArray>
#include <QJsonObject>
#include <string>
#include <vector>

// The recipes as the build packed them, in the words of the service.
class RecipeBook
{
public:
    explicit RecipeBook(const QString &folder);

    struct Range
    {
        int above = 0; // not this itself
        int most = 0;
    };
    // What somebody wants to see. What is empty leaves nothing out.
    struct Filter
    {
        QString text = {};
        QList<int> families = {};
        QList<int> diets = {}; // suits one of them
        QList<Range> minutes = {};
        QList<Range> calories = {};
        QStringList withoutAllergens = {}; // in the service's words: "cow-milk"
        QList<int> withoutIngredients = {};
    };

    struct Recipe
    {
        int id = 0;
        int family = 0;
        QList<int> diets;
        int minutes = 0;
        int calories = 0;
        quint32 allergens = 0; // a bit for each of the names
        std::vector<int> ingredients;
        std::vector<std::string> nameWords;
        std::vector<std::string> otherWords; // of the ingredients
        bool isGift = false;                 // of the advent calendar: not to be found before its day
        QByteArray summary;                  // as JSON
    };

    // What fits best first; without a text in the order of the book.
    std::vector<const Recipe *> find(const Filter &filter) const;
    // Everything about a recipe; empty when there is none.
    QJsonObject whole(int id) const;

    // The rows of the recipes tab, as JSON. Of each only what the filter lets through.
    QByteArray collections(const Filter &filter, QDate today) const;
    // The recipes behind the presents of December.
    QByteArray adventCalendar(QDate today, int limit) const;

private:
    struct Collection
    {
        QJsonObject head; // without its recipes
        QList<int> recipes;
    };

    std::vector<const Recipe *> find(const Filter &filter, const std::vector<std::string> &typed,
                                     bool withSlips) const;
    bool fits(const Recipe &recipe, const Filter &filter, quint32 allergens) const;

    std::vector<Recipe> m_recipes;
    QHash<int, size_t> m_places;
    QHash<int, QJsonObject> m_wholes;
    QHash<int, QJsonObject> m_ingredients;
    std::vector<Collection> m_collections;
    QList<int> m_gifts;
};
