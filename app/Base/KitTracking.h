#pragma once

#include "TovuKoviUIKit/Kit/TrackingManager.h"

// Reports what happens on the kit's screens as events of this application.
class KitTracking : public TovuKoviUIKitTrackingDelegate
{
public:
    KitTracking();

    void track(TovuKoviUIKitEvent event, const QVariantMap &properties) override;
    void setUserProperty(const QVariant &value, TovuKoviUIKitUserProperty property) override;
    void unsetUserProperty(TovuKoviUIKitUserProperty property) override;
};
