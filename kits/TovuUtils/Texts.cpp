/*
 * Loads the translations of one language in place of those from the last call, and falls back to
 * English. The language it settles on goes to UserLocale, so that dates follow the texts.
 */
#include "Texts.h"

#include <QCoreApplication>
#include <QLibraryInfo>
#include <QTranslator>

QString Texts::install(const QString &language)
{
    static QObject *installed = nullptr;
    delete installed; // also takes its translators out of use
    installed = new QObject(QCoreApplication::instance());
    const auto add = [](const QString &file, const QString &folder) {
        auto *texts = new QTranslator(installed);
        return texts->load(file, folder) && QCoreApplication::installTranslator(texts);
    };

    const QString folder = QStringLiteral(":/texts");
    QString shown = language;
    if (!add(QStringLiteral("nomivo_") + shown, folder)) {
        shown = QStringLiteral("en");
        if (!add(QStringLiteral("nomivo_en"), folder))
            qWarning("The texts are missing.");
    }
    // Qt's own windows speak the same language.
    add(QStringLiteral("qtbase_") + shown, QLibraryInfo::path(QLibraryInfo::TranslationsPath));
    // Qt searches the translator installed last first, so this one goes before qtbase. Either file
    // may be missing.
    add(QStringLiteral("qt_") + shown, folder);
    UserLocale::setTextLanguage(shown);
    return shown;
}
