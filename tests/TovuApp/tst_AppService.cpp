/*
 * Checks how the app service tells users apart, counts its starts and builds its support and store
 * addresses. The identifier is kept in the settings and in a file, and the session count in the
 * settings, so most checks make a fresh object that can know nothing but what was stored. The
 * steps inside a test depend on each other: what one object stores is what the next one reads.
 */
#include "TovuApp/AppService.h"
#include "system/Application/LinkOpener.h"
#include "system/Storage/AppPaths.h"
#include "system/Storage/Settings.h"

#include <QFile>
#include <QFileInfo>
#include <QRegularExpression>
#include <QTest>

class tst_AppService : public QObject
{
    Q_OBJECT
private:
    static constexpr const char *userKey = "TOVUAPP_USERID";
    static QString path() { return AppPaths::applicationSupport() + '/' + userKey; }

private Q_SLOTS:
    void init()
    {
        // Both places have to be emptied, as either one alone would bring the last test's
        // identifier back.
        Settings::shared().remove(userKey);
        QFile::remove(path());
    }

    // Whichever of its two places is lost, the user stays the same.
    void theIdentifierIsMadeOnce()
    {
        const QString made = UserIdentifierManager().userIdentifier();
        QVERIFY(QRegularExpression("^[0-9]{19}$").match(made).hasMatch());
        QCOMPARE(QFileInfo(path()).permissions() & (QFile::ReadOther | QFile::ReadGroup), 0);

        // The file alone gives the number back here. That call must also put it into the settings
        // again, since the next step removes the file.
        Settings::shared().remove(userKey);
        QCOMPARE(UserIdentifierManager().userIdentifier(), made);
        QFile::remove(path());
        QCOMPARE(UserIdentifierManager().userIdentifier(), made);

        // The settings win, and an empty text is none.
        Settings::shared().set(userKey, "B");
        QCOMPARE(UserIdentifierManager().userIdentifier(), "B");
        Settings::shared().set(userKey, "");
        // With the settings' text empty, "B" can come only from the file, so the reading before
        // had to copy it there.
        QCOMPARE(UserIdentifierManager().userIdentifier(), "B");
        QCOMPARE(UserIdentifierManager("forced").userIdentifier(), "forced");
        // A forced identifier is stored as well: a manager made without one still answers with it.
        QCOMPARE(UserIdentifierManager().userIdentifier(), "forced");
    }

    void sessions()
    {
        Settings::shared().remove("TovuApp_session_count");
        QCOMPARE(AppService({}).sessions(), 1);
        // Without counting, the stored 1 is reported and left alone, which is why the service
        // after it gets 2 and not 3.
        QCOMPARE(AppService({.appStoreIdentifier = "42", .countsSession = false}).sessions(), 1);
        AppService service({});
        QCOMPARE(service.sessions(), 2);

        const auto page = service.debugComponentsBuilder();
        // The row is found by its position, so a component put in before it moves the index;
        // std::get throws if another type stands there.
        const auto &row = std::get<TovuDebugTwoWayBindedNumberComponent<qint64>>(page->components()[6]);
        qint64 shown = 0;
        row.binding([&](qint64 count) { shown = count; });
        row.setter(row.max);
        QCOMPARE(shown, 1'000'000);
        QCOMPARE(AppService({}).sessions(), 1'000'000); // the next start doesn't overflow
    }

    void addresses()
    {
        qputenv("NOMIVO_SUPPORT_URL", "https://help.example/");
        QCOMPARE(AppService({.appStoreIdentifier = "42"}).supportURL(), "https://help.example/42");
        QCOMPARE(AppService({.appStoreIdentifier = "42", .customSupportURL = "mailto:a@b"}).supportURL(),
                 "mailto:a@b");
        // This has to come before the variable is set, which then lasts for the whole process.
        QCOMPARE(AppService({.appStoreIdentifier = "42"}).appStorePageURL(), QString());
        qputenv("NOMIVO_STORE_URL", "https://store.example");
        QCOMPARE(AppService({.appStoreIdentifier = "42"}).appStorePageURL(),
                 "https://store.example/app/id42");
        QCOMPARE(AppService({}).appStorePageURL(), QString());
        QCOMPARE(LinkOpener::address("mailto:a@b.example,c@d.example"),
                 QUrl("mailto:a@b.example,c@d.example"));
        QCOMPARE(LinkOpener::address("mailto:Help <a@b.example>"), QUrl()); // no program would take it
    }
};

QTEST_MAIN(tst_AppService)
#include "tst_AppService.moc"
