/*
 * Tests the sample bank and the voice mixer without an audio device. The bank finds a sound only
 * after warmUp(); its samples must then start at zero, stay within bounds and die away. The mixer
 * takes samples with a delay in seconds through push(), and render() adds up what is due in the
 * next block of frames. Timing is checked by the index of a sample in the rendered blocks.
 */
#include "WeeklyRecap/Sound/VoiceMixer.h"

#include <QTest>
#include <algorithm>
#include <numeric>

using namespace WeeklyRecap;

class SoundTest : public QObject
{
    Q_OBJECT

    static std::vector<float> rendered(VoiceMixer &mixer, int frames)
    {
        // Filled with 7 so that a frame render() fails to overwrite shows up, as it would count as
        // sound.
        std::vector<float> output(size_t(frames), 7.f);
        mixer.render(output.data(), frames);
        return output;
    }
    static qsizetype firstSound(const std::vector<float> &output)
    {
        return std::find_if(output.begin(), output.end(), [](float value) { return value != 0; }) -
               output.begin();
    }

private Q_SLOTS:
    void soundsAreMade()
    {
        SoundBank bank;
        QVERIFY(!bank.find({Sound::chime}));
        bank.warmUp();
        size_t sum = 0;
        for (const Sound &sound : Sound::all()) {
            const SoundBank::Samples *samples = bank.find(sound);
            QVERIFY2(samples, qPrintable(sound.name()));
            sum += samples->size();
            QCOMPARE(samples->front(), 0.f);
            const auto [quietest, loudest] = std::minmax_element(samples->begin(), samples->end());
            QVERIFY2(*loudest > 0.01f && *loudest < 0.9f && *quietest > -0.9f, qPrintable(sound.name()));
            QVERIFY2(std::abs(samples->back()) < 0.01f, qPrintable(sound.name())); // no crack at the end
        }
        QCOMPARE(sum, size_t(643417));
        // Pointers are compared here, so both calls must lead to the same buffer.
        QCOMPARE(bank.find({Sound::pop, 20}), bank.find({Sound::pop, 13}));
        QVERIFY(!bank.find({Sound::ding, -1}));
    }

    void soundsComeInTime()
    {
        const SoundBank::Samples beep(100, 0.25f);
        VoiceMixer mixer;
        mixer.push(beep, 0.01); // 441 samples
        mixer.push(beep, 0.012);
        std::vector<float> all;
        for (int i = 0; i < 10; ++i) { // as a device asks for them
            const std::vector<float> part = rendered(mixer, 100);
            all.insert(all.end(), part.begin(), part.end());
        }
        QCOMPARE(firstSound(all), 441);
        // The second beep starts at 0.012 × 44,100 = 529, so 529 to 540 hold both beeps and 528
        // only the first.
        QCOMPARE(all[440 + 100], 0.5f); // both
        QCOMPARE(all[528], 0.25f);
        QCOMPARE(std::accumulate(all.begin(), all.end(), 0.f), 50.f);
        QVERIFY(!mixer.render(all.data(), 100));
    }

    void silenceEndsWhatWasThere()
    {
        const SoundBank::Samples beep(1000, 0.25f);
        const SoundBank::Samples other(10, 0.5f);
        VoiceMixer mixer;
        mixer.push(beep, 0);
        rendered(mixer, 10);
        mixer.push(beep, 0);
        mixer.cancel();
        mixer.push(other, 0); // of the next page: it isn't silenced
        const std::vector<float> output = rendered(mixer, 20);
        // Ten samples of 0.5 make 5; a rest of either beep would add to it.
        QCOMPARE(std::accumulate(output.begin(), output.end(), 0.f), 5.f);
    }

    void tooManyAreDropped()
    {
        const SoundBank::Samples beep(10, 0.01f);
        VoiceMixer mixer;
        for (int i = 0; i < 65; ++i)
            mixer.push(beep, 0);
        // No more than 48 voices are held: 48 × 0.01 = 0.48, and the other 17 pushes add nothing.
        QCOMPARE(rendered(mixer, 1).front(), 0.48f);

        const SoundBank::Samples loud(10, 0.9f);
        VoiceMixer clipped;
        clipped.push(loud, 0);
        clipped.push(loud, 0);
        // 0.9 + 0.9 = 1.8 is cut to 1.
        QCOMPARE(rendered(clipped, 1).front(), 1.f);
    }
};

QTEST_GUILESS_MAIN(SoundTest)
#include "tst_Sound.moc"
