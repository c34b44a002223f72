#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// The four ways to add food.
namespace AddFoodMethod {
Q_NAMESPACE
QML_ELEMENT
enum Method { TakePhoto, SearchFood, DescribeFood, ScanBarcode };
Q_ENUM_NS(Method)

// "takePhoto" and so on.
QString rawValue(Method method);
// As events name it: "search food".
QString reportedName(Method method);
} // namespace AddFoodMethod
