/*
 * Gathers the application's version, region, start count and page addresses from Qt, the locale,
 * the settings and the configuration, and lays them out on a debug page. The start count has no
 * field here: it is read from and written to the settings, and sessionsChanged() tells the debug
 * page's number field to read it again. The addresses are put together at each call, a custom one
 * from the configuration going before the one in the settings.
 */
#include "AppService.h"

#include "TovuUtils/ApplicationEnvironment.h"
#include "TovuUtils/UserLocale.h"
#include "system/Application/LinkOpener.h"
#include "system/Storage/Settings.h"

#include <QClipboard>
#include <QGuiApplication>
#include <algorithm>

namespace {

const QString sessionsKey = QStringLiteral("TovuApp_session_count");
// Reader and writer both clamp to this, so sessions() fits an int whatever is stored, and
// countSession() stays here once it is reached.
constexpr qint64 mostSessions = 1'000'000;

// The configured address with what belongs behind it, or nothing. A mail address is whole.
QString address(const char *setting, const QString &suffix = {})
{
    const QString base = Settings::shared().configured(QString::fromLatin1(setting));
    const bool isMail = base.startsWith(QLatin1String("mailto:"), Qt::CaseInsensitive);
    // The suffix is joined without a separator: a base ending in "help/" and the suffix 123 give
    // "help/123", one ending in "help" gives "help123".
    return base.isEmpty() || isMail ? base : base + suffix;
}

} // namespace

AppService::AppService(const TovuAppServiceConfiguration &configuration)
    : m_configuration(configuration), m_user(configuration.forcedUserIdentifier)
{
    // Nobody can be connected yet, so the signal of this first count reaches no one.
    if (configuration.countsSession)
        countSession();
}

int AppService::sessions() const
{
    // A missing or unreadable value becomes 0. The clamp comes before the cast, which could
    // otherwise cut off a large number.
    return int(std::clamp<qint64>(Settings::shared().value(sessionsKey).toLongLong(), 0, mostSessions));
}

void AppService::updateSessionsCount(qint64 count)
{
    Settings::shared().set(sessionsKey, std::clamp<qint64>(count, 0, mostSessions));
    // Sent even if clamping left the count as it was.
    Q_EMIT sessionsChanged();
}

QString AppService::appVersion() const
{
    // "1.4.0+213" gives "1.4.0".
    const QString version = QCoreApplication::applicationVersion().section(u'+', 0, 0);
    return version.isEmpty() ? QStringLiteral("0.0.0") : version;
}

QString AppService::appBuildNumber() const
{
    // Takes all that follows the first plus: "1.4.0+213" gives "213", and a version without a plus
    // gives nothing and so "0".
    const QString build = QCoreApplication::applicationVersion().section(u'+', 1);
    return build.isEmpty() ? QStringLiteral("0") : build;
}

QString AppService::countryISO() const
{
    const QString region = UserLocale::region();
    return region.isEmpty() ? QStringLiteral("US") : region;
}

QString AppService::appStorePageURL() const
{
    if (appStoreIdentifier().isEmpty())
        return {}; // the store itself is nobody's page
    return address("NOMIVO_STORE_URL", QStringLiteral("/app/id") + appStoreIdentifier());
}

QString AppService::supportURL() const
{
    // A custom address wins even when it is an empty string; the configured one steps in just
    // where none was set.
    return m_configuration.customSupportURL.value_or(address("NOMIVO_SUPPORT_URL", appStoreIdentifier()));
}

QString AppService::privacyPolicyURL() const
{
    return m_configuration.customPrivacyURL.value_or(address("NOMIVO_PRIVACY_URL", appStoreIdentifier()));
}

QString AppService::termsOfUseURL() const
{
    return m_configuration.customTermsOfUseURL.value_or(address("NOMIVO_TERMS_URL"));
}

std::shared_ptr<TovuDebugComponentBuilder> AppService::debugComponentsBuilder()
{
    auto page = TovuDebugComponentBuilder::make(QStringLiteral("TovuApp"));
    const auto copied = [&](const QString &title, const QString &shown, const QString &text) {
        // The action runs after this method has returned, so the inner lambda holds its own copy
        // of the text.
        page->addAction(title + shown + QStringLiteral(" ✄"),
                        [text] { QGuiApplication::clipboard()->setText(text); });
    };
    const auto opened = [&](const QString &title, const QString &link) {
        page->addAction(title + QStringLiteral(" ↗️"),
                        [link] { LinkOpener::open(LinkOpener::address(link)); });
    };
    // Whatever is not Production is shown as Testflight.
    const bool production = ApplicationEnvironment::current() == ApplicationEnvironment::Production;
    const QString environment = production ? QStringLiteral("Production") : QStringLiteral("Testflight");
    const QString unknown = QStringLiteral("Unknown"); // this system identifies no devices

    copied(QStringLiteral("User ID: "), userIdentifier(), userIdentifier());
    copied(QStringLiteral("App Store ID: "), appStoreIdentifier(), appStoreIdentifier());
    copied(QStringLiteral("IDFA: "), unknown, {});
    copied(QStringLiteral("IDFV: "), unknown, {});
    // Shown as "1.4.0 (213)" but copied as "1.4.0 213".
    copied(QStringLiteral("App Version: "), QStringLiteral("%1 (%2)").arg(appVersion(), appBuildNumber()),
           appVersion() + u' ' + appBuildNumber());
    copied(QStringLiteral("App Environment: "), environment, environment);
    page->addTwoWayBindedNumber<qint64>(
        QStringLiteral("Sessions Count:"), sessions(),
        [service = QPointer(this)](auto callback) {
            // The page can outlive the service; the QPointer is null by then and the field does
            // nothing.
            if (!service)
                return;
            // Gives the current count first, then repeats it at each change, including those that
            // the field itself makes below.
            callback(service->sessions());
            connect(service, &AppService::sessionsChanged, service,
                    [service, callback] { callback(service->sessions()); });
        },
        [service = QPointer(this)](qint64 count) {
            if (service)
                service->updateSessionsCount(count);
        },
        0, mostSessions, 1);
    opened(QStringLiteral("App Store Page"), appStorePageURL());
    opened(QStringLiteral("App Support Page"), supportURL());
    opened(QStringLiteral("Privacy Policy Page"), privacyPolicyURL());
    opened(QStringLiteral("Terms of Use Page"), termsOfUseURL());
    return page;
}
