#pragma once

#include <QQuickItem>

// What an item of Qt Quick is, by the properties that only its kind has. Qt keeps the classes to itself.
namespace ItemKind {

inline bool has(const QObject *object, const char *property)
{
    return object->metaObject()->indexOfProperty(property) >= 0;
}

inline bool isFlickable(const QQuickItem *item)
{
    return has(item, "flickableDirection");
}

inline bool isList(const QQuickItem *item)
{
    return has(item, "highlightRangeMode");
}

inline bool isButton(const QQuickItem *item)
{
    return has(item, "autoExclusive");
}

inline bool isTextInput(const QQuickItem *item)
{
    return has(item, "echoMode");
}

// The pop-up that an item shows with all that is in it; null for any other item.
inline const QObject *popup(const QQuickItem *item)
{
    const QObject *popup = item->parent();
    if (!popup || !has(popup, "closePolicy"))
        return nullptr;
    const auto *content = popup->property("contentItem").value<QQuickItem *>();
    return content && content->parentItem() == item ? popup : nullptr;
}

inline const QObject *popupAround(const QQuickItem *item)
{
    const QObject *found = nullptr;
    for (; item && !found; item = item->parentItem())
        found = popup(item);
    return found;
}

inline bool isMenu(const QObject *popup)
{
    return popup && has(popup, "cascade");
}

inline bool isToolTip(const QObject *popup)
{
    return popup && has(popup, "timeout");
}

} // namespace ItemKind
