#pragma once

#include "FoodAnalysisData.h"
#include "FoodAnalysisError.h"

#include "AddFood/AddFoodCoordinator.h"
#include "Services/Analysis/API.h"
#include "Services/NetworkError.h"

#include <QFuture>

// One analysis for the screen that shows it: what is found goes to the coordinator. Whoever leaves cancels
// it, and then nothing comes of it, whatever the answer.
class FoodAnalysisRun : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(AddFoodCoordinator *coordinator MEMBER m_coordinator)
    Q_PROPERTY(FoodAnalysisData data MEMBER m_data)
    Q_PROPERTY(Failure failure READ failure NOTIFY failureChanged)

public:
    enum Failure { None, NoFoodInPhoto, HardToGuess, NoFoodInText, AnalysisFailed };
    Q_ENUM(Failure)

    using QObject::QObject;
    ~FoodAnalysisRun() override { cancel(); }

    Failure failure() const { return m_failure; }
    static Failure failure(FoodAnalysisError error, bool isPhoto);

    // Also again, after a failure.
    Q_INVOKABLE void start();
    Q_INVOKABLE void cancel();
    // The user has seen it.
    Q_INVOKABLE void forgetFailure() { setFailure(None); }

Q_SIGNALS:
    void failureChanged();

private:
    using Answer = NetworkResult<API::AnalyzeImage::Response>;

    void sendPhoto();
    void follow(const QFuture<Answer> &request);
    void finish(const Answer &answer);
    void setFailure(Failure failure);

    AddFoodCoordinator *m_coordinator = nullptr;
    FoodAnalysisData m_data;
    Failure m_failure = None;
    int m_runs = 0; // what an earlier one still brings is dropped
    QFuture<Answer> m_request;
};
