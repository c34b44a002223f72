/*
 * Sends the events of Events.def to a recording tracker and compares names and keys with a text
 * listing; origins, some values, unit names and conversions have tests of their own. The
 * definitions are included with macros that turn each entry into a small function, registered
 * before main() runs. Listing and definitions are matched by position, so their order has to
 * agree. The events are sent once with their optional values and once without.
 */
#include "Analytics/Event.h"
#include "Analytics/UnitChange.h"

#include <QFile>
#include <QTest>

// Names and keys are read by people and services outside: a slip in them shows nowhere else. So each event is
// really sent, and what arrives is compared with a listing kept beside this test.
namespace {

// Writes down what it hears, as the listing does.
class Recorder : public TovuTrackerBaseDescriptor
{
public:
    void track(const QString &name, const std::optional<QJsonObject> &parameters) override
    {
        // Just the keys are kept, not the values. An event without parameters stays nullopt, which
        // the comparison tells apart from an empty list of keys.
        lines.append({name, parameters ? std::optional(parameters->keys()) : std::nullopt});
    }
    void trackConversion(const QString &name) override { conversions.append(name); }

    QList<std::pair<QString, std::optional<QStringList>>> lines;
    QStringList conversions;
};

// Any value will do, as the recorder looks at keys alone. Types other than texts and lists of
// texts get their default, such as 0 or false.
template<class T>
T example()
{
    if constexpr (std::is_same_v<T, QString>)
        return QStringLiteral("text");
    else if constexpr (std::is_same_v<T, QStringList>)
        return {QStringLiteral("text")};
    else
        return T{};
}

using Send = void (*)(bool complete);
// Has to stand above the registrations: within one source file globals are initialized from top to
// bottom, and the Register objects append to this list while that happens.
QList<Send> sends;
struct Register
{
    explicit Register(Send send) { sends.append(send); }
};

} // namespace

namespace Event {
// The arguments after the name expand to the assignments made by VALUE and OPTIONAL, which run
// between creating the event and sending it. An event without optional values does not use the
// flag, hence maybe_unused.
#define EVENT(Type, name, ...)                                                                               \
    static const Register send##Type([]([[maybe_unused]] bool complete) {                                    \
        Type event{};                                                                                        \
        __VA_ARGS__                                                                                          \
        ::track(event);                                                                                      \
    });
#define VALUE(ValueType, member, name) event.member = example<ValueType>();
// Left unset in the incomplete round, so its key must then be missing from what is sent.
#define OPTIONAL(ValueType, member, name)                                                                    \
    if (complete)                                                                                            \
        event.member = example<ValueType>();
#define PLAIN_EVENT(Type, name) static const Register send##Type([](bool) { ::track(Type{}); });
// Here a conversion is sent as an ordinary event; its second way out has its own test at the end.
#define CONVERSION_EVENT(Type, name) PLAIN_EVENT(Type, name)
#include "Analytics/Events.def"
} // namespace Event

class tst_Event : public QObject
{
    Q_OBJECT
private:
    static QStringList listing(const char *name)
    {
        // The path is relative, so the test has to run from the root of the sources. A file that
        // can't be opened gives an empty list, which the fixed sizes in the callers turn into a
        // failure.
        QFile file(QStringLiteral("tests/Analytics/") + QLatin1StringView(name));
        if (!file.open(QFile::ReadOnly))
            return {};
        QStringList lines = QString::fromUtf8(file.readAll()).split('\n', Qt::SkipEmptyParts);
        lines.removeIf([](const QString &line) { return line.startsWith('#'); });
        return lines;
    }

private Q_SLOTS:
    void everyEventAsListed()
    {
        const QStringList lines = listing("events.txt");
        // The fixed number also catches an event removed from both the definitions and the
        // listing.
        QCOMPARE(lines.size(), 66);
        QCOMPARE(sends.size(), lines.size());

        // The events go through the global track(), so the service that hears them has to exist
        // before the first one is sent. It owns the recorder, which is therefore fetched back by
        // its type.
        TrackingService service;
        service.addTracker(std::make_unique<Recorder>());
        Recorder &heard = *service.tracker<Recorder>();
        for (const bool complete : {true, false}) {
            heard.lines.clear();
            for (Send send : sends)
                send(complete);
            for (qsizetype i = 0; i < lines.size(); ++i) {
                // A line "x: b, a?" expects the keys a and b in the complete round and b alone in
                // the other. Without a colon no parameters are expected, and left(-1) gives the
                // whole line as the name.
                const qsizetype colon = lines[i].indexOf(':');
                std::optional<QStringList> keys;
                if (colon >= 0) {
                    keys = lines[i].mid(colon + 1).split(',', Qt::SkipEmptyParts);
                    if (!complete)
                        keys->removeIf([](const QString &key) { return key.endsWith('?'); });
                    for (QString &key : *keys)
                        key = key.remove('?').trimmed();
                    // QJsonObject returns its keys sorted, so the listing may name them in any
                    // order.
                    keys->sort();
                }
                QCOMPARE(heard.lines[i].first, lines[i].left(colon));
                QCOMPARE(heard.lines[i].second, keys);
            }
        }
    }

    void everyOriginAsListed()
    {
        const QStringList texts = listing("origins.txt");
        QCOMPARE(texts.size(), 30);
        // The line number is the value of the enumerator, so a new origin in the middle shifts
        // those after it. Text and value must lead to each other both ways.
        for (int i = 0; i < texts.size(); ++i) {
            QCOMPARE(rawText(AnalyticsOrigin(i)), texts[i]);
            QCOMPARE(analyticsOrigin(texts[i]), AnalyticsOrigin(i));
        }
        // Near misses in case, spacing and wording have to be refused, and so has an empty text.
        for (const char *other : {"Shortcut+", "shortcut +", "ingredients details", ""})
            QCOMPARE(analyticsOrigin(QString::fromLatin1(other)), std::nullopt);
    }

    void values()
    {
        const Event::LogFood logged{
            .origin = AnalyticsOrigin::search, .method = "barcode", .nbItemsInMeal = 3};
        QCOMPARE(logged.parameters(),
                 QJsonObject({{"origin", "search"}, {"method", "barcode"}, {"nb items in meal", 3}}));

        // No filter set and an empty filter are two things.
        const Event::SearchRecipes search{.freeText = true, .category = QStringList(), .nbResults = 12};
        QCOMPARE(search.parameters(),
                 QJsonObject({{"free text", true}, {"category", QJsonArray()}, {"nb results", 12}}));

        const Event::AdventCalendarOpened opened{.source = Event::AdventCalendarSource::recipesTab,
                                                 .day = 10};
        QCOMPARE(opened.parameters(), QJsonObject({{"source", "recipes tab"}, {"day", 10}}));
    }

    void unitNames()
    {
        using Units = MeasurementPreferences;
        // Joins kind and unit, so one comparison covers both texts and the order of the cases. The
        // kind need not be the name of the type: volumes are reported as water and distances as
        // length.
        const auto names = [](const auto &units) {
            QStringList texts;
            for (const auto unit : units)
                texts.append(unitChange(unit).kind + ' ' + unitChange(unit).unit);
            return texts;
        };
        QCOMPARE(names(Units::cases<Units::WeightUnit>), QStringList({"weight kilograms", "weight pounds"}));
        QCOMPARE(names(Units::cases<Units::HeightUnit>),
                 QStringList({"height centimeters", "height feet inches"}));
        QCOMPARE(names(Units::cases<Units::VolumeUnit>),
                 QStringList({"water milliliters", "water fluid ounces"}));
        QCOMPARE(names(Units::cases<Units::DistanceUnit>),
                 QStringList({"length kilometers", "length miles"}));
        QCOMPARE(names(Units::cases<Units::EnergyUnit>),
                 QStringList({"energy kilocalories", "energy kilojoules"}));
    }

    void finishedOnboardingIsAConversionToo()
    {
        TrackingService service;
        service.addTracker(std::make_unique<Recorder>());
        service.track(Event::FinishOnboarding{});
        // Both ways are used with the same event, yet there must be one line and one conversion:
        // neither call may do the other's work as well.
        service.trackConversion(Event::FinishOnboarding{});
        const Recorder &heard = *service.tracker<Recorder>();
        QCOMPARE(heard.lines.size(), 1);
        QCOMPARE(heard.conversions, QStringList{"finish onboarding"});
    }
};

// Nothing here needs a window, so an application without a GUI is enough.
QTEST_GUILESS_MAIN(tst_Event)
#include "tst_Event.moc"
