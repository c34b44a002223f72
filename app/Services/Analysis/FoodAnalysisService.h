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
    // Words are understood also while the service is away: then the local backend answers.
    QFuture<Answer> analyze(const API::AnalyzeText &words);
};
