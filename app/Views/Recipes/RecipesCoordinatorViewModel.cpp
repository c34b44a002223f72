/*
 * Fetches a recipe by its number and opens its sheet through the inherited show(), or tells of the
 * failure with a log line, an event and a toast.
 */
#include "RecipesCoordinatorViewModel.h"

#include "Analytics/Event.h"
#include "TovuKoviUIKit/Popups/ToastQueue.h"

#include <QCoreApplication>

RecipesCoordinatorViewModel::~RecipesCoordinatorViewModel()
{
    cancelRunning(m_fetch);
}

void RecipesCoordinatorViewModel::showRecipe(int id, const QString &origin)
{
    // An optional and not a plain number, so that 0 would count as loading, too.
    if (m_loadingRecipeId)
        return;
    m_loadingRecipeId = id;
    m_fetch = RecipeCollectionsService::shared().fetchRecipe(id);
    // With this as context, the answer is handled on the thread of this object.
    m_fetch.then(this, [this, id, origin](const NetworkResult<PublicAPIRecipe> &answer) {
        // Cleared before the outcome is looked at, so that a failed recipe can be tried again.
        m_loadingRecipeId.reset();
        if (answer)
            return show(QStringLiteral("recipe"),
                        {{QStringLiteral("recipe"), QVariant::fromValue(answer->makeRMRecipe())},
                         {QStringLiteral("origin"), origin}});
        qWarning("Recipe %d failed to load: %ls", id, qUtf16Printable(answer.error().message));
        track(Event::RecipesLoadFailed{.sourceScreen = QStringLiteral("recipe detail"),
                                       .errorCode = answer.error().code()});
        ToastQueue::shared().showText(qtTrId("Something went wrong"),
                                      QStringLiteral("exclamationmark.triangle.fill"));
    });
}
