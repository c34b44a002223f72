#pragma once

#include "ExperimentClient.h"

#include "TovuDebug/ComponentBuilder.h"
#include "TovuLogger/TovuLogger.h"
#include "system/Application/Shared.h"

#include <QObject>
#include <chrono>
#include <memory>
#include <vector>

// A feature that can be switched on from outside.
struct TovuExperimentsFlag
{
    const char *identifier;
    bool defaultValue = false; // while nothing is known of it
};

// A feature with several variants, each known by its rawText().
template<class Variant>
struct TovuExperimentsABTest
{
    const char *identifier;
    Variant fallbackVariant;
    std::vector<Variant> variants;
};

struct TovuExperimentsOptions
{
    bool trackExposureAutomatically = false; // a test's variant counts as seen when it is asked for
    std::chrono::milliseconds fallbackTimeoutInterval{2000};
};

enum class TovuExperimentsServiceStatus { loading, ready, error };

// Knows which features are on for the present user. Answers at any time with what is known by then.
class ExperimentsService : public QObject,
                           public Shared<ExperimentsService>,
                           public TovuDebugDebuggableModuleDescriptor
{
    Q_OBJECT
public:
    using Status = TovuExperimentsServiceStatus;

    ExperimentsService(std::unique_ptr<ExperimentClient> client, const TovuExperimentsUserConfiguration &user,
                       const TovuExperimentsOptions &options = {},
                       const TovuLoggerFactory *loggerFactory = nullptr);
    ~ExperimentsService() override;

    // Fetches for another user. What was known for the former one stays until the answer is there.
    void setUser(const TovuExperimentsUserConfiguration &user);
    void refresh();

    Status status() const { return m_status; }
    bool isReady() const { return m_status == Status::ready; }

    bool isFlagOn(const TovuExperimentsFlag &flag) const;
    // Calls back with the flag as soon as the variants are there, after two seconds at the latest, and then
    // at each change, as long as the context lives.
    void followFlag(const TovuExperimentsFlag &flag, QObject *context, std::function<void(bool)> callback);
    void trackFlagExposure(const TovuExperimentsFlag &flag) { trackExposure(flag.identifier); }

    template<class Variant>
    struct Answer
    {
        Variant value;
        QJsonValue payload = QJsonValue::Undefined;
    };
    template<class Variant>
    Answer<Variant> variant(const TovuExperimentsABTest<Variant> &test)
    {
        if (m_options.trackExposureAutomatically)
            trackExposure(test.identifier);
        const ExperimentVariant known = m_variants.value(QString::fromUtf8(test.identifier));
        for (const Variant &variant : test.variants) {
            if (known.value == rawText(variant))
                return {variant, known.payload};
        }
        return {test.fallbackVariant};
    }
    template<class Variant>
    void trackABTestExposure(const TovuExperimentsABTest<Variant> &test)
    {
        trackExposure(test.identifier);
    }

    std::shared_ptr<TovuDebugComponentBuilder> debugComponentsBuilder() override;
    QString moduleEmoji() const override { return QStringLiteral("🧪"); }

Q_SIGNALS:
    void statusChanged(TovuExperimentsServiceStatus status);

private:
    void setStatus(Status status);
    void finish(const ExperimentClient::Result &result);
    void trackExposure(const char *identifier);

    std::unique_ptr<ExperimentClient> m_client;
    TovuExperimentsUserConfiguration m_user;
    TovuExperimentsOptions m_options;
    std::shared_ptr<TovuLoggerDescriptor> m_logger;
    Status m_status = Status::loading;
    ExperimentVariants m_variants;
    QFuture<ExperimentClient::Result> m_fetch;
    int m_fetches = 0;
};
