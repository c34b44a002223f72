/*
 * Includes Events.def once more after the header has made the structs from it, this time to write
 * the body of parameters() for each EVENT row.
 */
#include "Event.h"

namespace Event {

QString rawText(AdventCalendarSource source)
{
    return source == AdventCalendarSource::homeBanner ? QStringLiteral("home banner")
                                                      : QStringLiteral("recipes tab");
}

#define EVENT(Type, name, ...)                                                                               \
    QJsonObject Type::parameters() const                                                                     \
    {                                                                                                        \
        QJsonObject values;                                                                                  \
        __VA_ARGS__                                                                                          \
        return values;                                                                                       \
    }
#define VALUE(ValueType, member, name) values.insert(QStringLiteral(name), eventValue(member));
// Optional members take the same path as required ones, so eventValue has to accept a
// std::optional too.
#define OPTIONAL(ValueType, member, name) VALUE(ValueType, member, name)
// Structs of these two kinds declare no parameters(), so their rows must expand to nothing here.
#define PLAIN_EVENT(Type, name)
#define CONVERSION_EVENT(Type, name)
#include "Events.def"

} // namespace Event
