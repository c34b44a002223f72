#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// How an app of the family reads and looks. The colour is a name for Theme.ink.
struct KoviAppLook
{
    Q_GADGET
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString logo MEMBER logo)
    Q_PROPERTY(QString color MEMBER color)

public:
    QString title;
    QString logo;
    QString color;
};

class KoviAppLooks : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    using QObject::QObject;

    // The app is a value of KoviApp. Any other is logged and has no title.
    Q_INVOKABLE static KoviAppLook look(int app);
};
