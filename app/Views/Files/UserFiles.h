#pragma once

#include <QObject>
#include <QUrl>
#include <QtQml/qqmlregistration.h>

// Where the user's own files lie, for whoever asks for one.
class UserFiles : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QUrl pictures READ pictures CONSTANT)
    Q_PROPERTY(QUrl downloads READ downloads CONSTANT)
    Q_PROPERTY(QStringList picturePatterns READ picturePatterns CONSTANT) // "*.png"
    Q_PROPERTY(bool isDesktopAsking READ isDesktopAsking CONSTANT)        // by a dialog of its own
public:
    static QUrl pictures();
    static QUrl downloads();
    static QStringList picturePatterns();
    static bool isDesktopAsking();
    // While its dialog lies over the window.
    static bool isChoosing();
    Q_INVOKABLE static void setChoosing(bool chooses);
    Q_INVOKABLE static QString nameOf(const QUrl &folder);
    // None above the topmost
    Q_INVOKABLE static QUrl above(const QUrl &folder);
};
