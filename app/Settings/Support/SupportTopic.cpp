/*
 * Builds the questions and answers for the help and privacy pages from translated texts, filled
 * with the names of settings, the records folder and the hosts in use. For privacy, whatLeaves
 * sorts the configured addresses by purpose, and receivers turns each group into a sentence or
 * into nothing. The lists are made anew on each call and so follow the current configuration. A
 * new service that receives data has to join a group in whatLeaves, or the page won't name it.
 */
#include "SupportTopic.h"

#include "system/Network/HttpClient.h"
#include "system/Storage/AppPaths.h"
#include "system/Storage/Settings.h"

#include <QCoreApplication>
#include <QDir>
#include <QUrl>

namespace {

// Shown with the separators of the platform, so that the path can be pasted into its file manager.
QString recordsFolder()
{
    return QDir::toNativeSeparators(AppPaths::applicationSupport());
}

// A sentence about the hosts to which these settings lead; none while Nomivo answers itself.
QString receivers(const QStringList &settings, const char *sentence)
{
    QStringList hosts;
    for (const QString &name : settings) {
        const QString host = QUrl(Settings::shared().configured(name)).host();
        // A setting without a host adds nothing, and a host is named once per sentence: three
        // settings that lead to A, B and A read "A, B".
        if (!host.isEmpty() && host != QLatin1String(HttpClient::ownHost) && !hosts.contains(host))
            hosts.append(host);
    }
    return hosts.isEmpty() ? QString() : qtTrId(sentence).arg(hosts.join(QStringLiteral(", ")));
}

QString whatLeaves()
{
    // Each group is worked out by itself, so one host may appear in several sentences if it serves
    // several purposes.
    QStringList sentences{
        receivers({QStringLiteral("NOMIVO_ANALYSIS_URL")}, "support.privacy.leaves.meals"),
        receivers({QStringLiteral("NOMIVO_FOOD_DATABASE_URL"), QStringLiteral("NOMIVO_FOOD_TOKEN_URL"),
                   QStringLiteral("NOMIVO_RECIPES_URL"), QStringLiteral("NOMIVO_PICTURES")},
                  "support.privacy.leaves.searches"),
        receivers({QStringLiteral("NOMIVO_WEB_QUIZ_URL")}, "support.privacy.leaves.quiz"),
        receivers({QStringLiteral("NOMIVO_ANALYTICS_URL"), QStringLiteral("NOMIVO_APP_ANALYTICS_URL"),
                   QStringLiteral("NOMIVO_ATTRIBUTION_URL"), QStringLiteral("NOMIVO_PUSH_URL"),
                   QStringLiteral("NOMIVO_SIGN_IN_URL")},
                  "support.privacy.leaves.use")};
    // Groups without a host left an empty text, which would show as a blank line. If no sentence
    // remains, the answer says that nothing leaves.
    sentences.removeAll(QString());
    return sentences.isEmpty() ? qtTrId("support.privacy.leaves.nothing") : sentences.join(u'\n');
}

} // namespace

QList<SupportTopic> SupportTopic::help(bool hasTray)
{
    // Names of settings are put in through their own translations instead of being written into
    // the answers, so a renamed one reads the same here. The tray changes just the last part of
    // the answer about reminders.
    return {{qtTrId("support.help.log"), qtTrId("support.help.log.answer")},
            {qtTrId("support.help.change"), qtTrId("support.help.change.answer")},
            {qtTrId("support.help.target"),
             qtTrId("support.help.target.answer")
                 .arg(qtTrId("settings_section_goals"), qtTrId("settings_recalculate_plan"))},
            {qtTrId("support.help.recap"), qtTrId("support.help.recap.answer")},
            {qtTrId("support.help.reminders"),
             qtTrId("support.help.reminders.answer")
                 .arg(qtTrId("settings_notifications"), qtTrId("settings_meals_per_day"),
                      hasTray ? qtTrId("support.help.reminders.tray").arg(qtTrId("settings_stay_in_tray"))
                              : qtTrId("reminders.arrive"))},
            {qtTrId("support.help.steps"), qtTrId("support.help.steps.answer").arg(qtTrId("steps.title"))},
            {qtTrId("support.help.backup"), qtTrId("support.help.backup.answer").arg(recordsFolder())},
            {qtTrId("support.help.keys"), qtTrId("support.help.keys.answer")}};
}

QList<SupportTopic> SupportTopic::privacy()
{
    return {
        {qtTrId("support.privacy.records"), qtTrId("support.privacy.records.answer").arg(recordsFolder())},
        {qtTrId("support.privacy.leaves"), whatLeaves()},
        {qtTrId("support.privacy.health"),
         qtTrId("support.privacy.health.answer").arg(qtTrId("settings_healthKit"))},
        {qtTrId("support.privacy.delete"), qtTrId("support.privacy.delete.answer")}};
}
