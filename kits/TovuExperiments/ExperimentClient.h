#pragma once

#include <QFuture>
#include <QJsonObject>
#include <QMap>
#include <QObject>
#include <optional>
#include <tl/expected.hpp>

// What the experiment service decided for a user, by the experiment's key.
struct ExperimentVariant
{
    std::optional<QString> value;
    QJsonValue payload = QJsonValue::Undefined;
    bool operator==(const ExperimentVariant &) const = default;
};
using ExperimentVariants = QMap<QString, ExperimentVariant>;

struct ExperimentError
{
    int code = 0; // of the network, as in HttpError
    QString message;
};

// For whom variants are fetched. Another user is one with another id or another device.
struct TovuExperimentsUserConfiguration
{
    std::optional<QString> userId = {};
    std::optional<QString> deviceId = {};
    QJsonObject userProperties = {};
    bool operator==(const TovuExperimentsUserConfiguration &other) const
    {
        return userId == other.userId && deviceId == other.deviceId;
    }
};

// The way to the experiment service.
class ExperimentClient : public QObject
{
    Q_OBJECT
public:
    using Result = tl::expected<ExperimentVariants, ExperimentError>;

    virtual QFuture<Result> fetch(const TovuExperimentsUserConfiguration &user) = 0;
    // The user saw what this experiment changes.
    virtual void exposure(const QString &key) = 0;

Q_SIGNALS:
    void changed(); // there is something new to fetch
};
