#pragma once

#include "FoodSection.h"
#include "ProductDetailsFigures.h"
#include "ProductDetailsResult.h"
#include "QuantityEditContext.h"

#include "Analytics/AnalyticsOrigin.h"

#include <QDate>
#include <QQmlParserStatus>

// A food with the serving and the quantity that were chosen for it: one to log, or an entry of the diary to
// change. A recipe may have several foods; they share serving and multiplier, and the first one is shown.
class ProductDetailsViewModel : public QObject, public QQmlParserStatus
{
    Q_OBJECT
    QML_ELEMENT
    Q_INTERFACES(QQmlParserStatus)
    // Where it begins, one of them: a Food, a portion of it (ProductDetailsResult), several, or the id of an
    // entry.
    Q_PROPERTY(QVariant food READ food WRITE setFood NOTIFY changed)
    Q_PROPERTY(QVariantList foods READ foods WRITE setFoods NOTIFY changed)
    Q_PROPERTY(qint64 trackedFoodId MEMBER m_trackedFoodId)
    Q_PROPERTY(QDate day MEMBER m_day) // for a food that is new in the diary; today unless it is set
    Q_PROPERTY(int mealType MEMBER m_mealType)
    Q_PROPERTY(QString origin MEMBER m_origin) // the text of an AnalyticsOrigin

    Q_PROPERTY(State state READ state NOTIFY changed)
    Q_PROPERTY(bool isEditing READ isEditing NOTIFY changed)
    Q_PROPERTY(bool isChanged READ isChanged NOTIFY changed) // the entry that is edited, and not stored yet
    Q_PROPERTY(ProductDetailsFigures figures READ figures NOTIFY changed)
    Q_PROPERTY(QList<FoodSection> sections READ sections NOTIFY changed) // one for each of several foods
    Q_PROPERTY(QString totalText READ totalText NOTIFY changed) // the energy of several foods together
    // A QuantityEditContext while the quantity is edited.
    Q_PROPERTY(QVariant quantityEdit READ quantityEdit NOTIFY quantityEditChanged)

    Q_PROPERTY(bool isSomething READ isSomething NOTIFY changed)  // not 0 of it
    Q_PROPERTY(QString addText READ addText NOTIFY changed)       // "Add to lunch"
    Q_PROPERTY(QString loggedText READ loggedText NOTIFY changed) // once it is in the diary

    Q_PROPERTY(bool canBeFavorite READ canBeFavorite NOTIFY changed)
    Q_PROPERTY(bool isFavorite READ isFavorite NOTIFY changed)

public:
    enum State { Loading, Ready, Failed };
    Q_ENUM(State)

    explicit ProductDetailsViewModel(QObject *parent = nullptr);

    void classBegin() override {}
    void componentComplete() override;
    void setFoods(const QList<Food> &foods);
    QVariantList foods() const;
    void setFoods(const QVariantList &foods);

    QVariant food() const
    {
        return m_foods.isEmpty() ? QVariant() : QVariant::fromValue(m_foods.constFirst());
    }
    void setFood(const QVariant &food);

    State state() const { return m_state; }
    bool isEditing() const { return m_entry.has_value(); }
    bool isChanged() const
    {
        return m_entry && (m_serving != m_stored.serving || m_multiplier != m_stored.multiplier);
    }
    const ProductDetailsFigures &figures() const { return m_figures; }
    QList<FoodSection> sections() const;
    QString totalText() const;
    QList<FoodServing> servings() const { return first().servings; }
    std::optional<FoodServing> serving() const { return m_serving; }
    double quantity() const { return m_quantity; }
    double multiplier() const { return m_multiplier; }
    QVariant quantityEdit() const { return m_quantityEdit; }

    bool isSomething() const { return m_multiplier > 0; }
    QString addText() const;
    QString loggedText() const;

    bool canBeFavorite() const { return first().id && (m_isFavorite || m_serving); }
    bool isFavorite() const { return m_isFavorite; }

    Q_INVOKABLE void load();

    // One serving more or less, or its whole amount in grams or millilitres; never down to nothing.
    Q_INVOKABLE void stepQuantity(int steps);
    // The editor shows each change at once. Unless it ends with a confirmation, all is as before.
    Q_INVOKABLE void editQuantity();
    Q_INVOKABLE void applyQuantityEdit(const QVariant &serving, double quantity);
    Q_INVOKABLE void confirmQuantityEdit();
    Q_INVOKABLE void cancelQuantityEdit();

    Q_INVOKABLE ProductDetailsResult result() const;
    // Writes the foods to the diary; the entry that is edited keeps its place. False when nothing was stored.
    Q_INVOKABLE bool addToMeal();
    // False when the change could not be stored.
    Q_INVOKABLE bool toggleFavorite();

Q_SIGNALS:
    void changed();
    void quantityEditChanged();

private:
    struct Portion
    {
        std::optional<FoodServing> serving;
        double multiplier = 1;
        double quantity = 1; // as the user reads it
    };

    Food first() const { return m_foods.value(0); }
    // Puts the figures together anew.
    void show();
    void selectServings();
    void setPortion(const Portion &portion);
    void setQuantityEdit(const QVariant &context);
    std::optional<FoodServing> servingIn(const Food &food) const;
    std::optional<RMTrackedFood> record(const Food &food) const;
    AnalyticsOrigin origin() const;
    QDate day() const { return m_day.isValid() ? m_day : Clock::today(); }

    qint64 m_trackedFoodId = 0;
    QDate m_day;
    int m_mealType = 0;
    QString m_origin;

    State m_state = Loading;
    ProductDetailsFigures m_figures;
    QList<Food> m_foods;
    std::optional<RMTrackedFood> m_entry;
    std::optional<ProductDetailsResult> m_offered;
    std::optional<FoodServing> m_serving;
    double m_multiplier = 1;
    double m_quantity = 1; // as the user reads it
    Portion m_stored;      // of the entry that is edited
    QVariant m_quantityEdit;
    std::optional<Portion> m_before; // of the quantity edit
    bool m_isFavorite = false;
};
