/*
 * Checks JSON values against the C++ types they are read into and records where the first mismatch
 * lies. Each reader either stores a value of the right type or calls fail() and leaves its target
 * alone. Nodes made by child() share one error slot with their parent, so a failure deep inside is
 * seen at the root without being passed back.
 */
#include "Json.h"

#include <QJsonDocument>
#include <cmath>
#include <limits>

JsonNode JsonNode::child(const QString &key, const QJsonValue &value) const
{
    // The copy shares m_error with this node. The path grows by one step each time: "steps",
    // "steps.3", "steps.3.text".
    JsonNode node(*this);
    node.m_value = value;
    node.m_path = m_path.isEmpty() ? key : m_path + QLatin1Char('.') + key;
    return node;
}

void JsonNode::fail(const QString &problem) const
{
    // A value that was not there at all is reported as "Missing", whatever the reader complained
    // of; a null keeps the reader's own problem.
    if (!*m_error)
        *m_error = JsonError{m_path, m_value.isUndefined() ? QStringLiteral("Missing") : problem};
}

void readJson(const JsonNode &node, QString &value)
{
    if (node.value().isString())
        value = node.value().toString();
    else
        node.fail(QStringLiteral("Not a string"));
}

void readJson(const JsonNode &node, double &value)
{
    if (node.value().isDouble())
        value = node.value().toDouble();
    else
        node.fail(QStringLiteral("Not a number"));
}

void readJson(const JsonNode &node, bool &value)
{
    if (node.value().isBool())
        value = node.value().toBool();
    else
        node.fail(QStringLiteral("Not a Boolean"));
}

void readJson(const JsonNode &node, qint64 &value)
{
    // Whole numbers beyond a double's reach are kept exactly; toInteger() answers the default for any
    // fraction.
    const qint64 one = node.value().toInteger(0);
    // For 1.5 the two defaults come back as 0 and 1, which differ, so it fails; 7 gives 7 both
    // times.
    if (node.value().isDouble() && one == node.value().toInteger(1))
        value = one;
    else
        node.fail(QStringLiteral("Not a whole number"));
}

void readJson(const JsonNode &node, int &value)
{
    qint64 wide = 0;
    readJson(node, wide);
    // If the wider read failed, wide is still 0 and passes this check, and the first error stands.
    // 3000000000 is read but does not fit an int.
    if (wide < std::numeric_limits<int>::min() || wide > std::numeric_limits<int>::max())
        node.fail(QStringLiteral("Out of range"));
    else
        value = int(wide);
}

void readJson(const JsonNode &node, QJsonObject &value)
{
    if (node.value().isObject())
        value = node.value().toObject();
    else
        node.fail(QStringLiteral("Not a JSON object"));
}

void readJson(const JsonNode &node, QJsonArray &value)
{
    if (node.value().isArray())
        value = node.value().toArray();
    else
        node.fail(QStringLiteral("Not a JSON array"));
}

tl::expected<QJsonValue, JsonError> Json::parse(const QByteArray &text)
{
    QJsonParseError problem;
    const QJsonDocument document = QJsonDocument::fromJson(text, &problem);
    if (problem.error != QJsonParseError::NoError)
        return tl::unexpected(JsonError{{}, problem.errorString()});
    return document.isArray() ? QJsonValue(document.array()) : QJsonValue(document.object());
}
