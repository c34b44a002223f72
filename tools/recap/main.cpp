// recap PROFILE: prints all that the weekly recap says about the week of a made-up person.
// recap --sounds FOLDER: writes every sound of the recap as a WAV file.
#include "TovuUtils/Texts.h"
#include "WeeklyRecap/Sound/SoundBank.h"
#include "WeeklyRecap/Week/MockProfile.h"
#include "WeeklyRecap/Week/RecapContext.h"
#include "WeeklyRecap/Week/Schedule.h"
#include "system/Storage/Settings.h"

#include <QCommandLineParser>
#include <QDataStream>
#include <QDir>
#include <QGuiApplication>
#include <QTextStream>

using namespace WeeklyRecap;

namespace {

QTextStream &out()
{
    static QTextStream stream(stdout);
    return stream;
}

void line(const char *name, const QString &text)
{
    if (!text.isEmpty())
        out() << QString::fromUtf8(name).leftJustified(12) << text << '\n';
}

void item(const char *name, const FocusItem &item)
{
    line(name, item.title + QStringLiteral(" — ") + item.detail);
}

void print(const RecapContext &recap)
{
    static constexpr const char *types[] = {"none", "starter", "full"};
    static constexpr const char *tones[] = {"great", "mixed", "tough", "incomplete", "safety", "rapid"};
    const Computation week = recap.computation();
    const WeekCalendar calendar = {recap.region, recap.input.weekStart, recap.input.joinedIndex};

    line("week", calendar.rangeLabel());
    line("type", QLatin1String(types[int(week.type)]));
    line("tone", QLatin1String(tones[int(recap.tone())]));
    line("days", QStringLiteral("%1 logged, %2 complete, %3 in range, %4 meals")
                     .arg(week.logged.size())
                     .arg(week.complete.size())
                     .arg(week.within)
                     .arg(week.meals));
    line("average", recap.energyText(week.avg));
    line("macros", QStringLiteral("%1 / %2 / %3").arg(week.pp, 0, 'f', 1).arg(week.cp, 0, 'f', 1).arg(week.fp));

    out() << '\n';
    const QList<ScreenKind> pages = recap.screens();
    for (ScreenKind page : pages)
        line("page", rawText(page).leftJustified(14) + week.show.value(page).why);
    for (auto rule = week.show.begin(); rule != week.show.end(); ++rule) {
        if (!pages.contains(rule.key()))
            line("left out", rawText(rule.key()).leftJustified(14) + rule->why);
    }
    if (week.type == RecapType::none)
        return;

    out() << '\n';
    line("meals", recap.mealsInsight());
    line("top meal", recap.topMealInsight());
    line("calories", recap.caloriesInsight());
    line("", recap.caloriesRangeLine());
    line("nutrition", recap.nutritionInsight());
    line("burned", recap.burnedInsight());
    line("steps", recap.stepsInsight());
    line("weight", recap.weightInsight());
    item("tip", recap.koviTip());
    line("summary", recap.summaryHeadline());

    out() << '\n';
    for (const FocusItem &focus : week.type == RecapType::starter ? recap.starterTips() : recap.nextFocus())
        item("next week", focus);
    line("mentor", recap.koviContent().headline);
    for (const KoviReco &reco : recap.koviRecos())
        item("", reco.item);
}

bool writeSounds(const QDir &folder)
{
    for (const Sound &sound : Sound::all()) {
        const SoundBank::Samples samples = SoundBank::synthesize(sound);
        const auto size = quint32(samples.size() * 2);
        QFile file(folder.filePath(sound.name() + QStringLiteral(".wav")));
        if (!file.open(QIODevice::WriteOnly))
            return false;
        QDataStream wav(&file);
        wav.setByteOrder(QDataStream::LittleEndian);
        wav.writeRawData("RIFF", 4);
        wav << quint32(36 + size);
        wav.writeRawData("WAVEfmt ", 8);
        wav << quint32(16) << quint16(1) << quint16(1) << quint32(SoundBank::rate)
            << quint32(SoundBank::rate * 2) << quint16(2) << quint16(16);
        wav.writeRawData("data", 4);
        wav << size;
        for (float sample : samples)
            wav << qint16(sample * 32767);
    }
    return true;
}

} // namespace

int main(int argc, char **argv)
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    const QGuiApplication application(argc, argv);
    QCommandLineParser parser;
    parser.setApplicationDescription(QStringLiteral("Prints the weekly recap of a made-up person."));
    parser.addHelpOption();
    parser.addPositionalArgument(QStringLiteral("profile"), QStringLiteral("S1 to S14"));
    parser.addOptions({
        {QStringLiteral("answer"), QStringLiteral("To low intake: missing, everything or noAnswer."),
         QStringLiteral("answer")},
        {QStringLiteral("region"), QStringLiteral("Weeks from Monday (eu) or Sunday (us)."),
         QStringLiteral("region"), QStringLiteral("eu")},
        {QStringLiteral("weight"), QStringLiteral("Weighed in the recap, in kilograms."), QStringLiteral("kg")},
        {QStringLiteral("locale"), QStringLiteral("Language and region of the texts."), QStringLiteral("locale"),
         QStringLiteral("en_US")},
        {QStringLiteral("sounds"), QStringLiteral("Write all sounds into this folder."),
         QStringLiteral("folder")},
        {QStringLiteral("joules"), QStringLiteral("Energy in kilojoules.")},
        {QStringLiteral("pounds"), QStringLiteral("Weights in pounds.")},
    });
    parser.process(application);
    if (parser.isSet(QStringLiteral("sounds")))
        return writeSounds(parser.value(QStringLiteral("sounds"))) ? 0 : 1;

    const MockProfile *profile = MockProfile::find(parser.positionalArguments().value(0));
    const std::optional<Region> region = fromRawText<Region>(parser.value(QStringLiteral("region")));
    const std::optional<IntakeAnswer> answer = fromRawText<IntakeAnswer>(parser.value(QStringLiteral("answer")));
    if (!profile || !region || (parser.isSet(QStringLiteral("answer")) && !answer))
        parser.showHelp(2);

    Settings::useMemory();
    UserLocale::set(QLocale(parser.value(QStringLiteral("locale"))));
    Texts::install();
    RecapContext recap{.input = profile->input(*region), .region = *region, .answer = answer};
    recap.energyUnit = MeasurementPreferences::EnergyUnit(parser.isSet(QStringLiteral("joules")));
    recap.weightUnit = MeasurementPreferences::WeightUnit(parser.isSet(QStringLiteral("pounds")));
    if (parser.isSet(QStringLiteral("weight")))
        recap.weightLogged = parser.value(QStringLiteral("weight")).toDouble();
    print(recap);
    return 0;
}
