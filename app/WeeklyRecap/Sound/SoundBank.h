#pragma once

#include <QString>
#include <array>
#include <atomic>
#include <vector>

namespace WeeklyRecap {

// One of the recap's sounds. Ticks, pops and dings come in fourteen steps of a pentatonic scale.
struct Sound
{
    enum Kind { tick, pop, ding, thud, chime, sparkle, whoosh, success, celebrate, click };

    Kind kind = tick;
    int step = 0; // above 13 sounds as 13, below 0 not at all

    bool isPitched() const { return kind <= ding; }
    QString name() const; // "pop3", "chime"
    bool operator==(const Sound &) const = default;

    static const QList<Sound> &all();
};

// Computes the sounds, so that none needs a file. Each is made once and then stays where it is: the thread
// that plays reads it without a lock.
class SoundBank
{
public:
    static constexpr int rate = 44100;
    using Samples = std::vector<float>;

    static Samples synthesize(Sound sound);

    // On any one thread.
    void warmUp();
    // None until it was made.
    const Samples *find(Sound sound) const;

private:
    static constexpr int count = 49;
    static int place(Sound sound); // -1 for a step below 0

    std::array<Samples, count> m_samples;
    std::array<std::atomic<bool>, count> m_isReady = {};
};

} // namespace WeeklyRecap
