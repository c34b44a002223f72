#pragma once

#include <QImage>
#include <QtQml/qqmlregistration.h>

// What is to be analysed: a description, or the photo of a meal.
struct FoodAnalysisData
{
    Q_GADGET
    QML_VALUE_TYPE(foodAnalysisData)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(QImage photo MEMBER photo)
    Q_PROPERTY(bool isPhoto READ isPhoto)

public:
    QString text = {};
    QImage photo = {};

    bool isPhoto() const { return !photo.isNull(); }
    bool operator==(const FoodAnalysisData &) const = default;
};
