#pragma once

#include "APIClient.h"

// Tells what is in a meal: from words, and from a photo where a service that can do so is set up.
struct FoodAnalysisService
{
    using Answer = NetworkResult<API::AnalyzeImage::Response>;

    APIClient client;
    APIClient ownClient{ownAddress()};

    // At the address of the installation, else in the local backend.
    static QString configuredAddress();
    static QString ownAddress();
    // The local backend can't, so no photo is sent to it.
    bool understandsPhotos() const;
    QFuture<Answer> analyze(const API::AnalyzeImage &photo);
    // The local backend reads what the service doesn't understand, or not in time.
    QFuture<Answer> analyze(const API::AnalyzeText &words);
    std::chrono::milliseconds patienceForWords{20'000};
};
