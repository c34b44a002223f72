#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>
#include <optional>

// The four ways to add food.
namespace AddFoodMethod {
Q_NAMESPACE
QML_ELEMENT
enum Method { TakePhoto, SearchFood, DescribeFood, ScanBarcode };
Q_ENUM_NS(Method)

// "takePhoto" and so on; anything else is no method.
QString rawValue(Method method);
std::optional<Method> fromRawValue(const QString &text);
// As events name it: "search food".
QString reportedName(Method method);
} // namespace AddFoodMethod
