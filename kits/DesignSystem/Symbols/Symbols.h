#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>
#include <span>

// The one table from the names that screens use for their symbols to the glyphs of the icon typeface.
class Symbols : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QStringList names READ names CONSTANT)
    Q_PROPERTY(QString family READ family CONSTANT)
public:
    struct Symbol
    {
        const char *name;
        const char *glyph; // the typeface joins these letters into the picture
    };

    explicit Symbols(QObject *parent = nullptr);

    static std::span<const Symbol> all();
    static QStringList names();
    // The typeface that draws them.
    static QString family() { return QStringLiteral("Nomivo Symbols"); }

    // An unknown name is reported and shows as an empty box.
    Q_INVOKABLE static QString glyph(const QString &name);
};
