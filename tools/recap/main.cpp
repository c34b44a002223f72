// recap PROFILE: prints all that the weekly recap says about the week of a made-up person.
// recap PROFILE --shot FOLDER: draws its pages. recap --sounds FOLDER: writes every sound as a WAV file.
#include "Film.h"
#include "Print.h"

#include "TovuUtils/Texts.h"
#include "WeeklyRecap/Sound/Feel.h"
#include "WeeklyRecap/Week/MockProfile.h"
#include "system/Storage/Settings.h"

#include <QCommandLineParser>
#include <QDataStream>
#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QQuickStyle>

using namespace WeeklyRecap;

namespace {

// Writes mono sound with 16 bits a sample, a header and then the samples. It gives up at the first
// file that can't be opened, and files written before that stay.
bool writeSounds(const QDir &folder)
{
    for (const Sound &sound : Sound::all()) {
        const SoundBank::Samples samples = SoundBank::synthesize(sound);
        // Two bytes a sample: 1000 samples make 2000 bytes of data. The length near the start of
        // the file leaves out its own first 8 bytes, so it is 36 more, here 2036.
        const auto size = quint32(samples.size() * 2);
        QFile file(folder.filePath(sound.name() + QStringLiteral(".wav")));
        if (!file.open(QIODevice::WriteOnly))
            return false;
        QDataStream wav(&file);
        // WAV has the low byte first, while QDataStream starts out with the high byte first.
        wav.setByteOrder(QDataStream::LittleEndian);
        // Raw, because the stream's operator for strings would put a length in front of the
        // letters.
        wav.writeRawData("RIFF", 4);
        wav << quint32(36 + size);
        wav.writeRawData("WAVEfmt ", 8);
        // The length of this block, PCM, one channel, samples a second, bytes a second, bytes a
        // sample and bits a sample. The types matter as much as the values, since each decides how
        // many bytes are written.
        wav << quint32(16) << quint16(1) << quint16(1) << quint32(SoundBank::rate)
            << quint32(SoundBank::rate * 2) << quint16(2) << quint16(16);
        wav.writeRawData("data", 4);
        wav << size;
        // Samples are expected from -1 to 1 and lose their fraction: 0.5 becomes 16383.
        for (float sample : samples)
            wav << qint16(sample * 32767);
    }
    return true;
}

// Puts the wishes together from the options, loads the stage and hands its window to a Film, which
// quits the event loop after the last page. Returns 1 when the stage can't be loaded.
int draw(QGuiApplication &application, const QCommandLineParser &parser, const Input &week, Region region,
         const std::optional<IntakeAnswer> &answer)
{
    const bool isStrip = parser.isSet(QStringLiteral("strip"));
    // A strip is about movement, so motion stays on for it. A still page should be in its final
    // state at once.
    Settings::shared().set(QStringLiteral("reducedMotion"), !isStrip);
    Settings::shared().set(QStringLiteral("appearance"), parser.isSet(QStringLiteral("dark"))
                                                             ? QStringLiteral("dark")
                                                             : QStringLiteral("light"));
    Settings::shared().set(QStringLiteral("recapSoundOn"), false);
    // "393x852" gives 393 and 852. A part that is missing or not a number counts as 0.
    const QStringList size = parser.value(QStringLiteral("size")).split(u'x');
    Film::Wishes wishes{.folder = parser.value(QStringLiteral("shot")),
                        .name = parser.positionalArguments().constFirst(),
                        .page = parser.value(QStringLiteral("page")),
                        .size = {size.value(0).toInt(), size.value(1).toInt()},
                        .isStrip = isStrip,
                        .answer = answer};
    wishes.folder.mkpath(QStringLiteral("."));
    const Feel feel;
    // Declared before the engine so that it is destroyed after it: the film owns the store that
    // the window's QML refers to.
    Film film(week, region, wishes);
    QQmlApplicationEngine engine;
    engine.addImportPath(QStringLiteral("qrc:/qt/qml"));
    engine.load(QUrl::fromLocalFile(QStringLiteral(NOMIVO_SOURCE_DIR "/tools/recap/Stage.qml")));
    if (engine.rootObjects().isEmpty())
        return 1;
    film.start(qobject_cast<QQuickWindow *>(engine.rootObjects().constFirst()));
    return application.exec();
}

} // namespace

int main(int argc, char **argv)
{
    // The platform is chosen when the application is made, so this has to come first. It replaces
    // a value that is already set.
    if (qEnvironmentVariableIsEmpty("DISPLAY"))
        qputenv("QT_QPA_PLATFORM", "offscreen");
    QGuiApplication application(argc, argv);
    QQuickStyle::setStyle(QStringLiteral("Basic"));
    QCommandLineParser parser;
    parser.setApplicationDescription(QStringLiteral("Prints the weekly recap of a made-up person."));
    parser.addHelpOption();
    parser.addPositionalArgument(QStringLiteral("profile"), QStringLiteral("S1 to S14"));
    parser.addOptions({
        {QStringLiteral("answer"), QStringLiteral("To low intake: missing, everything or noAnswer."),
         QStringLiteral("answer")},
        {QStringLiteral("region"), QStringLiteral("Weeks from Monday (eu) or Sunday (us)."),
         QStringLiteral("region"), QStringLiteral("eu")},
        {QStringLiteral("weight"), QStringLiteral("Weighed in the recap, in kilograms."),
         QStringLiteral("kg")},
        {QStringLiteral("locale"), QStringLiteral("Language and region of the texts."),
         QStringLiteral("locale"), QStringLiteral("en_US")},
        {QStringLiteral("sounds"), QStringLiteral("Write all sounds into this folder."),
         QStringLiteral("folder")},
        {QStringLiteral("shot"), QStringLiteral("Draw the pages into this folder, in front of a display."),
         QStringLiteral("folder")},
        {QStringLiteral("page"), QStringLiteral("Only this one."), QStringLiteral("page")},
        {QStringLiteral("strip"), QStringLiteral("Five moments of how a page comes in, 0.2 s apart.")},
        {QStringLiteral("size"), QStringLiteral("Of the window."), QStringLiteral("size"),
         QStringLiteral("393x852")},
        {QStringLiteral("dark"), QStringLiteral("In dark colours.")},
        {QStringLiteral("joules"), QStringLiteral("Energy in kilojoules.")},
        {QStringLiteral("pounds"), QStringLiteral("Weights in pounds.")},
    });
    // Ends the program by itself for --help and for options it doesn't know.
    parser.process(application);
    // Sounds don't depend on a person, so this comes before the profile is looked up and required.
    if (parser.isSet(QStringLiteral("sounds")))
        return writeSounds(parser.value(QStringLiteral("sounds"))) ? 0 : 1;

    const MockProfile *profile = MockProfile::find(parser.positionalArguments().value(0));
    // The region has a default, so this is empty only for a text that names no region. The answer
    // has no default and may stay empty.
    const std::optional<Region> region = fromRawText<Region>(parser.value(QStringLiteral("region")));
    const std::optional<IntakeAnswer> answer =
        fromRawText<IntakeAnswer>(parser.value(QStringLiteral("answer")));
    // A missing answer is fine, but one that was given and can't be read is not. showHelp ends the
    // program with 2, so profile and region can be dereferenced from here on.
    if (!profile || !region || (parser.isSet(QStringLiteral("answer")) && !answer))
        parser.showHelp(2);

    // Comes before draw, which changes the settings for motion, appearance and sound, so that
    // those changes stay in memory.
    Settings::useMemory();
    // The texts are installed without naming a language, so the locale has to be set first.
    UserLocale::set(QLocale(parser.value(QStringLiteral("locale"))));
    Texts::install();
    if (parser.isSet(QStringLiteral("shot")))
        return draw(application, parser, profile->input(*region), *region, answer);
    // Only the printed recap gets the units and the weight below; with --shot the program has
    // already returned, and those options have no effect.
    RecapContext recap{.input = profile->input(*region), .region = *region, .answer = answer};
    // An option that is absent gives the enum's value 0, one that is present its value 1, so this
    // depends on how the units are numbered.
    recap.energyUnit = MeasurementPreferences::EnergyUnit(parser.isSet(QStringLiteral("joules")));
    recap.weightUnit = MeasurementPreferences::WeightUnit(parser.isSet(QStringLiteral("pounds")));
    if (parser.isSet(QStringLiteral("weight")))
        recap.weightLogged = parser.value(QStringLiteral("weight")).toDouble();
    print(recap);
    return 0;
}
