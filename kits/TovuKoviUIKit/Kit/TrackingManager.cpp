/*
 * Passes what the kit's screens report on to the delegate that is set. The manager doesn't own the
 * delegate, which takes itself out when it is destroyed.
 */
#include "TrackingManager.h"

TovuKoviUIKitTrackingDelegate::~TovuKoviUIKitTrackingDelegate()
{
    // After B has replaced A, the end of A must leave B in place.
    if (TrackingManager::shared().m_delegate == this)
        TrackingManager::shared().setDelegate(nullptr);
}

TrackingManager &TrackingManager::shared()
{
    static TrackingManager manager;
    return manager;
}

void TrackingManager::track(TovuKoviUIKitEvent event, const QVariantMap &properties)
{
    if (m_delegate)
        m_delegate->track(event, properties);
}

void TrackingManager::setUserProperty(const QVariant &value, TovuKoviUIKitUserProperty property)
{
    if (m_delegate)
        m_delegate->setUserProperty(value, property);
}

void TrackingManager::unsetUserProperty(TovuKoviUIKitUserProperty property)
{
    if (m_delegate)
        m_delegate->unsetUserProperty(property);
}
