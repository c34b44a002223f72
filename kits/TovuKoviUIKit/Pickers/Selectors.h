#pragma once

#include "SelectorConfig.h"

#include <QtQml/qqmlregistration.h>

// The configurations that more than one screen picks with.
class Selectors : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    using QObject::QObject;

    // Body weight in kilograms, shown in kilograms or pounds. A current weight is marked on the ruler.
    Q_INVOKABLE static SelectorConfig weight(bool isMetric, double kilograms, double currentKilograms = 0,
                                             const QString &currentTitle = {});
    // Whoever thinks in another unit may type it behind the number: "100 kg", "160 lb", "12 st 4".
    static void typeWeight(SelectorConfig &config, bool isMetric);
    // Body height in centimetres, on an upright ruler of centimetres or of feet and inches.
    Q_INVOKABLE static SelectorConfig height(bool isMetric, double centimeters);
    Q_INVOKABLE static SelectorConfig wholeNumbers(const QString &title, double value, int minimum,
                                                   int maximum);
};
