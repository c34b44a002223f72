#include "EditServingViewModel.h"

#include "Managers/DraftedFoodManager.h"
#include "Services/FoodDatabase/NutritionInfosManager.h"

#include <algorithm>

void EditServingViewModel::setDraftId(const QString &id)
{
    const auto drafts = DraftedFoodManager::shared().drafts().value_or(std::vector<DraftedFood>());
    const auto draft =
        std::find_if(drafts.begin(), drafts.end(), [&id](const DraftedFood &one) { return one.id == id; });
    if (draft == drafts.end())
        return;
    m_draft = *draft;
    if (!m_draft.servings.isEmpty())
        return offer(m_draft.servings.list());
    if (!m_draft.foodId)
        return offer({m_draft.ownServing()});

    Q_EMIT changed();
    NutritionInfosManager::shared()
        .food(*m_draft.foodId)
        .then(this, [this](const NetworkResult<Food> &answer) {
            if (!answer || answer->servings.isEmpty())
                return offer({m_draft.ownServing()});
            m_draft.servings = answer->servings;
            offer(answer->servings);
        });
}

void EditServingViewModel::offer(const QList<FoodServing> &servings)
{
    const auto named = std::find_if(servings.begin(), servings.end(), [this](const FoodServing &serving) {
        return serving.measurementDescription &&
               serving.measurementDescription == m_draft.measurementDescription;
    });
    const FoodServing serving = named == servings.end() ? servings.constFirst() : *named;
    m_quantityEdit = QVariant::fromValue(
        QuantityEditContext(m_draft.id, servings, serving, m_draft.initialQuantity(serving)));
    Q_EMIT changed();
}

bool EditServingViewModel::commit(const QVariant &serving, double quantity)
{
    const FoodServing chosen = serving.value<FoodServing>();
    DraftedFood edited = m_draft;
    edited.apply(chosen, chosen.multiplier(quantity));
    return DraftedFoodManager::shared().update(edited.id, edited).has_value();
}
