/*
 * Keeps the state of one week's recap as compact JSON in the settings, under a key made of the
 * owner and the first day of the week. save() writes the record and load() reads it back through
 * readJson(), so a key added to one needs its counterpart in the other. Optional members are left
 * out of the JSON while they are empty, and reading tells them by the missing key.
 */
#include "ArchiveRecord.h"

#include "TovuUtils/Dates.h"
#include "TovuUtils/Json.h"
#include "system/Storage/Settings.h"

#include <QJsonDocument>

using namespace WeeklyRecap;

namespace {

// Reads an enum stored by the name of its case. An unknown name is reported through fail(), and
// the default case is returned only because the function still has to return something.
template<class Enum>
Enum requiredCase(const JsonNode &node, const char *key)
{
    const std::optional<Enum> value = fromRawText<Enum>(node.required<QString>(key));
    if (!value)
        node.fail(QString::fromLatin1(key) + QStringLiteral(" has no such value"));
    return value.value_or(Enum());
}

// A missing list gives an empty set, and a place that is listed twice counts once.
QSet<int> places(const JsonNode &node, const char *key)
{
    const QList<int> values = node.optional<QList<int>>(key).value_or(QList<int>());
    return {values.begin(), values.end()};
}

// A QSet has no fixed order, so the places are sorted to give equal sets the same JSON.
QJsonArray array(const QSet<int> &places)
{
    QList<int> sorted = places.values();
    std::sort(sorted.begin(), sorted.end());
    QJsonArray result;
    for (int place : sorted)
        result.append(place);
    return result;
}

} // namespace

namespace WeeklyRecap {

void readJson(const JsonNode &node, FocusItem &item)
{
    item = {node.required<QString>("title"), node.required<QString>("detail")};
}

void readJson(const JsonNode &node, ArchiveRecord &record)
{
    record.status = requiredCase<RecapStatus>(node, "status");
    record.index = node.required<int>("index");
    // Unlike the status, a missing or unknown page isn't an error: the member stays empty and the
    // index is still there.
    record.page = fromRawText<ScreenKind>(node.optional<QString>("page").value_or(QString()));
    // Only a missing key is skipped. One that is present must hold a valid case, or reading fails.
    if (!node.value()[QLatin1String("answer")].isUndefined())
        record.answer = requiredCase<IntakeAnswer>(node, "answer");
    if (!node.value()[QLatin1String("weightLogged")].isUndefined())
        record.weightLogged = node.required<double>("weightLogged");
    const QDate weighed =
        QDate::fromString(node.optional<QString>("weightLoggedOn").value_or(QString()), Qt::ISODate);
    // A date that is missing or doesn't parse leaves the member empty without failing the record.
    if (weighed.isValid())
        record.weightLoggedOn = weighed;
    record.weightSkipped = node.required<bool>("weightSkipped");
    record.added = node.required<bool>("added");
    record.focus = node.required<QList<FocusItem>>("focus");
    record.focusDone = places(node, "focusDone");
    record.focusReminders = places(node, "focusReminders");
}

} // namespace WeeklyRecap

QString ArchiveRecord::key(const QDate &weekStart)
{
    return QStringLiteral("weeklyRecap.archive.") + owner + u'.' + Dates::isoDayText(weekStart);
}

std::optional<ArchiveRecord> ArchiveRecord::load(const QDate &weekStart)
{
    const QVariant stored = Settings::shared().value(key(weekStart));
    // save() stores the bytes of the JSON document, so a value of another type is treated as no
    // record.
    if (stored.typeId() != QMetaType::QByteArray)
        return {};
    const auto record = Json::decode<ArchiveRecord>(stored.toByteArray());
    return record ? std::optional(*record) : std::nullopt;
}

bool ArchiveRecord::save(const QDate &weekStart) const
{
    QJsonArray items;
    for (const FocusItem &item : focus)
        items.append(
            QJsonObject{{QStringLiteral("title"), item.title}, {QStringLiteral("detail"), item.detail}});
    QJsonObject record = {
        {QStringLiteral("status"), rawText(status)},
        {QStringLiteral("index"), index},
        {QStringLiteral("weightSkipped"), weightSkipped},
        {QStringLiteral("added"), added},
        {QStringLiteral("focus"), items},
        {QStringLiteral("focusDone"), array(focusDone)},
        {QStringLiteral("focusReminders"), array(focusReminders)},
    };
    if (page)
        record[QStringLiteral("page")] = rawText(*page);
    if (answer)
        record[QStringLiteral("answer")] = rawText(*answer);
    if (weightLogged)
        record[QStringLiteral("weightLogged")] = *weightLogged;
    if (weightLoggedOn)
        record[QStringLiteral("weightLoggedOn")] = weightLoggedOn->toString(Qt::ISODate);
    return Settings::shared().set(key(weekStart), QJsonDocument(record).toJson(QJsonDocument::Compact));
}
