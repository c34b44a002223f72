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

    Q_PROPERTY(DishFigures figures READ figures NOTIFY changed)
    // "Contains nuts": what the user avoids, and opened nevertheless
    Q_PROPERTY(QString warning READ warning NOTIFY changed)
    Q_PROPERTY(QVariantList foods READ foods NOTIFY changed) // one for each recipe, to be logged

    Q_PROPERTY(int portions READ portions NOTIFY portionsChanged)
    Q_PROPERTY(QString portionsText READ portionsText NOTIFY portionsChanged)
    Q_PROPERTY(QList<IngredientRow> ingredients READ ingredients NOTIFY portionsChanged)

    Q_PROPERTY(bool isFavorite READ isFavorite NOTIFY favoriteChanged)

public:
    static constexpr int mostPortions = 9;

    explicit DishViewModel(QObject *parent = nullptr);

    void classBegin() override {}

    const DishFigures &figures() const { return m_figures; }

    QString warning() const;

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
    void setDish(const QString &name, const QUrl &imageUrl, const RMMeal &meal,
                 const QList<RMRecipeIngredient> &ingredients, int portions = 1);
    const RMMeal &meal() const { return m_meal; }

    int m_mealType = int(MealType::lunch);
    QString m_origin;

private:
    void readFavorites();

    RMMeal m_meal;
    QList<RMRecipeIngredient> m_ingredients;
    DishFigures m_figures;
    int m_portions = 1;
    bool m_isFavorite = false;
};
