#pragma once

#include <QUrl>
#include <functional>

class QObject;

// Opens pages in the user's browser and mails in the mail program, and nothing else.
namespace LinkOpener {

// Empty when the text is no such address.
QUrl address(const QString &text);
// False when no program took it.
bool open(const QUrl &address);
// The same for who has time to hear that no program took it: the desktop finds that out by trying. Nothing is
// answered once `asker` is gone.
void open(const QUrl &address, const QObject *asker, const std::function<void(bool)> &answer);

} // namespace LinkOpener
