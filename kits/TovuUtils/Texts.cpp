#include "Texts.h"

#include <QCoreApplication>
#include <QTranslator>

QString Texts::install(const QString &language)
{
    static QTranslator *installed = nullptr;
    delete installed; // also takes it out of use
    installed = new QTranslator(QCoreApplication::instance());

    QString shown = language;
    if (!installed->load(QStringLiteral(":/texts/nomivo_%1.qm").arg(shown))) {
        shown = QStringLiteral("en");
        if (!installed->load(QStringLiteral(":/texts/nomivo_en.qm")))
            qWarning("The texts are missing.");
    }
    QCoreApplication::installTranslator(installed);
    UserLocale::setTextLanguage(shown);
    return shown;
}
