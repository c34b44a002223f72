#pragma once

#include "MealFilter.h"

#include "Services/Recipes/RecipeCollectionsService.h"
#include "Views/Recipes/RecipeCard.h"
#include "Views/Rows.h"

#include <QMap>
#include <QTimer>

// The search for recipes: what was typed, the filters that are set, and what was found. Filters search at
// once, typing when it rests.
class RecipesFilterViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString searchText READ searchText WRITE setSearchText NOTIFY searchTextChanged)
    // Whether results take the place of the collections.
    Q_PROPERTY(bool isFiltering READ isFiltering NOTIFY isFilteringChanged)
    Q_PROPERTY(bool isSearching READ isSearching NOTIFY resultsChanged)
    Q_PROPERTY(bool hasFailed READ hasFailed NOTIFY resultsChanged)
    Q_PROPERTY(RowsModel *results READ results CONSTANT)
    Q_PROPERTY(int resultCount READ resultCount NOTIFY resultsChanged) // all that match, not only those here
    Q_PROPERTY(QString emptyText READ emptyText NOTIFY resultsChanged) // why there are none, and what helps
    Q_PROPERTY(QString buttonTitle READ buttonTitle NOTIFY resultsChanged)
    Q_PROPERTY(QList<RecipeFilterGroup> groups READ groups NOTIFY selectionChanged)
    Q_PROPERTY(bool hasSelection READ hasSelection NOTIFY selectionChanged)

public:
    // The chosen values of each filter.
    using Selection = QMap<MealFilterType, QSet<int>>;

    explicit RecipesFilterViewModel(QObject *parent = nullptr);
    ~RecipesFilterViewModel() override;

    QString searchText() const { return m_searchText; }
    void setSearchText(const QString &text);
    bool isFiltering() const;
    bool isSearching() const { return m_isSearching || m_typing.isActive(); }
    bool hasFailed() const { return m_hasFailed; }
    RowsModel *results() { return &m_results; }
    int resultCount() const { return m_resultCount; }
    QString emptyText() const;
    QString buttonTitle() const;

    QList<RecipeFilterGroup> groups() const;
    bool hasSelection() const { return !m_selection.isEmpty(); }
    const Selection &selection() const { return m_selection; }
    Q_INVOKABLE void toggle(MealFilterType type, int value);
    Q_INVOKABLE void clear();

    // The user's diet is set from the beginning, and follows the settings until the user chooses another one
    // here.
    Q_INVOKABLE void syncDefaultSelection();
    Q_INVOKABLE void refresh();

    static PublicAPIClient::QueryItems searchQueryItems(const Selection &selection, const QString &market,
                                                        const QString &text);

Q_SIGNALS:
    void searchTextChanged();
    void selectionChanged();
    void isFilteringChanged();
    void resultsChanged();

private:
    void setSelection(const Selection &selection);
    void search();
    void show(const PublicAPIRecipeSummaryList &found);
    void fail(const NetworkError &error);
    void report(int total) const;

    QString m_searchText;
    QString m_text; // that was searched for last, without blanks around it
    QTimer m_typing;
    Selection m_selection;
    Selection m_defaultSelection;
    QFuture<NetworkResult<PublicAPIRecipeSummaryList>> m_search;
    int m_searchNumber = 0;
    bool m_isSearching = false;
    bool m_hasFailed = false;
    PublicAPIRecipeSummaryList m_found;
    Rows<RecipeCard> m_results{"recipe"};
    int m_resultCount = 0;
};
