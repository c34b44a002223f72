#pragma once

#include <QJsonArray>
#include <QJsonObject>
#include <QJsonValue>
#include <QString>
#include <QStringList>
#include <memory>
#include <optional>
#include <tl/expected.hpp>
#include <type_traits>

// Strict reading of JSON. A record says how it is read:
//
//     struct Step { QString text; std::optional<double> minutes; };
//     void readJson(const JsonNode &node, Step &step)
//     {
//         step.text = node.required<QString>("text");
//         step.minutes = node.optional<double>("minutes");
//     }
//     auto steps = Json::decode<QList<Step>>(body);   // or an error: "steps.3.text: Not a string"
//
// What is required and missing, null or of another type fails the whole; what is optional is then absent.

struct JsonError
{
    QString path;
    QString problem;
    QString text() const { return path.isEmpty() ? problem : path + QStringLiteral(": ") + problem; }
};

class JsonNode
{
public:
    explicit JsonNode(QJsonValue value)
        : m_value(std::move(value)), m_error(std::make_shared<std::optional<JsonError>>())
    {
    }

    const QJsonValue &value() const { return m_value; }
    const QString &path() const { return m_path; }

    template<class T>
    T required(const char *key) const;
    template<class T>
    std::optional<T> optional(const char *key) const;

    // This value itself as T.
    template<class T>
    T as() const;

    JsonNode child(const QString &key, const QJsonValue &value) const;
    // Ends the reading with an error here; the first one counts.
    void fail(const QString &problem) const;
    bool failed() const { return m_error->has_value(); }
    const std::optional<JsonError> &error() const { return *m_error; }

private:
    QJsonValue m_value;
    QString m_path;
    std::shared_ptr<std::optional<JsonError>> m_error;
};

void readJson(const JsonNode &node, QString &value);
void readJson(const JsonNode &node, double &value);
void readJson(const JsonNode &node, bool &value);
void readJson(const JsonNode &node, int &value);
void readJson(const JsonNode &node, qint64 &value);
void readJson(const JsonNode &node, QJsonObject &value);
void readJson(const JsonNode &node, QJsonArray &value);

template<class T>
void readJson(const JsonNode &node, QList<T> &list)
{
    QJsonArray array;
    readJson(node, array);
    list.reserve(array.size());
    for (qsizetype i = 0; i < array.size() && !node.failed(); ++i)
        list.append(node.child(QString::number(i), array.at(i)).template as<T>());
}

template<class T>
T JsonNode::as() const
{
    T result{};
    readJson(*this, result);
    return result;
}

template<class T>
T JsonNode::required(const char *key) const
{
    const QString name = QString::fromUtf8(key);
    if (!m_value.isObject()) {
        fail(QStringLiteral("Not a JSON object"));
        return T{};
    }
    return child(name, m_value.toObject().value(name)).as<T>();
}

template<class T>
std::optional<T> JsonNode::optional(const char *key) const
{
    const QString name = QString::fromUtf8(key);
    JsonNode node(m_value.toObject().value(name)); // errors of its own
    T result = node.as<T>();
    if (node.failed())
        return std::nullopt;
    return result;
}

namespace Json {

tl::expected<QJsonValue, JsonError> parse(const QByteArray &text);

template<class T>
tl::expected<T, JsonError> read(const QJsonValue &value)
{
    const JsonNode node(value);
    T result = node.as<T>();
    if (node.failed())
        return tl::unexpected(*node.error());
    return result;
}

template<class T>
tl::expected<T, JsonError> decode(const QByteArray &text)
{
    return parse(text).and_then([](const QJsonValue &value) { return read<T>(value); });
}

} // namespace Json
