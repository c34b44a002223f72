/*
 * Translates the kit's events and user properties into those of the application. The constructor
 * registers the object as the TrackingManager's delegate, and the overrides pass on only values of
 * the expected type.
 */
#include "KitTracking.h"

#include "Analytics/Event.h"
#include "Analytics/UserProperty.h"

namespace {

TovuUserProperty name(TovuKoviUIKitUserProperty property)
{
    switch (property) {
    case TovuKoviUIKitUserProperty::age:
        return UserProperty::age;
    case TovuKoviUIKitUserProperty::weight:
        return UserProperty::weight;
    case TovuKoviUIKitUserProperty::height:
        return UserProperty::height;
    case TovuKoviUIKitUserProperty::gender:
        break;
    }
    // Gender is returned here rather than in the switch, so the function has a result on each
    // path; without a default, compilers can warn when a new property is not handled.
    return UserProperty::gender;
}

} // namespace

KitTracking::KitTracking()
{
    TrackingManager::shared().setDelegate(this);
}

void KitTracking::track(TovuKoviUIKitEvent event, const QVariantMap &properties)
{
    const bool water = event == TovuKoviUIKitEvent::addWater;
    const QVariant text =
        properties.value(water ? QStringLiteral("context") : QStringLiteral("activity type"));
    // A missing key gives an invalid QVariant, which is no string either, so such an event is
    // dropped instead of sent with an empty text.
    if (text.typeId() != QMetaType::QString)
        return;
    // The leading "::" is needed: inside the class, track means the member, which takes other
    // arguments.
    if (water)
        ::track(Event::KoviKit::AddWater{.context = text.toString()});
    else
        ::track(Event::KoviKit::AddActivity{.activityType = text.toString()});
}

void KitTracking::setUserProperty(const QVariant &value, TovuKoviUIKitUserProperty property)
{
    // A value of another type is no value.
    if (property == TovuKoviUIKitUserProperty::age && value.typeId() == QMetaType::Int)
        ::setUserProperty(name(property), value.toInt());
    else if (property == TovuKoviUIKitUserProperty::gender && value.typeId() == QMetaType::QString)
        ::setUserProperty(name(property), value.toString());
    else if ((property == TovuKoviUIKitUserProperty::weight ||
              property == TovuKoviUIKitUserProperty::height) &&
             value.typeId() == QMetaType::Double)
        ::setUserProperty(name(property), value.toDouble());
}

void KitTracking::unsetUserProperty(TovuKoviUIKitUserProperty property)
{
    if (TrackingService::exists())
        TrackingService::shared().removeUserProperty(name(property));
}
