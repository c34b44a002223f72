/*
 * Compares the English and French text tables with each other and with the keys used in the
 * sources, then checks what an installed language shows. readTexts() turns the .ts files of a
 * language into a map from key to Text, and usedKeys() searches the sources for calls with a
 * literal key. The comparing tests gather their findings and report them together. Folders are
 * named relatively, so the tests must run from the folder that holds "content" and "app".
 */
#include "TovuUtils/Texts.h"

#include <QDir>
#include <QDirIterator>
#include <QRegularExpression>
#include <QTest>
#include <QXmlStreamReader>

namespace {

struct Text
{
    // Name of the file that holds the text. It is empty in a default Text, which stands for a key
    // that a language lacks.
    QString table;
    QStringList forms;
    bool hasPlural = false;

    // What a text leaves open, over all its forms: "%1 %n".
    QString placeholders() const
    {
        // Matches "%1", "%n", "%Ln" and a "%" before other characters, but not one followed by a
        // space, full stop, comma or closing bracket, as in "50 %.".
        static const QRegularExpression placeholder(QStringLiteral("%(L?n|[0-9]+|[^ .,)])"));
        QStringList found;
        for (const QString &form : forms) {
            for (auto match = placeholder.globalMatch(form); match.hasNext();)
                found.append(match.next().captured());
        }
        // Order and repetition don't count: "%n of %1" and "%1: %n, %n" both give "%1 %n".
        found.removeDuplicates();
        found.sort();
        return found.join(QLatin1Char(' '));
    }
};

using Table = QMap<QString, Text>;

Table readTexts(const QString &language)
{
    Table texts;
    const QDir folder(QStringLiteral("content/texts/") + language);
    for (const QString &name : folder.entryList({QStringLiteral("*.ts")})) {
        QFile file(folder.filePath(name));
        if (!file.open(QIODevice::ReadOnly))
            qFatal("%s can't be read", qPrintable(name));
        QXmlStreamReader xml(&file);
        QString key;
        while (!xml.atEnd()) {
            if (xml.readNext() != QXmlStreamReader::StartElement)
                continue;
            if (xml.name() == QLatin1String("message")) {
                key = xml.attributes().value(QLatin1String("id")).toString();
                // Keys must be unique over the files of a language. A second one is reported and
                // replaces the first.
                if (texts.contains(key))
                    qCritical("%s stands in %s and in %s", qPrintable(key), qPrintable(texts[key].table),
                              qPrintable(name));
                texts[key] = {name, {}, xml.attributes().hasAttribute(QLatin1String("numerus"))};
            } else if (xml.name() == QLatin1String("numerusform") ||
                       (xml.name() == QLatin1String("translation") && !texts[key].hasPlural)) {
                // A message with plurals wraps its numerusform elements in translation, and
                // readElementText() fails on child elements. So plural forms are taken from the
                // inner elements, and only a plain text from translation itself.
                texts[key].forms.append(xml.readElementText());
            }
        }
        // atEnd() also becomes true on an error, so a broken file would otherwise look like a
        // short one.
        if (xml.hasError())
            qFatal("%s: %s", qPrintable(name), qPrintable(xml.errorString()));
    }
    return texts;
}

struct Use
{
    QString key;
    QString place;
    bool withNumber = false;
    bool isLater = false; // looked up elsewhere, perhaps with a number
};

// Every key that stands in the sources as it is.
QList<Use> usedKeys()
{
    // From qtTrId("AdventCalendar.unlockIn", 1) it captures the function, the key and the comma,
    // which shows that a number follows; qtTrId("Try again") has no comma. An escaped quote
    // doesn't end the key, and a key that is computed isn't matched.
    static const QRegularExpression use(
        QStringLiteral("\\b(qtTrId|qsTrId|QT_TRID_NOOP)\\(\\s*\"((?:[^\"\\\\]|\\\\.)*)\"\\s*(,?)"));
    QList<Use> uses;
    for (const char *folder : {"app", "backend", "kits", "system", "tools"}) {
        QDirIterator files(
            QLatin1String(folder),
            {QStringLiteral("*.cpp"), QStringLiteral("*.h"), QStringLiteral("*.qml"), QStringLiteral("*.js")},
            QDir::Files, QDirIterator::Subdirectories);
        while (files.hasNext()) {
            QFile file(files.next());
            if (!file.open(QIODevice::ReadOnly))
                qFatal("%s can't be read", qPrintable(file.fileName()));
            const QString source = QString::fromUtf8(file.readAll());
            for (auto match = use.globalMatch(source); match.hasNext();) {
                const auto found = match.next();
                uses.append({found.captured(2), files.fileName(), !found.captured(3).isEmpty(),
                             found.captured(1) == QLatin1String("QT_TRID_NOOP")});
            }
        }
    }
    return uses;
}

} // namespace

class TestTexts : public QObject
{
    Q_OBJECT

    const Table m_english = readTexts(QStringLiteral("en"));
    const Table m_french = readTexts(QStringLiteral("fr"));

private Q_SLOTS:
    void everyKeyInTheSourcesHasItsTexts()
    {
        QStringList missing;
        for (const Use &use : usedKeys()) {
            // A number must be passed exactly when the text has plural forms. QT_TRID_NOOP only
            // marks a key, so there the number isn't checked.
            if (!m_english.contains(use.key))
                missing.append(use.place + ": no text for \"" + use.key + '"');
            else if (!use.isLater && use.withNumber != m_english[use.key].hasPlural)
                missing.append(use.place + ": \"" + use.key +
                               (use.withNumber ? "\" has no plural" : "\" needs its number"));
        }
        QVERIFY2(missing.isEmpty(), qPrintable('\n' + missing.join('\n')));
    }

    void languagesSayTheSame()
    {
        QStringList wrong;
        const QStringList keys = QStringList(m_english.keys() + m_french.keys());
        // Joins the keys of both, so a text missing on either side is seen; value() then gives an
        // empty Text for it.
        for (const QString &key : QSet<QString>(keys.begin(), keys.end())) {
            const Text english = m_english.value(key);
            const Text french = m_french.value(key);
            const auto check = [&](bool right, const char *problem) {
                if (!right)
                    wrong.append((english.table.isEmpty() ? french.table : english.table) + ", " + key +
                                 ": " + problem);
            };
            check(!english.forms.isEmpty() && !french.forms.isEmpty(), "missing in one language");
            check(english.placeholders() == french.placeholders(), "other placeholders");
            check(!english.forms.contains(QString()) && !french.forms.contains(QString()), "empty");
            // A text with "%n" or "%Ln" counts as plural even if its table doesn't declare it, and
            // then fails below.
            const bool plural = english.hasPlural || english.placeholders().contains(QLatin1Char('n'));
            for (const Text &text : {english, french}) // both languages have two forms
                check(text.hasPlural == plural && text.forms.size() == (plural ? 2 : 1),
                      "wrong number of plural forms");
        }
        // A QSet has no fixed order, so the list is sorted to read the same from run to run.
        wrong.sort();
        QVERIFY2(wrong.isEmpty(), qPrintable('\n' + wrong.join('\n')));
    }

    void noLineEndsBeforeWhatBelongsToAWord()
    {
        // Finds an ordinary space where a line could break wrongly: before ":" or "»", after "«",
        // and between a digit and a percent sign or unit. "20 g" is caught, "20 good" isn't, and
        // "5 %1" passes because a placeholder follows.
        static const QRegularExpression loose(
            QStringLiteral(" [:;!?»]|« |[0-9] (%(?![0-9n])|(kcal|kJ|kg|g|mL|min|lbs|am|pm)\\b)"));
        QStringList wrong;
        for (const Table &table : {m_english, m_french}) {
            for (auto text = table.begin(); text != table.end(); ++text) {
                if (!text->forms.filter(loose).isEmpty())
                    wrong.append(text->table + ", " + text.key());
            }
        }
        QVERIFY2(wrong.isEmpty(), qPrintable("A no-break space is missing:\n" + wrong.join('\n')));
    }

    void followsTheLanguage_data()
    {
        QTest::addColumn<QString>("language");
        QTest::addColumn<QString>("shown");
        QTest::addColumn<QString>("text");
        QTest::addColumn<QString>("plural");
        QTest::addColumn<QString>("fileDialog");
        QTest::newRow("English") << "en"
                                 << "en"
                                 << "Try again"
                                 << "Opens in 1 day, Opens in 2 days"
                                 << "Open, Filter";
        QTest::newRow("French") << "fr"
                                << "fr"
                                << "Réessayer"
                                << "S’ouvre dans 1 jour, S’ouvre dans 2 jours"
                                << "Ouvrir, Filtre";
        QTest::newRow("any other") << "de"
                                   << "en"
                                   << "Try again"
                                   << "Opens in 1 day, Opens in 2 days"
                                   << "Open, Filter";
    }
    void followsTheLanguage()
    {
        QFETCH(QString, language);
        // Has to come first, as the lookups below use the installed language. It returns the
        // language really shown: "de" falls back to "en".
        QTEST(Texts::install(language), "shown");
        QTEST(qtTrId("Try again"), "text");
        QTEST(QCoreApplication::translate("QPlatformTheme", "Open") + ", " +
                  QCoreApplication::translate("FileDialog", "Filter"),
              "fileDialog");
        QTEST(qtTrId("AdventCalendar.unlockIn", 1) + ", " + qtTrId("AdventCalendar.unlockIn", 2), "plural");
        // qtTrId() returns the id itself when no text is found.
        QCOMPARE(qtTrId("a text that nobody wrote"), "a text that nobody wrote");
    }

    void takesTheUsersLanguage()
    {
        UserLocale::set(QLocale(QLocale::French, QLocale::Canada));
        QCOMPARE(Texts::install(), "fr");
        UserLocale::set(QLocale::c());
        QCOMPARE(Texts::install(), "en");
        // Takes back the locale set above, which would otherwise outlast this test.
        UserLocale::reset();
    }
};

QTEST_GUILESS_MAIN(TestTexts)
#include "tst_Texts.moc"
