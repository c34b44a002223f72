#pragma once

#include "Models/Recipes/PublicAPIRecipeFilters.h"
#include "Services/Recipes/RecipeCollectionsService.h"
#include "Views/Recipes/RecipeCard.h"
#include "Views/Rows.h"

// A collection that somebody put together: a row of cards under its name.
struct CuratedRecipeSection
{
    Q_GADGET
    QML_VALUE_TYPE(curatedRecipeSection)
    Q_PROPERTY(int id MEMBER id)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QList<RecipeCard> recipes MEMBER recipes)
    // Shown by the advent calendar itself, which has a band of its own.
    Q_PROPERTY(bool isAdventCalendar MEMBER isAdventCalendar)

public:
    int id = 0;
    QString title;
    QList<RecipeCard> recipes;
    bool isAdventCalendar = false;

    bool operator==(const CuratedRecipeSection &) const = default;
};

// The recipe of the day and the collections. What was kept is shown at once; the service is asked again
// when that is older than a quarter of an hour, or when the user wants it.
class RecipesHomeViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(State state READ state NOTIFY changed)
    Q_PROPERTY(bool hasDailyRecipe READ hasDailyRecipe NOTIFY changed)
    Q_PROPERTY(RecipeCard dailyRecipe READ dailyRecipe NOTIFY changed)
    Q_PROPERTY(RowsModel *curatedSections READ curatedSections CONSTANT)
    Q_PROPERTY(bool isRefreshing READ isRefreshing NOTIFY isRefreshingChanged)

public:
    enum State { Loading, Ready, Failed };
    Q_ENUM(State)

    explicit RecipesHomeViewModel(QObject *parent = nullptr);
    ~RecipesHomeViewModel() override;

    State state() const { return m_state; }
    bool hasDailyRecipe() const { return m_dailyRecipe.has_value(); }
    RecipeCard dailyRecipe() const { return m_dailyRecipe.value_or(RecipeCard()); }
    RowsModel *curatedSections() { return &m_sections; }
    bool isRefreshing() const { return m_isRefreshing; }

    Q_INVOKABLE void refresh(bool force = false);

Q_SIGNALS:
    void changed();
    void isRefreshingChanged();

private:
    using Snapshot = RecipeCollectionsSnapshot;

    bool isFresh() const;
    void fetch();
    void take(const NetworkResult<Snapshot> &answer);
    void apply(const std::optional<Snapshot> &snapshot);
    void show();
    QList<PublicAPICollection> suitableCollections() const;
    std::optional<PublicAPIRecipeSummary>
    pickDailyRecipe(const QList<PublicAPICollection> &collections) const;
    void setRefreshing(bool refreshing);

    std::optional<PublicAPIRecipeFilters> m_filters;
    std::optional<Snapshot> m_snapshot;
    State m_state = Loading;
    std::optional<RecipeCard> m_dailyRecipe;
    Rows<CuratedRecipeSection> m_sections{"section"};
    QFuture<NetworkResult<Snapshot>> m_fetch;
    int m_fetchNumber = 0; // of the one that counts
    bool m_isRefreshing = false;
};
