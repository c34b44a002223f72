/*
 * Hands sounds from one thread to another through a lock-free ring and sums them into the output.
 * push fills a slot and then raises m_written, cancel notes the number below which no voice may
 * start, and render moves new slots into its own m_voices and mixes from there. Each counter has a
 * single writer, so plain loads and stores are enough.
 */
#include "VoiceMixer.h"

#include <algorithm>

namespace WeeklyRecap {

void VoiceMixer::push(const SoundBank::Samples &samples, double delay)
{
    const size_t written = m_written.load(std::memory_order_relaxed);
    if (written - m_taken.load(std::memory_order_acquire) >= ringSize)
        return;
    // A delay becomes a negative position: at a rate of 1000, 0.5 seconds would give -500.
    m_ring[written % ringSize] = {samples.data(), int(samples.size()),
                                  -int(std::max(delay, 0.0) * SoundBank::rate)};
    // Raised only after the slot is filled, so render never reads a half-written voice.
    m_written.store(written + 1, std::memory_order_release);
}

void VoiceMixer::cancel()
{
    m_cancelled.store(m_written.load(std::memory_order_relaxed), std::memory_order_release);
}

bool VoiceMixer::render(float *output, int frames)
{
    std::fill_n(output, frames, 0.f);

    // In this order, so that whatever was cancelled is known to have been written.
    const size_t cancelled = m_cancelled.load(std::memory_order_acquire);
    const size_t written = m_written.load(std::memory_order_acquire);
    if (cancelled != m_cancelledBefore) {
        m_cancelledBefore = cancelled;
        m_voiceCount = 0;
    }
    for (size_t i = m_taken.load(std::memory_order_relaxed); i < written; ++i) {
        if (i >= cancelled && m_voiceCount < mostVoices)
            m_voices[m_voiceCount++] = m_ring[i % ringSize];
    }
    m_taken.store(written, std::memory_order_release);

    for (size_t k = 0; k < m_voiceCount;) {
        Voice &voice = m_voices[k];
        // With 512 frames, a position of -300 waits 300 and mixes up to 212; one of -1000 rises to
        // -488 and stays silent.
        const int wait = std::clamp(-voice.position, 0, frames);
        voice.position += wait;
        if (voice.position >= 0) {
            const int length = std::min(frames - wait, voice.count - voice.position);
            for (int i = 0; i < length; ++i)
                output[wait + i] += voice.samples[voice.position + i];
            voice.position += length;
        }
        // The last voice replaces a finished one, so k stays where it is to handle it next.
        if (voice.position < voice.count)
            ++k;
        else
            voice = m_voices[--m_voiceCount];
    }
    for (int i = 0; i < frames; ++i)
        output[i] = std::clamp(output[i], -1.f, 1.f);
    return m_voiceCount > 0;
}

} // namespace WeeklyRecap
