/*
 * Supplies the plan's figures by asking the shared managers at every read, without keeping a copy
 * of the targets. The shares are the exception: they are worked out once at construction, so
 * another goal shows in them only in a new model. The single signal changed() serves all the other
 * properties.
 */
#include "NutritionRecommendationsModel.h"

#include "Managers/TrackedFoodManager.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuUtils/Format.h"

NutritionRecommendationsModel::NutritionRecommendationsModel(QObject *parent) : QObject(parent)
{
    const MacroSplit split = MacroSplit::recommended(UserManager::shared().goalOfShares());
    carbsPercent = split.carbs;
    proteinPercent = split.protein;
    fatPercent = split.fat;
    // These signals lead straight to changed(), which makes bindings read again; with this as the
    // receiver, the connections end when the model does.
    connect(&HealthKitManager::shared(), &HealthKitManager::calorieFiguresChanged, this,
            &NutritionRecommendationsModel::changed);
    connect(&TrackedFoodManager::shared(), &TrackedFoodManager::dailyNeedsChanged, this,
            &NutritionRecommendationsModel::changed);
    // Another unit alters the texts although the targets stay the same.
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this,
            &NutritionRecommendationsModel::changed);
}

int NutritionRecommendationsModel::caloriesNeeds() const
{
    return HealthKitManager::shared().dailyCalorieTarget();
}

QString NutritionRecommendationsModel::caloriesText() const
{
    return Format::integerText(MeasurementPreferences::energyValue(caloriesNeeds()));
}

QString NutritionRecommendationsModel::energyUnit()
{
    return MeasurementPreferences::energyUnitSymbol();
}

int NutritionRecommendationsModel::carbsGrams() const
{
    return TrackedFoodManager::shared().dailyCarbsNeeds();
}

int NutritionRecommendationsModel::proteinGrams() const
{
    return TrackedFoodManager::shared().dailyProteinNeeds();
}

int NutritionRecommendationsModel::fatGrams() const
{
    return TrackedFoodManager::shared().dailyFatNeeds();
}
