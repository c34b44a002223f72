/*
 * Builds the event structs by including Events.def after defining what its rows mean. Each row
 * becomes an aggregate whose event name is a static constant, so only the reported values take
 * part in initialisation. The macros are undefined at the end because Event.cpp defines the same
 * names differently and includes the table again.
 */
#pragma once

#include "AnalyticsOrigin.h"

#include "TovuTracking/TrackingService.h"

#include <QStringList>

// Everything the application reports, as one struct an event, made from the table in Events.def. A screen
// says
//
//     track(Event::LogFood{.origin = AnalyticsOrigin::search, .method = "search"});
//
// and a value that is neither given nor optional does not compile.
namespace Event {

// From where the advent calendar was opened.
enum class AdventCalendarSource { homeBanner, recipesTab };
QString rawText(AdventCalendarSource source);

// VALUE and OPTIONAL are expanded only when a row is, so they may be defined further down. Members
// stand in the order of the row, and designated initialisers have to name them in that order.
#define EVENT(Type, name, ...)                                                                               \
    struct Type                                                                                              \
    {                                                                                                        \
        static constexpr const char *eventName = name;                                                       \
        __VA_ARGS__                                                                                          \
        QJsonObject parameters() const;                                                                      \
    };
#define VALUE(ValueType, member, name) ValueType member;
// The initialiser lets a caller leave the member out, in which case it is empty.
#define OPTIONAL(ValueType, member, name) std::optional<ValueType> member = {};
#define PLAIN_EVENT(Type, name)                                                                              \
    struct Type                                                                                              \
    {                                                                                                        \
        static constexpr const char *eventName = name;                                                       \
    };
// Other events lack isConversion altogether instead of holding false, so generic code has to test
// whether the member exists before reading it.
#define CONVERSION_EVENT(Type, name)                                                                         \
    struct Type                                                                                              \
    {                                                                                                        \
        static constexpr const char *eventName = name;                                                       \
        static constexpr bool isConversion = true;                                                           \
    };
#include "Events.def"
#undef EVENT
#undef VALUE
#undef OPTIONAL
#undef PLAIN_EVENT
#undef CONVERSION_EVENT

} // namespace Event
