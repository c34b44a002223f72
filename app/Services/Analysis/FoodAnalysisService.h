#pragma once

#include "APIClient.h"

// Tells what is in a meal: from words, and from a photo where a service that can do so is set up.
struct FoodAnalysisService
{
    APIClient client;

    // At the address of the installation, else in the local backend.
    static QString configuredAddress();
    // The local backend can't, so no photo is sent to it.
    bool understandsPhotos() const;
};
