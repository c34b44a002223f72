/*
 * Declares the HTTP-backed service that TovuBurrowlyFactory::makeService() returns.
 */
#pragma once

#include "TovuBurrowlyService.h"

#include "TovuLogger/TovuLogger.h"
#include "system/Network/HttpClient.h"

class BurrowlyService : public TovuBurrowlyServiceDescriptor
{
public:
    BurrowlyService(const TovuBurrowlyConfiguration &configuration,
                    const TovuBurrowlyDependencies &dependencies);

    QFuture<TovuBurrowlyResult> fetchProfile() override;
    QFuture<TovuBurrowlyResult> fetchProfile(const QString &appUserId) override;

private:
    TovuBurrowlyResult read(const HttpResult &result) const;
    TovuBurrowlyResult read(const HttpResponse &response) const;
    void log(const TovuLog &entry) const;

    /* A copy, as the constructor empties its baseURL when the address is unusable. */
    TovuBurrowlyConfiguration m_configuration;
    std::function<std::optional<QString>()> m_linkedAppUserId;
    std::shared_ptr<TovuLoggerDescriptor> m_logger;
    /* Declared last and so destroyed first: replies bound to it use the members above. */
    HttpClient m_client;
};
