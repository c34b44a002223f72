#include "UserLocale.h"

#include <optional>

namespace {

std::optional<QLocale> chosen;
QString textLanguage;

QString localeName(const QString &language, const QString &region)
{
    // English without a region of its own follows most of the world: the day first, 24 hours.
    if (region.isEmpty())
        return language == QLatin1String("en") ? QStringLiteral("en_GB") : language;
    return language + QLatin1Char('_') + region;
}

} // namespace

QLocale UserLocale::current()
{
    return chosen.value_or(QLocale::system());
}

void UserLocale::set(const QLocale &locale)
{
    chosen = locale;
}

void UserLocale::reset()
{
    chosen.reset();
}

QString UserLocale::language()
{
    const QStringList languages = current().uiLanguages();
    const QString first = languages.value(0).section(QLatin1Char('-'), 0, 0);
    return first.isEmpty() || first == QLatin1String("C") ? QStringLiteral("en") : first;
}

QString UserLocale::region()
{
    const QLocale locale = current();
    if (locale.language() == QLocale::C)
        return {};
    const QString code = QLocale::territoryToCode(locale.territory());
    return code.size() == 2 ? code : QString();
}

Qt::DayOfWeek UserLocale::firstWeekday()
{
    return current().firstDayOfWeek();
}

QLocale::MeasurementSystem UserLocale::measurementSystem()
{
    return current().measurementSystem();
}

void UserLocale::setTextLanguage(const QString &language)
{
    textLanguage = language;
}

QString UserLocale::numberLocale()
{
    const QLocale locale = current();
    return localeName(
        locale.language() == QLocale::C ? language() : QLocale::languageToCode(locale.language()), region());
}

QString UserLocale::dateLocale()
{
    const QString own = numberLocale();
    if (textLanguage.isEmpty() || own.section(QLatin1Char('_'), 0, 0) == textLanguage)
        return own;
    const QLocale mixed(QLocale::codeToLanguage(textLanguage), current().territory());
    return localeName(textLanguage, mixed.territory() == current().territory() ? region() : QString());
}
