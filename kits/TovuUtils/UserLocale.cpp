/*
 * Answers questions about the user's language, region and formats from one Place, whose names are
 * worked out once, when it is made. place() picks the one that set() left, else the system's. The
 * language of the texts is kept apart from it, and dateLocale() brings the two together.
 */
#include "UserLocale.h"

#include <optional>

namespace {

QString localeName(const QString &language, const QString &region)
{
    // English without a region of its own follows most of the world: the day first, 24 hours.
    if (region.isEmpty())
        return language == QLatin1String("en") ? QStringLiteral("en_GB") : language;
    return language + QLatin1Char('_') + region;
}

// A locale and its names, which each number on screen asks for.
struct Place
{
    explicit Place(const QLocale &from) : locale(from)
    {
        const QString first = locale.uiLanguages().value(0).section(QLatin1Char('-'), 0, 0);
        language = first.isEmpty() || first == QLatin1String("C") ? QStringLiteral("en") : first;
        const bool known = locale.language() != QLocale::C;
        const QString code = known ? QLocale::territoryToCode(locale.territory()) : QString();
        // Only a code of two letters counts as a region: Latin America has "419" in Qt, which
        // leaves this empty.
        region = code.size() == 2 ? code : QString();
        numbers = localeName(known ? QLocale::languageToCode(locale.language()) : language, region);
    }

    QLocale locale;
    QString language;
    QString region;
    QString numbers;
};

std::optional<Place> chosen;
QString shownLanguage; // of the texts

const Place &place()
{
    // Made at the first call and kept: reset() comes back to these names and doesn't work them out
    // again.
    static const Place system{QLocale::system()};
    return chosen ? *chosen : system;
}

} // namespace

QLocale UserLocale::current()
{
    return place().locale;
}

void UserLocale::set(const QLocale &locale)
{
    chosen.emplace(locale);
}

void UserLocale::reset()
{
    chosen.reset();
}

QString UserLocale::language()
{
    return place().language;
}

QString UserLocale::region()
{
    return place().region;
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
    shownLanguage = language;
}

QString UserLocale::textLanguage()
{
    return shownLanguage.isEmpty() ? numberLocale().section(QLatin1Char('_'), 0, 0) : shownLanguage;
}

QString UserLocale::numberLocale()
{
    return place().numbers;
}

QString UserLocale::dateLocale()
{
    const QString own = numberLocale();
    const QString texts = textLanguage();
    if (own.section(QLatin1Char('_'), 0, 0) == texts)
        return own;
    // Qt takes another territory when it has no data for the pair. French texts in Japan end up
    // with France here, so the region is dropped and the answer is "fr". English ones in Germany
    // keep it: "en_DE".
    const QLocale mixed(QLocale::codeToLanguage(texts), current().territory());
    return localeName(texts, mixed.territory() == current().territory() ? region() : QString());
}
