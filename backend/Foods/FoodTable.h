#pragma once

#include <QHash>
#include <QStringList>
#include <array>
#include <optional>
#include <vector>

// The foods of the content, and the barcodes of some products.
class FoodTable
{
public:
    // In 100 g; the order is the one of the file.
    enum Nutrient {
        Calories,
        Protein,
        Carbohydrate,
        Fat,
        SaturatedFat,
        PolyunsaturatedFat,
        MonounsaturatedFat,
        TransFat,
        Cholesterol,
        Sodium,
        Potassium,
        Fiber,
        Sugar,
        VitaminD,
        VitaminA,
        VitaminC,
        Calcium,
        Iron,
        NutrientCount
    };

    struct Serving
    {
        QString text; // "slice"
        double grams;
    };

    struct Food
    {
        QString id;
        QString name;
        QString brand;
        QString kind;                             // "Apples"
        QStringList frenchNames;                  // the first one is the food's name; none: it isn't known
        QString otherWords;                       // by which people look for it
        int rank = 0;                             // how everyday it is, up to 9
        std::optional<double> gramsPerMillilitre; // of drinks
        std::vector<Serving> servings;            // the usual one first
        std::vector<Serving> ingredients;         // of dishes, by their ids: what a usual serving is made of
        std::array<float, NutrientCount> nutrients; // not a number: unknown
    };

    // Reads "foods.tsv" and "barcodes.tsv" of this folder; what can't be read is left out and logged.
    explicit FoodTable(const QString &folder);

    const std::vector<Food> &foods() const { return m_foods; }
    const Food *food(const QString &id) const;
    // The text as it was scanned: shorter codes are the same product with leading zeros.
    const Food *foodByBarcode(const QString &barcode) const;

private:
    std::vector<Food> m_foods;
    QHash<QString, size_t> m_byId;
    QHash<QString, QString> m_idByBarcode;
};
