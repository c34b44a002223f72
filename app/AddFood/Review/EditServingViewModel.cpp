/*
 * Lets the quantity and serving of one draft be edited. setDraftId() has to come first: it copies
 * the draft and fetches its servings if it has none, then offer() publishes the context to choose
 * from. commit() writes the choice back.
 */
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
    if (!m_draft.servings.isEmpty() || !m_draft.foodId)
        return offer();

    // Announces the draft before its servings are there, so it needn't wait for the network.
    Q_EMIT changed();
    NutritionInfosManager::shared()
        .food(*m_draft.foodId)
        .then(this, [this](const NetworkResult<Food> &answer) {
            if (answer)
                m_draft.servings = answer->servings;
            // Offered even when the fetch failed, with what offeredServings() makes of the draft
            // alone.
            offer();
        });
}

void EditServingViewModel::offer()
{
    m_quantityEdit = QVariant::fromValue(QuantityEditContext(m_draft.id, m_draft, m_draft.offeredServings()));
    Q_EMIT changed();
}

bool EditServingViewModel::commit(const QVariant &serving, double quantity)
{
    // Edited as a copy, so a failed update leaves the held draft as it was.
    DraftedFood edited = m_draft;
    edited.setQuantity(serving.value<FoodServing>(), quantity);
    return DraftedFoodManager::shared().update(edited.id, edited).has_value();
}
