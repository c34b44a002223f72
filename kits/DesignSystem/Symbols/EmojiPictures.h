#pragma once

#include <QObject>
#include <QQmlEngine>
#include <QUrl>

// Emoji as pictures for Image items, which Qt keeps once they are drawn. A text unpacks its emoji each time
// that it is laid out, which takes longer than all the rest of a row of a list.
class EmojiPictures : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    static EmojiPictures *create(QQmlEngine *engine, QJSEngine *);

    Q_INVOKABLE static QUrl source(const QString &emoji);

private:
    explicit EmojiPictures(QObject *parent) : QObject(parent) {}
};
