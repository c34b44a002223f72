#pragma once

#include <QList>
#include <QObject>
#include <QtQml/qqmlregistration.h>

// How a goal of the day reads and looks. Colours are names for Theme.kit and Theme.goals.
struct GoalLook
{
    Q_GADGET
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString symbol MEMBER symbol)
    Q_PROPERTY(QString color MEMBER color)
    Q_PROPERTY(QString backgroundColor MEMBER backgroundColor)
    Q_PROPERTY(QString imageColor MEMBER imageColor)

public:
    QString title;
    QString symbol;
    QString color;
    QString backgroundColor;
    QString imageColor;
};

class GoalLooks : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QList<int> all READ all CONSTANT)
public:
    using QObject::QObject;

    static QList<int> all(); // in the order of GoalType

    // The goal is a value of GoalType.
    Q_INVOKABLE static GoalLook look(int goal);
    // What a day aims at: water, steps (empty while nothing counts them), energy to burn.
    Q_INVOKABLE static QStringList dailyTargets();
};
