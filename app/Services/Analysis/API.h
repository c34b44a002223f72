#pragma once

#include "Models/Foods/Food.h"

// The functions that a service offers by name: a request is a value that knows its name, its data as JSON and
// what comes back.
namespace API {

struct AnalyzeImage
{
    static constexpr const char *name = "analyzeImage";

    QByteArray imageBase64;
    QByteArray mimeType;

    QByteArray data() const;

    struct Response
    {
        bool success = false;
        std::optional<Food> food;
        std::optional<QString> errorKey;
        std::optional<QString> errorMessage;
    };
};

struct AnalyzeText
{
    static constexpr const char *name = "analyzeText";

    QString foodDescription;

    QByteArray data() const;

    using Response = AnalyzeImage::Response;
};

struct Ping
{
    static constexpr const char *name = "ping";

    QByteArray data() const { return "{}"; }

    struct Response
    {
        QString message;
    };
};

} // namespace API

// A food that can't be read, or whose energy can't, makes the whole answer unreadable.
void readJson(const JsonNode &node, API::AnalyzeImage::Response &response);
void readJson(const JsonNode &node, API::Ping::Response &response);
