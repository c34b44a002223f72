/*
 * Lets QML play three kinds of haptic feedback by passing each call on to Haptics::play; the
 * methods are static, so the singleton holds no state.
 */
#pragma once

#include "system/Device/Haptics.h"

#include <QObject>
#include <QtQml/qqmlregistration.h>

// Haptics for screens: Haptics.selection()
class HapticsElement : public QObject
{
    Q_OBJECT
    QML_NAMED_ELEMENT(Haptics)
    QML_SINGLETON
public:
    using QObject::QObject;

    Q_INVOKABLE static void impact() { Haptics::play(Haptics::Feedback::Impact); }
    Q_INVOKABLE static void selection() { Haptics::play(Haptics::Feedback::Selection); }
    Q_INVOKABLE static void success() { Haptics::play(Haptics::Feedback::Success); }
};
