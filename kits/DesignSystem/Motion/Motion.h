#pragma once

#include <QEasingCurve>
#include <QObject>
#include <QtQml/qqmlregistration.h>

// A spring as an animation takes it.
class SpringCurve
{
    Q_GADGET
    QML_VALUE_TYPE(springCurve)
    Q_PROPERTY(int duration MEMBER duration)
    Q_PROPERTY(QEasingCurve easing MEMBER easing)
public:
    int duration = 0; // milliseconds
    QEasingCurve easing;
};

// How things move. Screens use SpringMotion and EaseMotion, which obey the wish for less motion.
class Motion : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // Everything is at its place at once. Kept in the settings.
    Q_PROPERTY(bool reduced READ reduced WRITE setReduced NOTIFY reducedChanged)
public:
    explicit Motion(QObject *parent = nullptr);

    // The wish itself, for what isn't QML.
    static bool isLessWanted();
    bool reduced() const { return m_reduced; }
    void setReduced(bool reduced);

    Q_INVOKABLE static SpringCurve spring(qreal response, qreal damping, qreal velocity = 0);
    Q_INVOKABLE static SpringCurve springSettlingIn(qreal seconds, qreal damping, qreal velocity = 0);

Q_SIGNALS:
    void reducedChanged();

private:
    void readSettings();

    bool m_reduced = false;
};
