/*
 * Sends a text or a photo to the analysis service and hands the food to the coordinator, or sets a
 * failure that says why there is none. Each start() and cancel() raises m_runs, and every step
 * that answers later compares the number it took along with the present one and gives up if they
 * differ.
 */
#include "FoodAnalysisRun.h"

#include "NamedMeal.h"

#include "Services/FoodDatabase/NutritionInfosManager.h"
#include "TovuUtils/Photos.h"

// The unknown error is sorted out first; after that any known key means the same for a text, and
// for a photo all but notFound become HardToGuess.
FoodAnalysisRun::Failure FoodAnalysisRun::failure(FoodAnalysisError error, bool isPhoto)
{
    if (error == FoodAnalysisError::unknown)
        return AnalysisFailed;
    if (!isPhoto)
        return NoFoodInText;
    return error == FoodAnalysisError::notFood ? NoFoodInPhoto : HardToGuess;
}

void FoodAnalysisRun::start()
{
    cancel();
    setFailure(None);
    if (m_data.isPhoto())
        return sendPhoto();
    follow(NutritionInfosManager::shared().foodAnalysis.analyze(API::AnalyzeText{m_data.text}));
}

void FoodAnalysisRun::sendPhoto()
{
    constexpr qint64 mostBytes = 3'500'000;
    constexpr int longestSide = 1600;
    // cancel() doesn't stop the encoding, only the number does: begun in run 3 and cancelled, it
    // finds 4 and sends nothing.
    Photos::encode(m_data.photo, mostBytes, longestSide)
        .then(this, [this, run = m_runs](const Photos::Encoded &photo) {
            if (run != m_runs)
                return;
            if (!photo)
                return setFailure(AnalysisFailed);
            follow(NutritionInfosManager::shared().foodAnalysis.analyze(
                API::AnalyzeImage{photo->toBase64(), "image/jpeg"}));
        });
}

void FoodAnalysisRun::follow(const QFuture<Answer> &request)
{
    m_request = request;
    m_request.then(this, [this, run = m_runs](const Answer &answer) {
        if (run == m_runs)
            finish(answer);
    });
}

void FoodAnalysisRun::cancel()
{
    ++m_runs;
    cancelRunning(m_request);
}

void FoodAnalysisRun::finish(const Answer &answer)
{
    if (!answer)
        return setFailure(AnalysisFailed);
    if (!answer->success || !answer->food)
        return setFailure(failure(foodAnalysisError(answer->errorKey), m_data.isPhoto()));
    if (!m_coordinator->handle({AnySearchFoodListItem(*answer->food)}, namedMeal(m_data.text)))
        setFailure(AnalysisFailed);
}

void FoodAnalysisRun::setFailure(Failure failure)
{
    if (failure == m_failure)
        return;
    m_failure = failure;
    Q_EMIT failureChanged();
}
