#pragma once

#include <QString>
#include <unicode/locid.h>
#include <unicode/unistr.h>

// Between ICU's texts and Qt's; only for what formats numbers, dates and units.
namespace Icu {

inline icu::Locale locale(const QString &name)
{
    return icu::Locale::createCanonical(name.toLatin1().constData());
}

// With plain no-break blanks: the typeface lacks the narrow one, and another font would step in for it.
inline QString text(const icu::UnicodeString &text)
{
    return QString(reinterpret_cast<const QChar *>(text.getBuffer()), text.length())
        .replace(QChar(0x202f), QChar(QChar::Nbsp));
}

inline icu::UnicodeString text(const QString &text)
{
    return icu::UnicodeString(reinterpret_cast<const char16_t *>(text.utf16()), int32_t(text.size()));
}

} // namespace Icu
