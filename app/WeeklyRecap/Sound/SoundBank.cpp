/*
 * Synthesizes the recap's short sounds from decaying sine waves and filtered noise, and keeps one
 * finished sample buffer for each. warmUp() walks through the full list of sounds, renders each
 * and then raises its ready flag; find() hands out a buffer only once that flag is up. Both reach
 * the buffers through place(), so the list, the place numbers and the size of the arrays have to
 * agree.
 */
#include "SoundBank.h"

#include <QRandomGenerator>
#include <algorithm>
#include <cmath>
#include <numbers>

namespace WeeklyRecap {

namespace {

constexpr int steps = 14;
// In the order of Sound::Kind, which is used as the index; the durations below follow the same
// order.
constexpr std::array<const char *, 10> names = {"tick",    "pop",    "ding",    "thud",      "chime",
                                                "sparkle", "whoosh", "success", "celebrate", "click"};

double frequencyFactor(int step)
{
    constexpr std::array<int, steps> semitones = {0, 2, 4, 7, 9, 12, 14, 16, 19, 21, 24, 26, 28, 31};
    // Twelve semitones double the frequency: step 3 is 7 semitones and gives about 1.5, step 5
    // gives 2. Steps outside the table take its nearest end.
    return std::pow(2, semitones[size_t(std::clamp(step, 0, steps - 1))] / 12.0);
}

double wave(double frequency, double t)
{
    return std::sin(2 * std::numbers::pi * frequency * t);
}

struct Note
{
    double onset;
    double frequency;
    double overtone; // 0 for none
};

// Notes that begin one after the other and fade.
template<size_t Count>
double arpeggio(const std::array<Note, Count> &notes, double decay, double overtoneLevel, double t)
{
    double sum = 0;
    for (const Note &note : notes) {
        const double u = t - note.onset;
        // A note is silent before its onset. An overtone of 0 needs no case of its own, since the
        // sine of 0 adds nothing.
        if (u > 0)
            sum += std::exp(-decay * u) * (wave(note.frequency, u) + overtoneLevel * wave(note.overtone, u));
    }
    return sum;
}

double seconds(Sound::Kind kind)
{
    constexpr std::array<double, 10> durations = {0.03, 0.11, 0.6, 0.22, 1.1, 0.7, 0.24, 0.55, 1.4, 0.02};
    return durations[kind];
}

// Without the beginning and the end, which all sounds share.
double tone(Sound sound, double t)
{
    const double factor = frequencyFactor(sound.step);
    switch (sound.kind) {
    case Sound::tick:
        return std::exp(-140 * t) * wave(1760 * factor, t) * 0.16;
    case Sound::pop:
        // The pitch factor slides from 1.6 down to 1 within 30 ms, which makes the pop: at step 0
        // the frequency passed on goes from 832 to 520.
        return std::exp(-38 * t) * wave(520 * factor * (1.6 - 0.6 * std::min(t / 0.03, 1.0)), t) * 0.3;
    case Sound::ding: {
        const double f = 1046.5 * factor;
        return std::exp(-7 * t) * (wave(f, t) + 0.35 * wave(2 * f, t) + 0.12 * wave(3 * f, t)) * 0.16;
    }
    case Sound::thud:
        return std::exp(-22 * t) * (wave(110, t) + 0.4 * wave(220, t)) * 0.45;
    case Sound::chime: {
        static constexpr std::array<Note, 4> notes = {
            {{0, 1046.5, 2093}, {0.06, 1318.5, 2637}, {0.12, 1568, 3136}, {0.18, 2093, 4186}}};
        return 0.1 * arpeggio(notes, 4.5, 0.3, t);
    }
    case Sound::sparkle: {
        static constexpr std::array<Note, 5> notes = {
            {{0, 2349.3, 0}, {0.055, 2793.8, 0}, {0.11, 3135.9, 0}, {0.165, 3520, 0}, {0.22, 4186, 0}}};
        return 0.07 * arpeggio(notes, 14, 0, t);
    }
    case Sound::success: {
        // The second note sets in after 0.11 s, while the first is still fading.
        const double u = t - 0.11;
        const double second = u > 0 ? std::exp(-6 * u) * wave(1318.5, u) : 0;
        return 0.16 * (std::exp(-9 * t) * wave(880, t) + second);
    }
    case Sound::celebrate: {
        static constexpr std::array<Note, 6> notes = {{{0, 523.25, 1046.5},
                                                       {0.07, 659.25, 1318.5},
                                                       {0.14, 783.99, 1567.98},
                                                       {0.21, 1046.5, 2093},
                                                       {0.28, 1318.5, 2637},
                                                       {0.35, 1568, 3136}}};
        return 0.08 * arpeggio(notes, 3.2, 0.25, t);
    }
    case Sound::click:
        return std::exp(-260 * t) * wave(2600, t) * 0.08;
    case Sound::whoosh:
        break;
    }
    return 0;
}

// Noise through three filters that open and close again.
class Whoosh
{
public:
    // Each call moves the filters on by one sample, so t has to advance in order and every sound
    // needs a fresh object.
    double next(double t)
    {
        // Rises from 0 to 1 at 0.12 s and back to 0 at 0.24 s, the duration given for this kind in
        // seconds(). The openness follows it from 0.05 to 0.19, so the noise is brightest in the
        // middle.
        const double swell = std::sin(std::numbers::pi * std::min(t / 0.24, 1.0));
        const double openness = 0.14 * swell + 0.05;
        double value = QRandomGenerator::global()->generateDouble() * 2 - 1;
        for (double &stage : m_stages) {
            stage += openness * (value - stage);
            value = stage;
        }
        return swell * value * 0.9;
    }

private:
    std::array<double, 3> m_stages = {};
};

} // namespace

QString Sound::name() const
{
    const QString kindName = QString::fromLatin1(names[kind]);
    // Steps above the last share its name, as they share its sound: a pop of step 20 is "pop13".
    return isPitched() ? kindName + QString::number(std::min(step, steps - 1)) : kindName;
}

const QList<Sound> &Sound::all()
{
    static const QList<Sound> sounds = [] {
        QList<Sound> list;
        for (int step = 0; step < steps; ++step)
            list << Sound{tick, step} << Sound{pop, step} << Sound{ding, step};
        // Relies on the unpitched kinds standing together at the end of the enum. With them the
        // list has 3 * 14 + 7 = 49 sounds, the count of the bank.
        for (int kind = thud; kind <= click; ++kind)
            list << Sound{Kind(kind)};
        return list;
    }();
    return sounds;
}

SoundBank::Samples SoundBank::synthesize(Sound sound)
{
    const double duration = seconds(sound.kind);
    Samples samples(size_t(rate * duration));
    Whoosh whoosh;
    for (size_t i = 0; i < samples.size(); ++i) {
        // Rises over the first 3 ms and falls over the last 8; a click of 20 ms is at full level
        // from 3 to 12 ms.
        const double t = double(i) / rate;
        // Without a soft start and end it would crack.
        const double envelope = std::min({t / 0.003, (duration - t) / 0.008, 1.0});
        samples[i] = float(envelope * (sound.kind == Sound::whoosh ? whoosh.next(t) : tone(sound, t)));
    }
    return samples;
}

void SoundBank::warmUp()
{
    for (const Sound &sound : Sound::all()) {
        const auto i = size_t(place(sound));
        if (!m_isReady[i].load(std::memory_order_relaxed)) {
            m_samples[i] = synthesize(sound);
            // Release order makes the finished samples visible to any thread that sees the flag in
            // find(). The buffer isn't touched again afterwards, so pointers to it stay valid.
            m_isReady[i].store(true, std::memory_order_release);
        }
    }
}

const SoundBank::Samples *SoundBank::find(Sound sound) const
{
    const int i = place(sound);
    return i >= 0 && m_isReady[size_t(i)].load(std::memory_order_acquire) ? &m_samples[size_t(i)] : nullptr;
}

int SoundBank::place(Sound sound)
{
    // Ticks take 0 to 13, pops 14 to 27, dings 28 to 41 and the others 42 to 48, whatever their
    // step. A pop of step 3 is at 17, a ding of step 20 at 41.
    if (!sound.isPitched())
        return 3 * steps + sound.kind - Sound::thud;
    return sound.step < 0 ? -1 : sound.kind * steps + std::min(sound.step, steps - 1);
}

} // namespace WeeklyRecap
