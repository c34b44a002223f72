#pragma once

#include <QUrl>

// Opens pages in the user's browser and mails in the mail program, and nothing else.
namespace LinkOpener {

// Empty when the text is no such address.
QUrl address(const QString &text);
// False when no program took it.
bool open(const QUrl &address);

} // namespace LinkOpener
