#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// In how many columns search results stand.
class ResultsColumns : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    using QObject::QObject;

    // Two columns need a wide window, and as much room as this.
    static constexpr double leastWidth = 560;

    Q_INVOKABLE static int count(double width, bool isWide) { return isWide && width >= leastWidth ? 2 : 1; }
};
