#pragma once

#include <QDate>
#include <QObject>
#include <QQmlEngine>

// What the editors of the body start with, and what their rulers mean. They hand out centimetres and
// kilograms, whatever the ruler shows.
class BodyInputs : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    using QObject::QObject;

    Q_INVOKABLE static int age();
    Q_INVOKABLE static double heightCm();
    Q_INVOKABLE static double weightKg();
    Q_INVOKABLE static bool usesMetricHeight();
    Q_INVOKABLE static bool usesMetricWeight();

    // From the rulers, which count in tenths of a metre or feet, and in kilograms or pounds.
    Q_INVOKABLE static double centimeters(double value, bool isMetric);
    Q_INVOKABLE static double kilograms(double value, bool isMetric);

    // Asks whether a weight is meant, in the shown unit. Empty where it is likely. Without a day it is
    // somebody's first answer, which may also correct one of today.
    Q_INVOKABLE static QString weightDoubt(double kilograms, bool isMetric, const QDate &day);
};
