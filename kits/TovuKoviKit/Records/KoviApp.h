#pragma once

#include "Values.h"

// How the apps of the family present themselves and are opened.
struct KoviAppInfo
{
    const char *title;
    const char *displayName;
    const char *urlScheme;
    int storeIdentifier;
};

const KoviAppInfo &info(KoviApp app);
