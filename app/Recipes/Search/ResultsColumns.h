#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>
#include <algorithm>
#include <cmath>

// In how many columns search results stand.
class ResultsColumns : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    using QObject::QObject;

    // Several columns need a wide window, and each as much room as this. In a low one they are narrower, down
    // to the second, since a flat card cuts off its dish.
    static constexpr double usualWidth = 360;
    static constexpr double leastWidth = 260;
    static constexpr double flattest = 1.25; // widths to a height

    Q_INVOKABLE static int count(double width, double cardHeight, bool isWide)
    {
        const auto columnsOf = [width](double least) { return std::max(1, int(width / least)); };
        return isWide ? std::clamp(int(std::ceil(width / (flattest * cardHeight))), columnsOf(usualWidth),
                                   columnsOf(leastWidth))
                      : 1;
    }
};
