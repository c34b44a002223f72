#pragma once

#include "SoundBank.h"

namespace WeeklyRecap {

// Adds up the sounds that ring at the same time. One thread hands them in, another takes the result; neither
// waits, and nothing is allocated.
class VoiceMixer
{
public:
    // The samples must stay where they are. More than 64 waiting sounds are dropped.
    void push(const SoundBank::Samples &samples, double delay);
    // All that was pushed so far falls silent with the next render.
    void cancel();

    // The thread that plays: fills `frames` values between -1 and 1. False when nothing rings or waits any
    // more.
    bool render(float *output, int frames);

private:
    struct Voice
    {
        const float *samples = nullptr;
        int count = 0;
        int position = 0; // below 0: samples to wait
    };
    static constexpr size_t ringSize = 64;
    static constexpr size_t mostVoices = 48;

    std::array<Voice, ringSize> m_ring;
    // They only grow. A voice lies in the ring at its number modulo the size.
    std::atomic<size_t> m_written = 0;
    std::atomic<size_t> m_taken = 0;
    std::atomic<size_t> m_cancelled = 0; // the number of the first voice that may still sound

    // Of the thread that plays.
    std::array<Voice, mostVoices> m_voices;
    size_t m_voiceCount = 0;
    size_t m_cancelledBefore = 0;
};

} // namespace WeeklyRecap
