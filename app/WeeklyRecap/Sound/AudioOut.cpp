/*
 * Feeds mixed samples to the default audio output from a separate thread. Playing a sound pushes
 * it into the mixer and asks the device object, which lives on that thread, to open; the sink then
 * pulls samples through readData(). The sink is opened, stopped and destroyed by calls posted to
 * that thread, so they run in the order they were made. isWanted decides whether the device stays
 * open through silence.
 */
#include "AudioOut.h"

#include <QAudioSink>
#include <QIODevice>
#include <QMediaDevices>

namespace WeeklyRecap {

// The mixer as the sound system reads it: it asks for samples, and there are always some.
class MixerDevice : public QIODevice
{
public:
    explicit MixerDevice(VoiceMixer &mixer) : m_mixer(mixer) {}

    void open(const QAudioDevice &device)
    {
        // Each sound asks for an open device, so a sink that is already running has to be left
        // alone.
        if (m_sink && m_sink->state() != QAudio::StoppedState)
            return;
        QAudioFormat format;
        format.setSampleRate(SoundBank::rate);
        format.setChannelCount(1);
        format.setSampleFormat(QAudioFormat::Float);
        if (device.isNull() || !device.isFormatSupported(format)) {
            m_mixer.cancel(); // or it would come late, with the next sound
            return;
        }
        QIODevice::open(ReadOnly);
        m_sink = std::make_unique<QAudioSink>(device, format);
        m_sink->setVolume(0.9);
        // A 25th of a second: 1764 frames of 4 bytes, 7056 in all. A larger buffer would delay
        // every sound.
        m_sink->setBufferSize(SoundBank::rate / 25 * int(sizeof(float)));
        m_sink->start(this);
        if (m_sink->error() != QAudio::NoError)
            m_mixer.cancel();
    }

    void close() override
    {
        if (m_sink) {
            m_sink->stop();
            m_sink.reset();
        }
        if (isOpen())
            QIODevice::close();
    }

    bool isSequential() const override { return true; }
    // A fixed second's worth, whatever the mixer holds, so that the sink doesn't take silence for
    // the end of the data.
    qint64 bytesAvailable() const override { return SoundBank::rate * qint64(sizeof(float)); }
    qint64 readData(char *data, qint64 size) override
    {
        const qint64 frames = size / qint64(sizeof(float));
        const bool isSounding = m_mixer.render(reinterpret_cast<float *>(data), int(frames));
        // Half a second of silence, so that the device's buffer has been played.
        m_silentFrames = isSounding ? 0 : m_silentFrames + frames;
        if (!isWanted && m_silentFrames > SoundBank::rate / 2) {
            m_silentFrames = 0;
            // Closing destroys the sink that is reading here, so it is posted instead of done in
            // the middle of the read. By the time it runs a recap may have started, hence the
            // second look at isWanted.
            QMetaObject::invokeMethod(
                this,
                [this] {
                    if (!isWanted)
                        close();
                },
                Qt::QueuedConnection);
        }
        return frames * qint64(sizeof(float));
    }
    qint64 writeData(const char *, qint64) override { return -1; }

    std::atomic<bool> isWanted = false;

private:
    VoiceMixer &m_mixer;
    std::unique_ptr<QAudioSink> m_sink;
    qint64 m_silentFrames = 0;
};

AudioOut::AudioOut() : m_device(std::make_unique<MixerDevice>(m_mixer))
{
    m_thread.setObjectName(QStringLiteral("recap sound"));
    // From here on the device may only be opened or closed through calls posted to the thread,
    // which itself doesn't run before the first open().
    m_device->moveToThread(&m_thread);
}

AudioOut::~AudioOut()
{
    if (m_thread.isRunning()) {
        // Waits until the sink is gone, since it has to be destroyed on its own thread while that
        // still handles events. If the thread weren't running, this call would never return.
        QMetaObject::invokeMethod(
            m_device.get(), [this] { m_device->close(); }, Qt::BlockingQueuedConnection);
        m_thread.quit();
        m_thread.wait();
    }
}

void AudioOut::start()
{
    m_device->isWanted = true;
    open();
}

void AudioOut::stop()
{
    m_mixer.cancel();
    m_device->isWanted = false;
    close();
}

void AudioOut::play(const SoundBank::Samples &samples, double delay)
{
    m_mixer.push(samples, delay);
    open();
}

void AudioOut::open()
{
    // True only the first time, so the watcher for outputs is created and connected once.
    if (!m_thread.isRunning()) {
        m_thread.start();
        // Headphones come and go.
        auto *devices = new QMediaDevices(this);
        connect(devices, &QMediaDevices::audioOutputsChanged, this, [this] {
            if (m_device->isWanted) {
                close();
                open();
            }
        });
    }
    const QAudioDevice device = QMediaDevices::defaultAudioOutput();
    QMetaObject::invokeMethod(m_device.get(), [this, device] { m_device->open(device); });
}

void AudioOut::close()
{
    if (m_thread.isRunning())
        QMetaObject::invokeMethod(m_device.get(), [this] { m_device->close(); });
}

} // namespace WeeklyRecap
