#pragma once

#include "WeeklyRecap/Sound/Feel.h"

#include <QtQml/qqmlregistration.h>

// What the recap lets one hear and feel, for its pages.
class RecapFeel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool soundOn READ soundOn WRITE setSoundOn NOTIFY soundOnChanged)
public:
    using Sound = WeeklyRecap::Sound;

    explicit RecapFeel(QObject *parent = nullptr) : QObject(parent)
    {
        connect(&feel(), &WeeklyRecap::Feel::soundOnChanged, this, &RecapFeel::soundOnChanged);
    }

    bool soundOn() const { return feel().isSoundOn(); }
    void setSoundOn(bool on) { feel().setSoundOn(on); }

    // Around a recap that is shown.
    Q_INVOKABLE static void begin() { feel().start(); }
    Q_INVOKABLE static void end()
    {
        feel().entranceMuted = false;
        feel().stop();
    }
    // Before the page that comes asks for its sounds: one that was seen before stays silent.
    Q_INVOKABLE static void muteEntrance(bool muted) { feel().entranceMuted = muted; }
    Q_INVOKABLE static void turnPage() { WeeklyRecap::Feel::answer({Sound::whoosh}); }
    Q_INVOKABLE static void click() { WeeklyRecap::Feel::answer({Sound::click}); }
    // The best meal's page: the plate, the crown that lands on it, and the ring.
    Q_INVOKABLE static void plateComes() { feel().enter({{0, {Sound::whoosh}}}); }
    Q_INVOKABLE static void crownLands()
    {
        feel().enter({{0, {Sound::thud}}, {0.05, {Sound::chime}}, {0.2, {Sound::sparkle}}});
    }
    Q_INVOKABLE static void ringFills()
    {
        feel().enter({{0.2, {Sound::tick, 3}},
                      {0.4, {Sound::tick, 5}},
                      {0.6, {Sound::tick, 7}},
                      {0.95, {Sound::ding, 6}}});
    }
    // The card of this week's progress, when another day was logged.
    Q_INVOKABLE static void dayLogged(int days)
    {
        if (days <= 3)
            WeeklyRecap::Feel::answer(days == 3 ? Sound{Sound::chime} : Sound{Sound::pop, days * 3});
    }
    Q_INVOKABLE static void present() { feel().enter({{0.15, {Sound::chime}}, {0.35, {Sound::sparkle}}}); }

Q_SIGNALS:
    void soundOnChanged();

private:
    static WeeklyRecap::Feel &feel() { return WeeklyRecap::Feel::shared(); }
};
