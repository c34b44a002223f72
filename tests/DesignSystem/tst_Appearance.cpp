/*
 * Checks on a private desktop, with settings kept in memory, that an automatic theme follows the
 * desktop's colour scheme, where 1 is dark and 2 is light.
 */
#include "tests/Desktop/PrivateDesktop.h"

#include "DesignSystem/Colors/Theme.h"
#include "system/Storage/Settings.h"

#include <QTest>

class TestAppearance : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void automaticFollowsTheDesktop()
    {
        Settings::useMemory();
        PrivateDesktop desktop;
        desktop.setColorScheme(1);
        Theme theme;
        QVERIFY(theme.dark());
        desktop.setColorScheme(2);
        QTRY_VERIFY(!theme.dark());
        theme.setAppearance("dark");
        QVERIFY(theme.dark());
        desktop.setColorScheme(1);
        desktop.setColorScheme(2);
        // The desktop changed while "dark" was fixed, so automatic has to find the current scheme
        // again.
        theme.setAppearance("automatic");
        QTRY_VERIFY(!theme.dark());
    }
};

QTEST_MAIN(TestAppearance)
#include "tst_Appearance.moc"
