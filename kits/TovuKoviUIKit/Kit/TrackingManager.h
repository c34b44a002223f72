#pragma once

#include <QObject>
#include <QVariantMap>

namespace KoviUIKit {
Q_NAMESPACE

enum class TovuKoviUIKitEvent { addWater, addActivity };

// The receiver knows them by the names of their cases.
enum class TovuKoviUIKitUserProperty { age, weight, height, gender };
Q_ENUM_NS(TovuKoviUIKitUserProperty)

} // namespace KoviUIKit

using KoviUIKit::TovuKoviUIKitEvent;
using KoviUIKit::TovuKoviUIKitUserProperty;

// What the application does with the events of the kit's screens. Water comes with its "context", an activity
// with its "activity type".
class TovuKoviUIKitTrackingDelegate
{
public:
    TovuKoviUIKitTrackingDelegate() = default;
    virtual ~TovuKoviUIKitTrackingDelegate();
    Q_DISABLE_COPY_MOVE(TovuKoviUIKitTrackingDelegate)

    virtual void track(TovuKoviUIKitEvent event, const QVariantMap &properties) = 0;
    virtual void setUserProperty(const QVariant &value, TovuKoviUIKitUserProperty property) = 0;
    virtual void unsetUserProperty(TovuKoviUIKitUserProperty property) = 0;
};

// Hands the kit's events to the application's receiver. Without one they are dropped.
class TrackingManager
{
public:
    static TrackingManager &shared();

    void setDelegate(TovuKoviUIKitTrackingDelegate *delegate) { m_delegate = delegate; }

    void track(TovuKoviUIKitEvent event, const QVariantMap &properties = {});
    void setUserProperty(const QVariant &value, TovuKoviUIKitUserProperty property);
    void unsetUserProperty(TovuKoviUIKitUserProperty property);

private:
    friend class TovuKoviUIKitTrackingDelegate;
    TovuKoviUIKitTrackingDelegate *m_delegate = nullptr;
};
