#pragma once

#include "VoiceMixer.h"

#include <QAudioDevice>
#include <QThread>
#include <memory>

namespace WeeklyRecap {

class MixerDevice;

// Plays what the mixer holds, on a thread of its own. Without a sound device everything stays silent, and
// nothing waits for one.
class AudioOut : public QObject
{
    Q_OBJECT
public:
    AudioOut();
    ~AudioOut() override;

    // While a recap is shown the device stays open, so that sounds come in time.
    void start();
    void stop();
    // Outside a recap the device is opened for this sound and closed after it.
    void play(const SoundBank::Samples &samples, double delay);
    void silence() { m_mixer.cancel(); }

private:
    void open();
    void close();
    void setWanted(bool wanted);

    VoiceMixer m_mixer;
    QThread m_thread;
    std::unique_ptr<MixerDevice> m_device; // lives on the thread
};

} // namespace WeeklyRecap
