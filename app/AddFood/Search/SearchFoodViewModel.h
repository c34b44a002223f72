#pragma once

#include "SearchFoodTab.h"

#include "AddFood/Details/ProductDetailsResult.h"
#include "AddFood/Favorites/FavoriteMealsViewModel.h"
#include "Services/NetworkError.h"
#include "system/Application/Cancel.h"

#include <QTimer>

// The food search: what is typed, what was found for it, and what the user has picked so far. It searches
// once the typing rests; below three characters it offers what was eaten lately.
class SearchFoodViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(SearchFoodTab::Tab searchTab READ searchTab WRITE setSearchTab NOTIFY searchTabChanged)
    Q_PROPERTY(QString query READ query WRITE setQuery NOTIFY changed)
    Q_PROPERTY(Page page READ page NOTIFY changed)
    Q_PROPERTY(bool isRecentMode READ isRecentMode NOTIFY changed) // what is typed is too short to search for
    Q_PROPERTY(FoodListModel *searchResults READ searchResults CONSTANT)
    Q_PROPERTY(FoodListModel *recentFoods READ recentFoods CONSTANT)
    Q_PROPERTY(FavoriteMealsViewModel *favorites READ favorites CONSTANT)
    Q_PROPERTY(FoodListModel *selectedResults READ selectedResults CONSTANT)
    // What is open above the lists: the details of a food, or the choice of its amount as a
    // QuantityEditContext.
    Q_PROPERTY(QVariant presentedFood READ presentedFood NOTIFY presentedChanged)
    Q_PROPERTY(QVariant presentedFavoriteMeal READ presentedFavoriteMeal NOTIFY presentedChanged)
    Q_PROPERTY(QVariant quantityEdit READ quantityEdit NOTIFY quantityEditChanged)
    Q_PROPERTY(QString editedName READ editedName NOTIFY quantityEditChanged)
    Q_PROPERTY(QString editedText READ editedText NOTIFY editedTextChanged)

public:
    enum Page { RecentFoods, NoRecentFoods, Results, Searching, NothingFound, SearchFailed };
    Q_ENUM(Page)

    explicit SearchFoodViewModel(QObject *parent = nullptr);
    ~SearchFoodViewModel() override { cancelRunning(m_request); }

    SearchFoodTab::Tab searchTab() const { return m_searchTab; }
    void setSearchTab(SearchFoodTab::Tab tab);
    QString query() const { return m_query; }
    void setQuery(const QString &query);
    // What stands there. It stays until the answer to what is typed comes, or lets wait.
    Page page() const { return m_page; }
    bool isRecentMode() const;
    // Whether the foods that stand there are those of this word.
    bool answers(const QString &word) const
    {
        return m_page == Results && m_query == word && m_debouncedQuery == word && !m_isSearching;
    }

    FoodListModel *searchResults() { return &m_searchResults; }
    FoodListModel *recentFoods() { return &m_recentFoods; }
    FavoriteMealsViewModel *favorites() { return &m_favorites; }
    FoodListModel *selectedResults() { return &m_selectedResults; }

    void search(const QString &query);
    Q_INVOKABLE void tryAgain() { search(m_query); }
    // Whoever has typed enough and wants to go on: resultsReady() comes as soon as there are any.
    Q_INVOKABLE void submit();
    // The uppermost result, in an amount that is asked for. One that is picked already can be changed.
    Q_INVOKABLE void pickFirst();

    // The round button of a row: takes it back, or picks it. What was just found is picked in an amount.
    Q_INVOKABLE void toggle(FoodListModel *list, int row);
    // This one, and everything that is picked is added.
    Q_INVOKABLE void choose(FoodListModel *list, int row);
    Q_INVOKABLE void open(FoodListModel *list, int row);

    QVariant presentedFood() const { return m_presentedFood; }
    QVariant presentedFavoriteMeal() const { return m_presentedFavoriteMeal; }
    Q_INVOKABLE void pickFood(const ProductDetailsResult &result);
    Q_INVOKABLE void pickFavoriteMeal(const QVariant &meal);
    Q_INVOKABLE void closePresented();

    // The row shows what is being chosen. The editor ends with one of the last two: only a confirmation picks
    // the food.
    QVariant quantityEdit() const { return m_quantityEdit; }
    QString editedName() const { return m_editedFood.name; }
    QString editedText() const { return m_editedText; }
    Q_INVOKABLE void previewQuantity(const QVariant &serving, double quantity);
    Q_INVOKABLE void confirmQuantity(const QVariant &serving, double quantity);
    Q_INVOKABLE void closeQuantityEdit();

Q_SIGNALS:
    void searchTabChanged();
    void changed();
    void resultsReady();
    // Something was picked, or picked again in another amount.
    void picked(const QString &food);
    // Other foods are picked than before, or other amounts.
    void selectionChanged();
    // What is picked is to be added.
    void add();
    void presentedChanged();
    void quantityEditChanged();
    void editedTextChanged();

private:
    Page answer() const;
    void renew();
    void finishSearch(const NetworkResult<QList<Food>> &found);
    void report(const FoodListModel *list) const;
    void pick(const AnySearchFoodListItem &item);
    void present(const QVariant &food);
    // False for what is picked as it stands.
    bool editQuantity(const FoodListModel *list, const AnySearchFoodListItem &item);
    void renewPickedFavorites();
    AnySearchFoodListItem edited(const QVariant &serving, double quantity) const;
    void preview(const AnySearchFoodListItem &item);

    SearchFoodTab::Tab m_searchTab = SearchFoodTab::Search;
    QString m_query;
    QString m_debouncedQuery;
    QTimer m_debounce;
    QTimer m_patience;
    Page m_page = NoRecentFoods;
    QFuture<NetworkResult<QList<Food>>> m_request;
    int m_searches = 0;
    bool m_isSearching = false;
    bool m_searchFailed = false;
    bool m_isSubmitted = false;

    QString m_presentedRow; // what is open was opened from here
    QVariant m_presentedFood;
    QVariant m_presentedFavoriteMeal;
    QVariant m_quantityEdit;
    Food m_editedFood;
    QString m_editedText;
    bool m_addsAfterEdit = false;

    FoodListModel m_selectedResults{this};
    FoodListModel m_searchResults{this, &m_selectedResults};
    FoodListModel m_recentFoods{this, &m_selectedResults};
    FavoriteMealsViewModel m_favorites{this, &m_selectedResults};
};
