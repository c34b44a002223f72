#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// The two pages of the food search.
namespace SearchFoodTab {
Q_NAMESPACE
QML_ELEMENT
enum Tab { Search, Favorites };
Q_ENUM_NS(Tab)
} // namespace SearchFoodTab
