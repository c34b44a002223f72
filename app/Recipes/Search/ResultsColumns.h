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

    // Low cards are narrower, too: a flat one would cut off its dish.
    Q_INVOKABLE static int count(double width, double cardHeight, bool isWide)
    {
        return isWide ? std::max(1, int(width / std::min(leastWidth, 1.1 * cardHeight))) : 1;
    }
};
