#pragma once

#include <QColor>
#include <QObject>
#include <QtQml/qqmlregistration.h>

// What a composed picture of the kit is made of: a symbol on a gradient, or on a disc.
struct KitImageLook
{
    Q_GADGET
    Q_PROPERTY(QString symbol MEMBER symbol)
    Q_PROPERTY(QColor start MEMBER start)
    Q_PROPERTY(QColor end MEMBER end)

public:
    QString symbol;
    QColor start;
    QColor end;
};

// The kit's composed pictures by name: backgrounds of workouts and logos of the family's apps. KitImage draws
// them.
class KitImages : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    using QObject::QObject;

    // An unknown name looks like any other activity.
    Q_INVOKABLE static KitImageLook look(const QString &name);
    static QStringList names();
};
