#pragma once

#include <QList>
#include <QObject>
#include <QtQml/qqmlregistration.h>

// A question that somebody has, with its answer.
struct SupportTopic
{
    Q_GADGET
    QML_VALUE_TYPE(supportTopic)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString text MEMBER text)
public:
    QString title;
    QString text;

    static QList<SupportTopic> help(bool hasTray);
    // What is known of the user, and who gets it: true for the services that this installation uses.
    static QList<SupportTopic> privacy();
};
