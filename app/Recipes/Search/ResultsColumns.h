#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>
#include <algorithm>

// In how many columns search results stand.
class ResultsColumns : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    using QObject::QObject;

    // Several columns need a wide window, and each as much room as this.
    static constexpr double leastWidth = 360;

    Q_INVOKABLE static int count(double width, bool isWide)
    {
        return isWide ? std::max(1, int(width / leastWidth)) : 1;
    }
};
