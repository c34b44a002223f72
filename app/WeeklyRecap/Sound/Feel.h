#pragma once

#include "AudioOut.h"

#include "system/Application/Shared.h"

#include <QElapsedTimer>

namespace WeeklyRecap {

// A sound that comes so many seconds after its page has begun to move.
struct Cue
{
    double after = 0;
    Sound sound;
};

// What the recap lets one hear and feel. The user can mute the sounds; the taps stay.
class Feel : public QObject, public Shared<Feel>
{
    Q_OBJECT
    Q_PROPERTY(bool soundOn READ isSoundOn WRITE setSoundOn NOTIFY soundOnChanged)
public:
    Feel();
    ~Feel() override;

    bool isSoundOn() const;
    void setSoundOn(bool on);

    // Makes the sounds ready before the first one is due.
    void prepare();
    // While a recap is shown.
    void start();
    void stop();

    // What a page plays as it comes in. A page that was seen before comes in silence.
    void enter(const QList<Cue> &cues);
    bool entranceMuted = false;
    // One sound, unless the user muted them, without a tap.
    void play(Sound sound, double after = 0);
    // The tap that belongs to a sound.
    static void tap(Sound sound);
    // Both at once, as an answer to what the user did.
    static void answer(Sound sound);

Q_SIGNALS:
    void soundOnChanged();

private:
    bool isDue(Sound sound, double after);
    double now() const { return double(m_clock.nsecsElapsed()) / 1e9; }
    void playWaiting();

    SoundBank m_bank;
    AudioOut m_audio;
    std::unique_ptr<QThread> m_preparation;
    bool m_isPrepared = false;
    QList<Cue> m_waiting; // for the preparation; due at a time on the clock
    QElapsedTimer m_clock;
    double m_lastTick = -1; // when it is due, on that clock
};

} // namespace WeeklyRecap
