#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// Whether a graphics card draws. Where none does, drawing as if there were one takes most of the memory and
// of the time; then the processor paints, and only what has changed.
class GraphicsCard : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // Layers have their effects.
    Q_PROPERTY(bool draws READ draws CONSTANT)
public:
    using QObject::QObject;

    static bool draws();
    // Before the first window. Who has chosen by Qt's environment variables keeps the choice.
    static void chooseWhoDraws();
    // From the next start of this process on, the processor paints.
    static void doWithout();
};
