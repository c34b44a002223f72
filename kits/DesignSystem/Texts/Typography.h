#pragma once

#include <QColor>
#include <QFont>
#include <QObject>
#include <QtQml/qqmlregistration.h>
#include <span>

// The type scale: 27 named styles over the weights of one typeface. AppText applies it; painting code asks
// here.
class Typography : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    struct Style
    {
        const char *name;
        const char *face;
        qreal size;
        qreal tracking;
        qreal lineHeight; // in natural heights of a line
    };

    explicit Typography(QObject *parent = nullptr);

    static std::span<const Style> styles();

    // Makes the bundled typefaces known; further calls do nothing.
    static void registerFonts();

    // The font of a style ("title1"), some points larger. An unknown name is reported and reads as "body".
    Q_INVOKABLE static QFont font(const QString &style, qreal scale = 1, qreal growth = 0);
    Q_INVOKABLE static qreal lineHeight(const QString &style);
    // The font of a face ("regular", "medium", "semiBold", "bold", "extraBold") outside the scale. "title" is
    // bold, for large texts: its digits are as wide as they look, where all others are equally wide.
    Q_INVOKABLE static QFont face(const QString &face, qreal size, qreal tracking = 0);
    // Markup for a text whose "**emphasised**" passages stand in another style and colour.
    Q_INVOKABLE static QString emphasized(const QString &text, const QString &emphasisStyle,
                                          const QColor &color, qreal growth = 0);
    // How much narrower a wrapped text has to be for its last line to hold two words; 0 where that would take
    // one more line, or more than there may be.
    Q_INVOKABLE static qreal spareWidth(const QString &text, const QFont &font, qreal width,
                                        int maximumLines);
    // Parts with bullets between them, in lines of this width: no line begins or ends with a bullet.
    Q_INVOKABLE static QString bulletLines(const QString &text, const QFont &font, qreal width);
    // The same for a screen reader, which would say "bullet".
    Q_INVOKABLE static QString spoken(QString text);
    // A figure stays on the line of what it counts.
    static QString withWholeFigures(QString text);
    // The typeface that draws emoji in colour; screens show them with Emoji.
    static QFont emoji(qreal size);
};
