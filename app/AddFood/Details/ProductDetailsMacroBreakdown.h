#pragma once

#include <QQmlEngine>
#include <QString>

// Energy and macronutrients of an amount of food, as texts and as the parts of a ring. Shares are those of
// the energy; without any, the three are equal, and the ring is only a track.
struct ProductDetailsMacroBreakdown
{
    Q_GADGET
    QML_VALUE_TYPE(macroBreakdown)
    Q_PROPERTY(bool isEmpty READ isEmpty)
    Q_PROPERTY(QString caloriesText READ caloriesText)
    Q_PROPERTY(QString energyUnit READ energyUnit)
    Q_PROPERTY(QString proteinText READ proteinText)
    Q_PROPERTY(QString carbsText READ carbsText)
    Q_PROPERTY(QString fatText READ fatText)
    Q_PROPERTY(double proteinShare READ proteinShare)
    Q_PROPERTY(double carbsShare READ carbsShare)
    Q_PROPERTY(double fatShare READ fatShare)
    Q_PROPERTY(int proteinPercent READ proteinPercent)
    Q_PROPERTY(int carbsPercent READ carbsPercent)
    Q_PROPERTY(int fatPercent READ fatPercent)

public:
    double calories = 0;   // kilocalories
    double carbsGrams = 0; // like the next two
    double fatGrams = 0;
    double proteinGrams = 0;

    ProductDetailsMacroBreakdown() = default;
    ProductDetailsMacroBreakdown(double energy, double carbs, double fat, double protein)
        : calories(energy), carbsGrams(carbs), fatGrams(fat), proteinGrams(protein)
    {
    }
    // Foods as the diary, a draft or a favourite holds them.
    template<class Foods>
    static ProductDetailsMacroBreakdown of(const Foods &foods);

    bool isEmpty() const { return total() <= 0; }
    QString caloriesText() const; // in the user's unit, whose symbol stands apart
    static QString energyUnit();
    QString proteinText() const;
    QString carbsText() const;
    QString fatText() const;

    double proteinShare() const { return share(proteinGrams * 4); }
    double carbsShare() const { return share(carbsGrams * 4); }
    double fatShare() const { return share(fatGrams * 9); }
    int proteinPercent() const { return percent(proteinGrams * 4); }
    int carbsPercent() const { return percent(carbsGrams * 4); }
    int fatPercent() const { return percent(fatGrams * 9); }

    bool operator==(const ProductDetailsMacroBreakdown &) const = default;

private:
    double total() const { return carbsGrams * 4 + fatGrams * 9 + proteinGrams * 4; }
    double share(double energy) const;
    int percent(double energy) const;
};

template<class Foods>
ProductDetailsMacroBreakdown ProductDetailsMacroBreakdown::of(const Foods &foods)
{
    ProductDetailsMacroBreakdown sum;
    for (const auto &food : foods) {
        sum.calories += food.totalCalories();
        sum.carbsGrams += food.totalCarbs();
        sum.fatGrams += food.totalFat();
        sum.proteinGrams += food.totalProtein();
    }
    return sum;
}
