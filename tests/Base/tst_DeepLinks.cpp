/*
 * Checks which tab and parameters DeepLinkManager finds in an address, and which address it keeps.
 * addresses() turns each result into one text, the tab's number followed by " key=value" for a
 * parameter, and compares it with the row; an address without a result gives an empty text.
 */
#include "Base/DeepLinkManager.h"

#include <QTest>

using Path = DeepLinkManager::DeepLinkPath;

class TestDeepLinks : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void addresses_data()
    {
        QTest::addColumn<QString>("address");
        QTest::addColumn<QString>("expected"); // the tab's number and the parameters
        QTest::newRow("host") << "nomivo://RECIPES"
                              << "2";
        // With a single slash there is no host, so the first part of the path names the tab; the
        // "x" after it is ignored.
        QTest::newRow("path") << "nomivo:/profile/x"
                              << "3";
        QTest::newRow("no part") << "nomivo:///"
                                 << "";
        QTest::newRow("a web address has a domain") << "https://example.org/recipes"
                                                    << "";
        QTest::newRow("unknown") << "nomivo://shop?a=1"
                                 << "";
        // The key keeps its capital letter, only the value is lowered. "%20" becomes a space,
        // while "+" stays a plus.
        QTest::newRow("values in lower case") << "nomivo://home?Name=SOUP%20A+B"
                                              << "0 Name=soup a+b";
        QTest::newRow("last one wins") << "nomivo://home?a=1&a=2"
                                       << "0 a=2";
        // Unlike "a=" in the next row, which keeps the key with an empty value.
        QTest::newRow("without value removes") << "nomivo://home?a=1&a"
                                               << "0";
        QTest::newRow("empty value") << "nomivo://program?a="
                                     << "1 a=";
    }
    void addresses()
    {
        QFETCH(QString, address);
        QString found;
        if (const auto path = DeepLinkManager::deepLinkPath(QUrl(address))) {
            found = QString::number(int(path->tab));
            // No row expects more than one parameter, so the order of the container doesn't
            // matter.
            for (auto it = path->params.cbegin(); it != path->params.cend(); ++it)
                found += QLatin1Char(' ') + it.key() + QLatin1Char('=') + it.value();
        }
        QTEST(found, "expected");
    }

    void whoeverComesLaterFindsTheLatest()
    {
        DeepLinkManager links;
        links.open(QUrl(QStringLiteral("nomivo://recipes")));
        // An address that leads nowhere must not replace the one kept before.
        links.open(QUrl(QStringLiteral("nomivo://nowhere")));
        QCOMPARE(links.latest()->tab, Path::Tab::recipes);
    }
};

QTEST_GUILESS_MAIN(TestDeepLinks)
#include "tst_DeepLinks.moc"
