#pragma once

#include <QString>

// What an advertisement earned, as the ad layer reports it.
enum class TovuTrackingAdRevenueMediationNetwork { appLovinMax, googleAdMob };

struct TovuTrackingAdFormat
{
    QString rawValue; // "rewarded interstitial"
};

struct TovuTrackingAdRevenueEvent
{
    QString monetizationNetwork;
    TovuTrackingAdRevenueMediationNetwork mediationNetwork =
        TovuTrackingAdRevenueMediationNetwork::appLovinMax;
    QString currencyCode;
    double eventRevenue = 0;
    QString adIdentifier;
    TovuTrackingAdFormat adFormat;
};
