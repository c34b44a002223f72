#pragma once

#include <QObject>
#include <QUrl>
#include <QtQml/qqmlregistration.h>

// The pictures on this computer, for a dialog that asks for one.
class PictureFiles : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QUrl folder READ folder CONSTANT)        // where they usually lie
    Q_PROPERTY(QString patterns READ patterns CONSTANT) // of those that can be read, as "*.png *.PNG"
    Q_PROPERTY(bool isDesktopAsking READ isDesktopAsking CONSTANT) // by a dialog of its own
public:
    static QUrl folder();
    static QString patterns();
    static bool isDesktopAsking();
};
