#pragma once

#include "TovuUtils/Json.h"

#include <QByteArray>
#include <QString>
#include <optional>
#include <tl/expected.hpp>

// What a person answered in the web's questionnaire.
struct TovuBurrowlyProfile
{
    enum class Environment { live, preview };

    QByteArray properties; // the answers: one JSON object, compact, its keys sorted
    Environment environment = Environment::live;
    QString funnelId;
    qint64 version = 0; // of the funnel

    template<class Answers>
    tl::expected<Answers, JsonError> decode() const
    {
        return Json::decode<Answers>(properties);
    }
    bool operator==(const TovuBurrowlyProfile &) const = default;
};

QString rawText(TovuBurrowlyProfile::Environment environment); // "live", "preview"

// Why there are no answers.
struct TovuBurrowlyError
{
    enum class Kind { rejected, networkFailure, notLinked, notFound, cancelled, invalidResponse };

    Kind kind = Kind::networkFailure;
    int statusCode = 0;               // of what was rejected
    std::optional<QString> code = {}; // the service's own, when it gave one
    QString description = {};         // of a network failure

    QString text() const;
    bool operator==(const TovuBurrowlyError &) const = default;
};

using TovuBurrowlyResult = tl::expected<TovuBurrowlyProfile, TovuBurrowlyError>;
