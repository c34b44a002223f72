/*
 * Finds an item's attached hints without creating any, or else one shared default.
 */
#include "KeyboardHints.h"

const KeyboardHints &KeyboardHints::of(const QQuickItem *item)
{
    static const KeyboardHints usual;
    const QObject *own = qmlAttachedPropertiesObject<KeyboardHints>(item, false);
    return own ? *static_cast<const KeyboardHints *>(own) : usual;
}
