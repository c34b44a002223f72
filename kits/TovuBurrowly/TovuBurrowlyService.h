#pragma once

#include "TovuBurrowlyProfile.h"

#include <QFuture>
#include <QUrl>
#include <chrono>
#include <functional>
#include <memory>

class TovuLoggerFactory;

// Fetches what people answered in the web's questionnaire, by the id that the web handed over with them.
class TovuBurrowlyServiceDescriptor
{
public:
    virtual ~TovuBurrowlyServiceDescriptor() = default;

    // Of the user who is linked to this installation.
    virtual QFuture<TovuBurrowlyResult> fetchProfile() = 0;
    virtual QFuture<TovuBurrowlyResult> fetchProfile(const QString &appUserId) = 0;
};

struct TovuBurrowlyConfiguration
{
    static constexpr std::chrono::milliseconds longestTimeout{10'000};

    QUrl baseURL;                                               // of the funnel; not valid: it is off
    std::chrono::milliseconds timeoutInterval = longestTimeout; // never more than that
};

struct TovuBurrowlyDependencies
{
    std::function<std::optional<QString>()> linkedAppUserId = {};
    const TovuLoggerFactory *loggerFactory = nullptr;
};

namespace TovuBurrowlyFactory {

std::unique_ptr<TovuBurrowlyServiceDescriptor> makeService(const TovuBurrowlyConfiguration &configuration,
                                                           const TovuBurrowlyDependencies &dependencies);

} // namespace TovuBurrowlyFactory

// Answers what a test wants and remembers what it was asked.
class TovuBurrowlyServiceMock : public TovuBurrowlyServiceDescriptor
{
public:
    QFuture<TovuBurrowlyResult> fetchProfile() override;
    QFuture<TovuBurrowlyResult> fetchProfile(const QString &appUserId) override;

    TovuBurrowlyResult fetchProfileResult =
        tl::unexpected(TovuBurrowlyError{.kind = TovuBurrowlyError::Kind::notFound});
    int fetchProfileCallCount = 0;
    QStringList fetchProfileCalls = {};
};
