/*
 * Finds the address behind each support page, opens it and reports when that fails. An address
 * comes from the settings or the app service, and an empty one means that the page has nothing to
 * open; has, topics and shouldShowFeedback all rest on that. Opening ends in finish, which gets
 * the result through a callback and either notes that the survey was seen or emits a message for
 * the user.
 */
#include "AppSupport.h"

#include "Managers/TrackedFoodManager.h"
#include "TovuApp/AppService.h"
#include "TovuUtils/UserLocale.h"
#include "system/Application/LinkOpener.h"
#include "system/Storage/Settings.h"

#include <QSysInfo>
#include <QUrlQuery>

namespace {

const QString mailScheme = QStringLiteral("mailto");

// Terms of use leave the switch and are answered below it. Without a default case the compiler can
// warn when a new page is not handled.
QUrl address(AppSupport::Page page)
{
    const AppService &app = AppService::shared();
    switch (page) {
    case AppSupport::HelpCenter:
        return LinkOpener::address(Settings::shared().configured(QStringLiteral("NOMIVO_HELP_URL")));
    case AppSupport::Contact:
        return LinkOpener::address(app.supportURL());
    case AppSupport::Feedback:
        return LinkOpener::address(Settings::shared().configured(QStringLiteral("NOMIVO_FEEDBACK_URL")));
    case AppSupport::PrivacyPolicy:
        return LinkOpener::address(app.privacyPolicyURL());
    case AppSupport::TermsOfUse:
        break;
    }
    return LinkOpener::address(app.termsOfUseURL());
}

// Whoever answers the mail needs to know what it is about. The user sees it and may take it out.
QUrl supportRequest(QUrl mail)
{
    QUrlQuery query(mail);
    // A body that the configured address brings along is kept as it is.
    if (query.hasQueryItem(QStringLiteral("body")))
        return mail;
    const AppService &app = AppService::shared();
    // The empty lines leave room to write above the details. All four values are filled in by one
    // arg call, so a percent sign in one of them isn't taken for a placeholder.
    const QString about =
        QStringLiteral("\r\n\r\n\r\n--\r\nNomivo %1 (%2)\r\n%3\r\n%4")
            .arg(app.appVersion(), app.appBuildNumber(), QSysInfo::prettyProductName(), app.userIdentifier());
    // Encoded beforehand because QUrlQuery expects encoded text: a line break goes as %0D%0A, and
    // a percent sign isn't read as the start of an escape.
    query.addQueryItem(QStringLiteral("body"), QString::fromLatin1(QUrl::toPercentEncoding(about)));
    mail.setQuery(query);
    return mail;
}

QString firstRecipient(const QUrl &mail)
{
    // The path of a mail address may list several recipients with commas between them. The first
    // is taken; with none, value(0) gives an empty text.
    const QStringList recipients = mail.path().split(u',', Qt::SkipEmptyParts);
    return recipients.value(0).trimmed();
}

} // namespace

AppSupport::AppSupport(QObject *parent) : QObject(parent)
{
    // The answer depends on the user's record and on the diary, so a change in either makes the
    // view ask again. Language and address are read anew each time but announce nothing here.
    connect(&UserManager::shared(), &UserManager::userChanged, this, &AppSupport::shouldShowFeedbackChanged);
    connect(&TrackedFoodManager::shared(), &TrackedFoodManager::diaryChanged, this,
            &AppSupport::shouldShowFeedbackChanged);
}

bool AppSupport::shouldShowFeedback()
{
    // One recent food is enough to know that the diary is in use, so no more are asked for.
    return has(Feedback) && UserLocale::language() == u"en" &&
           !UserManager::shared().user().hasSeenFeedback &&
           !TrackedFoodManager::shared().recentFoods(1).isEmpty();
}

bool AppSupport::has(Page page)
{
    return !address(page).isEmpty();
}

QList<SupportTopic> AppSupport::topics(Page page, bool hasTray)
{
    // An address of its own takes precedence over the built-in pages. Contact, feedback and terms
    // have no such page and give an empty list.
    if (has(page))
        return {};
    if (page == HelpCenter)
        return SupportTopic::help(hasTray);
    return page == PrivacyPolicy ? SupportTopic::privacy() : QList<SupportTopic>();
}

void AppSupport::open(Page page)
{
    const QUrl link = address(page);
    // The details are added to a mail alone; a contact page on the web opens unchanged.
    const bool isRequest = page == Contact && link.scheme() == mailScheme;
    // The callback keeps copies of page and link, so they outlive this call. It gets the link
    // without the added body, which keeps the details out of a failure message.
    LinkOpener::open(isRequest ? supportRequest(link) : link, this,
                     [=, this](bool isOpened) { finish(page, link, isOpened); });
}

void AppSupport::finish(Page page, const QUrl &link, bool isOpened)
{
    if (isOpened) {
        // The survey counts as seen once it has opened; after a failure it is still offered.
        if (page == Feedback)
            (void)UserManager::shared().updateUser([](RMUser &user) { user.hasSeenFeedback = true; });
    } else if (link.scheme() == mailScheme) {
        const QString recipient = firstRecipient(link);
        Q_EMIT failed(qtTrId("support.mail.unavailable.title"),
                      recipient.isEmpty() ? QString()
                                          : qtTrId("support.mail.unavailable.message").arg(recipient));
    } else {
        Q_EMIT failed(qtTrId("support.link.unavailable.title"),
                      qtTrId("support.link.unavailable.message").arg(link.toString()));
    }
}
