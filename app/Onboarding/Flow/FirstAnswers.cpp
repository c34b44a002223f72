/*
 * Keeps the places chosen on a page as JSON in one setting, an object with an array for each page.
 * A write reads the whole object, replaces one page's array and puts it back, so the answers of
 * other pages survive.
 */
#include "FirstAnswers.h"

#include "system/Storage/Settings.h"

#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>

namespace {

const QString key = QStringLiteral("onboarding.answers");

QJsonObject all()
{
    // A missing or malformed value parses to an empty object, so it reads as no answers.
    return QJsonDocument::fromJson(Settings::shared().value(key).toString().toUtf8()).object();
}

} // namespace

void FirstAnswers::remember(const QString &page, const QList<int> &chosen)
{
    QJsonObject answers = all();
    QJsonArray places;
    for (const int place : chosen)
        places.append(place);
    answers[page] = places;
    Settings::shared().set(key, QString::fromUtf8(QJsonDocument(answers).toJson(QJsonDocument::Compact)));
}

QList<int> FirstAnswers::of(const QString &page)
{
    QList<int> places;
    for (const QJsonValue &place : all()[page].toArray())
        places.append(place.toInt());
    return places;
}

void FirstAnswers::forget()
{
    if (Settings::shared().contains(key))
        Settings::shared().remove(key);
}
