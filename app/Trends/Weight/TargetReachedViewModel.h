#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// What reaching the target weight means for the days that follow.
class TargetReachedViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString title MEMBER m_title CONSTANT)
    Q_PROPERTY(QString text MEMBER m_text CONSTANT)

public:
    explicit TargetReachedViewModel(QObject *parent = nullptr);

private:
    QString m_title;
    QString m_text;
};
