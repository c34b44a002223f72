/*
 * Checks how the tracking service turns events, user properties and conversion data into calls on
 * its trackers. Recorders write each call as a line into one shared log, so a comparison covers
 * content and the order of trackers. Events are small structs with a name and optional parameters,
 * nested here to show where nesting is cut off. The last test reads the text history of the debug
 * tracker instead.
 */
#include "TovuTracking/Trackers/DebugTracker.h"
#include "TovuTracking/TrackingService.h"

#include <QTest>
#include <QThread>

namespace {

// A tracker that logs its calls as "name what: value", for example "1 gender: female". It keeps
// only a reference to the log, so the log must outlive it.
class Recorder : public TovuTrackerBaseDescriptor
{
public:
    Recorder(QString name, QStringList &log) : m_name(std::move(name)), m_log(log) {}

    void setUserIdentifier(const std::optional<QString> &identifier) override
    {
        write("user", identifier.value_or("none"));
    }
    void track(const QString &event, const std::optional<QJsonObject> &parameters) override
    {
        // Compact JSON has its keys sorted, which makes the text comparable. "alone" tells an
        // event without parameters from one with an empty object.
        write(event, parameters ? QString::fromUtf8(QJsonDocument(*parameters).toJson(QJsonDocument::Compact))
                                : QStringLiteral("alone"));
    }
    void setUserProperty(const QString &property, const QJsonValue &value) override
    {
        write(property, value.toVariant().toString());
    }
    void incrementUserProperty(const QString &property, const QJsonValue &value) override
    {
        // toInteger() gives 0 for a number that does not fit a qint64, so an unclamped increment
        // would show up as "+0".
        write(property, '+' + QString::number(value.toInteger()));
    }
    void didReceiveConversionData(const QJsonObject &data) override
    {
        // The thread check is written into the log, since a failed check on another thread could
        // not end the test function there.
        write("data", QThread::currentThread() == QCoreApplication::instance()->thread()
                          ? data["campaign"].toString()
                          : "wrong thread");
    }

private:
    void write(const QString &what, const QString &value)
    {
        m_log.append(m_name + ' ' + what + ": " + value);
    }
    QString m_name;
    QStringList &m_log;
};

enum class Color { red };
// Supplies the text for the enum, so that eventValue(Color::red) ends up as "red" in the
// parameters.
QString rawText(Color)
{
    return QStringLiteral("red");
}

// Sits at two places in Nested: under b.c.d, where its content is cut to {}, and as a list element
// under b.list, where it is kept.
struct Level3
{
    QJsonObject parameters() const { return {{"too", "deep"}}; }
};
struct Level2
{
    QJsonObject parameters() const { return {{"d", eventValue(Level3())}}; }
};
struct Level1
{
    QJsonObject parameters() const
    {
        return {{"c", eventValue(Level2())}, {"list", eventValue(QList{Level3()})}};
    }
};
struct Nested
{
    static constexpr auto eventName = "nested";
    QJsonObject parameters() const
    {
        return {{"b", eventValue(Level1())}, {"color", eventValue(Color::red)}};
    }
};
struct Plain
{
    static constexpr auto eventName = "plain";
};
// Has no event name, as it is only passed along with another event. Its "color" clashes with the
// one in Nested on purpose.
struct Extra
{
    QJsonObject parameters() const { return {{"color", "blue"}, {"size", 3}}; }
};

constexpr TovuUserProperty gender{"gender"};

} // namespace

class tst_TrackingService : public QObject
{
    Q_OBJECT
private:
    QStringList m_log;
    // The log is cleared before construction, so the lines for the user, written as the service is
    // built, remain in it.
    std::unique_ptr<TrackingService> service(bool withUser = true)
    {
        m_log.clear();
        TrackingService::Trackers trackers;
        trackers.push_back(std::make_unique<Recorder>("1", m_log));
        trackers.push_back(std::make_unique<Recorder>("2", m_log));
        return std::make_unique<TrackingService>(TrackingConfiguration{.userIdentifier = "me",
                                                                       .appStoreIdentifier = "7",
                                                                       .shouldTrackUserIdentifier = withUser},
                                                 std::move(trackers));
    }

private Q_SLOTS:
    void everyTrackerHearsInOrder()
    {
        const auto tracking = service();
        // A tracker added later is told the user at once, so "3 user: me" comes before the first
        // event.
        tracking->addTracker(std::make_unique<Recorder>("3", m_log));
        tracking->track(Plain());
        tracking->setUserProperty(gender, "female");
        // An empty optional sends nothing, hence no further gender lines below.
        tracking->setUserProperty(gender, std::optional<QString>());
        QCOMPARE(m_log,
                 QStringList({"1 user: me", "2 user: me", "3 user: me", "1 plain: alone", "2 plain: alone",
                              "3 plain: alone", "1 gender: female", "2 gender: female", "3 gender: female"}));
    }

    void theUserStaysUnnamedUnlessWanted()
    {
        // The wish holds for the configured user, for one set later and for a tracker added
        // afterwards.
        const auto tracking = service(false);
        tracking->setUserIdentifier("other");
        tracking->addTracker(std::make_unique<Recorder>("3", m_log));
        QCOMPARE(m_log, QStringList());
    }

    void parameters()
    {
        const auto tracking = service();
        // Removes the user lines, so that first() is the event as tracker 1 received it.
        m_log.clear();
        tracking->track(Nested());
        QCOMPARE(m_log.first(), R"(1 nested: {"b":{"c":{"d":{}},"list":[{"too":"deep"}]},"color":"red"})");

        m_log.clear();
        // By default the event's own value wins a clash, so color stays "red" and only size is
        // added. useAssociatedParameter turns this round.
        tracking->track(Nested(), Extra());
        QVERIFY(m_log.first().endsWith(R"("color":"red","size":3})"));
        tracking->track(Nested(), Extra(), TrackingService::ConflictResolution::useAssociatedParameter);
        QVERIFY(m_log.last().endsWith(R"("color":"blue","size":3})"));
        tracking->track(Plain(), Extra());
        QCOMPARE(m_log.last(), R"(2 plain: {"color":"blue","size":3})");
    }

    void anIncrementStopsAtTheLargestNumber()
    {
        const auto tracking = service();
        // The largest quint64, 18446744073709551615, is cut to the largest qint64.
        tracking->incrementUserProperty(gender, std::numeric_limits<quint64>::max());
        QCOMPARE(m_log.last(), "2 gender: +9223372036854775807");
    }

    void conversionDataComesToTheMainThread()
    {
        const auto tracking = service();
        // The call is made on the other thread, but the lines are written on the main one, once
        // QTRY_COMPARE runs its event loop.
        std::unique_ptr<QThread> other(
            QThread::create([&] { tracking->didReceiveConversionData({{"campaign", "spring"}}); }));
        other->start();
        QTRY_COMPARE(m_log.last(), "2 data: spring");
        // A QThread must not be destroyed while it runs.
        other->wait();
    }

    void readableLines()
    {
        TrackingService tracking;
        tracking.addTracker(std::make_unique<DebugTracker>());
        // A reference to the tracker's own list, so last() shows each new line without asking
        // again.
        const QStringList &lines = tracking.tracker<DebugTracker>()->debugMessagesHistory();
        QCOMPARE(lines.last(), "🥷 Set UserID nil");
        tracking.track(Plain());
        QCOMPARE(lines.last(), "➡️ TRACK Analytics Event 'plain'");
        tracking.track(Plain(), Extra());
        QCOMPARE(lines.last(), "➡️ TRACK Analytics Event 'plain' color=blue&size=3");
        tracking.setUserProperty(gender, QStringList{"a", "b"});
        QCOMPARE(lines.last(), R"(✅ Set property 'gender' = '["a", "b"]')");
        // The history is capped: after more than 600 lines it holds 500.
        for (int i = 0; i < 600; ++i)
            tracking.track(Plain());
        QCOMPARE(lines.size(), 500);
    }
};

QTEST_GUILESS_MAIN(tst_TrackingService)
#include "tst_TrackingService.moc"
