#pragma once

#include <QLocale>
#include <QString>

// The language and region of the user. They come from the system; a test or a debug tool can set others.
namespace UserLocale {

QLocale current();
void set(const QLocale &locale);
void reset();

// The first language the user reads: "en", "fr", "de" …
QString language();
// "US", "FR" …; empty when the system names none.
QString region();
Qt::DayOfWeek firstWeekday();
QLocale::MeasurementSystem measurementSystem();

// The language of the texts on screen, so that the words in dates match them.
void setTextLanguage(const QString &language);
QString textLanguage();

// How numbers and dates are written, as names of ICU locales: a German with English texts has "de_DE" and
// "en_DE".
QString numberLocale();
QString dateLocale();

} // namespace UserLocale
