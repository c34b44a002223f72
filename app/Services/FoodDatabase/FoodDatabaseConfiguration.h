#pragma once

#include <QString>
#include <chrono>
#include <functional>

// Where the food database is, and for whom it is asked.
struct FoodDatabaseConfiguration
{
    QString fatSecretAuthenticationBasePath; // of the token endpoint, without a "/" at the end
    QString fatSecretApiBasePath;
    QString applicationIdentifier;                                // part of the proof for a token
    std::function<QString()> userRegion = {};                     // "FR"; asked anew for every call
    std::function<void()> prepare = {};                           // before the first search
    std::chrono::milliseconds timeout = std::chrono::seconds(60); // without any data

    // What the installation says; the local backend where it says nothing.
    static FoodDatabaseConfiguration fromSettings();
};
