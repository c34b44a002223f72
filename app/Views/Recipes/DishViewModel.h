#pragma once

#include "DishRows.h"
#include "RecipeCard.h"

#include <QQmlParserStatus>

// What the pages of a recipe and of a planned meal have in common: a dish for one to nine people.
class DishViewModel : public QObject, public QQmlParserStatus
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A recipe and a meal are dishes.")
    Q_INTERFACES(QQmlParserStatus)
    Q_PROPERTY(int mealType MEMBER m_mealType) // that it is logged to
    Q_PROPERTY(QString origin MEMBER m_origin) // the text of an AnalyticsOrigin

    Q_PROPERTY(QString name READ name NOTIFY changed)
    Q_PROPERTY(QUrl imageUrl READ imageUrl NOTIFY changed)
    Q_PROPERTY(QString calories READ calories NOTIFY changed)
    Q_PROPERTY(QString prepTime READ prepTime NOTIFY changed) // both empty when there is nothing to do
    Q_PROPERTY(QString cookTime READ cookTime NOTIFY changed)
    Q_PROPERTY(QList<MacroFigure> macros READ macros NOTIFY changed)
    Q_PROPERTY(QString trackText READ trackText NOTIFY changed)
    Q_PROPERTY(QVariantList foods READ foods NOTIFY changed) // one for each recipe, to be logged

    Q_PROPERTY(QList<BoosterRow> boosters READ boosters NOTIFY changed)
    Q_PROPERTY(QString boostersTitle READ boostersTitle NOTIFY changed)
    Q_PROPERTY(QString boostersText READ boostersText NOTIFY changed)

    Q_PROPERTY(int portions READ portions NOTIFY portionsChanged)
    Q_PROPERTY(QString portionsText READ portionsText NOTIFY portionsChanged)
    Q_PROPERTY(QList<IngredientRow> ingredients READ ingredients NOTIFY portionsChanged)

    Q_PROPERTY(bool isFavorite READ isFavorite NOTIFY favoriteChanged)

public:
    static constexpr int mostPortions = 9;

    explicit DishViewModel(QObject *parent = nullptr);

    void classBegin() override {}

    virtual QString name() const = 0;
    virtual QUrl imageUrl() const = 0;
    QString calories() const;
    QString prepTime() const;
    QString cookTime() const;
    QList<MacroFigure> macros() const { return MacroFigure::of(m_meal.recipes); }
    QString trackText() const; // "520 kcal • 1 serving"

    QList<BoosterRow> boosters() const { return BoosterRow::of(m_ingredients); }
    QString boostersTitle() const;
    QString boostersText() const;

    int portions() const { return m_portions; }
    QString portionsText() const;
    QList<IngredientRow> ingredients() const;
    Q_INVOKABLE void changePortions(int by);

    bool isFavorite() const { return m_isFavorite; }
    // False when the change could not be stored.
    Q_INVOKABLE virtual bool toggleFavorite() = 0;

    QVariantList foods() const;

Q_SIGNALS:
    void changed();
    void portionsChanged();
    void favoriteChanged();

protected:
    void setDish(const RMMeal &meal, const QList<RMRecipeIngredient> &ingredients);
    const RMMeal &meal() const { return m_meal; }

    int m_mealType = int(MealType::lunch);
    QString m_origin;

private:
    QStringList boosterNames() const;
    void readFavorites();

    RMMeal m_meal;
    QList<RMRecipeIngredient> m_ingredients;
    int m_portions = 1;
    bool m_isFavorite = false;
};
