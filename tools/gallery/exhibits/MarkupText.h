#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// Texts with a few tags (strong, b, em, s, code and links) or Markdown, for KoviText. Nothing else in them
// has a meaning: no other tag, no picture, and only links to pages and mail addresses.
class MarkupText : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    using QObject::QObject;

    static QString convertingMarkupTags(QString text); // into Markdown
    Q_INVOKABLE static QString styled(const QString &text);
    Q_INVOKABLE static void open(const QString &link);
};
