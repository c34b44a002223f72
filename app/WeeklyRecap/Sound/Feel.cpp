/*
 * Plays sounds together with haptic taps and holds back what can't be heard yet. A sound passes
 * the mute setting and the tick spacing, then goes to the audio output if its samples exist, or
 * else waits with its due time until the background synthesis has finished. Taps take a separate
 * path, so muting doesn't touch them.
 */
#include "Feel.h"

#include "system/Device/Haptics.h"
#include "system/Storage/Settings.h"

#include <QTimer>
#include <cmath>

namespace WeeklyRecap {

namespace {

const QString soundKey = QStringLiteral("recapSoundOn");

} // namespace

Feel::Feel()
{
    m_clock.start();
    connect(&Settings::shared(), &Settings::changed, this, [this](const QString &key) {
        if (key == soundKey)
            Q_EMIT soundOnChanged();
    });
}

Feel::~Feel()
{
    // The thread writes into m_bank, which must not be destroyed under it.
    if (m_preparation)
        m_preparation->wait();
}

bool Feel::isSoundOn() const
{
    // A settings file gives back a text.
    const QVariant stored = Settings::shared().value(soundKey);
    // Anything but "false" counts as on, including an empty variant.
    return stored.toString() != QLatin1String("false");
}

void Feel::setSoundOn(bool on)
{
    if (on == isSoundOn())
        return;
    // Stored before the answer below, because play() asks the setting again and would stay silent.
    Settings::shared().set(soundKey, on);
    if (on) {
        answer({Sound::ding, 4});
    } else {
        m_waiting.clear();
        m_audio.silence();
        Haptics::play(Haptics::Feedback::Impact);
    }
}

void Feel::prepare()
{
    // The finished thread object is kept, so the synthesis runs once.
    if (m_preparation)
        return;
    m_preparation.reset(QThread::create([this] { m_bank.warmUp(); }));
    connect(m_preparation.get(), &QThread::finished, this, &Feel::playWaiting);
    m_preparation->start(QThread::LowPriority);
}

void Feel::start()
{
    prepare();
    m_audio.start();
}

void Feel::stop()
{
    m_waiting.clear();
    m_audio.stop();
}

void Feel::enter(const QList<Cue> &cues)
{
    if (entranceMuted)
        return;
    for (const Cue &cue : cues) {
        play(cue.sound, cue.after);
        QTimer::singleShot(int(cue.after * 1000), this, [sound = cue.sound] { tap(sound); });
    }
}

void Feel::play(Sound sound, double after)
{
    if (!isSoundOn() || !isDue(sound, after))
        return;
    prepare();
    if (const SoundBank::Samples *samples = m_bank.find(sound))
        m_audio.play(*samples, after);
    else if (!m_isPrepared)
        m_waiting.append({now() + after, sound});
}

void Feel::playWaiting()
{
    m_isPrepared = true;
    for (const Cue &cue : std::exchange(m_waiting, {})) {
        if (const SoundBank::Samples *samples = m_bank.find(cue.sound))
            m_audio.play(*samples, std::max(0.0, cue.after - now()));
    }
}

void Feel::tap(Sound sound)
{
    switch (sound.kind) {
    case Sound::success:
        return Haptics::play(Haptics::Feedback::Success);
    case Sound::click:
        return Haptics::play(Haptics::Feedback::Selection);
    default: // patterns, too: there is nothing that could play them
        return Haptics::play(Haptics::Feedback::Impact);
    }
}

void Feel::answer(Sound sound)
{
    shared().play(sound);
    tap(sound);
}

// Ticks that follow each other too closely would buzz.
bool Feel::isDue(Sound sound, double after)
{
    if (sound.kind != Sound::tick)
        return true;
    const double time = now() + after;
    // Compares due times, not the times of the calls. After a tick at 1.00 s one at 1.02 is
    // dropped without being remembered, so one at 1.04 plays.
    if (m_lastTick >= 0 && std::abs(time - m_lastTick) < 0.035)
        return false;
    m_lastTick = time;
    return true;
}

} // namespace WeeklyRecap
