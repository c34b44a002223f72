/*
 * Turns emoji into image URLs and draws them when an Image asks. create() registers the provider
 * under the name that source() puts into the URL, so the URLs work in an engine for which create()
 * has run.
 */
#include "EmojiPictures.h"

#include "DesignSystem/Texts/Typography.h"

#include <QPainter>
#include <QQuickImageProvider>
#include <algorithm>

namespace {

const QString providerName = QStringLiteral("emoji");

class EmojiProvider : public QQuickImageProvider
{
public:
    EmojiProvider() : QQuickImageProvider(Image) {}

    QImage requestImage(const QString &emoji, QSize *size, const QSize &requested) override
    {
        constexpr qreal glyphWidth = 1.25; // in sizes of the typeface
        // A width of 0 or less still gives a picture of one pixel.
        const int side = std::max(1, requested.width());
        QImage picture(side, side, QImage::Format_ARGB32_Premultiplied);
        picture.fill(Qt::transparent);
        QPainter painter(&picture);
        // The glyph is wider than the font size: 40 pixels take a font of 32.
        painter.setFont(Typography::emoji(side / glyphWidth));
        painter.drawText(picture.rect(), Qt::AlignCenter | Qt::TextDontClip, emoji);
        *size = picture.size();
        return picture;
    }
};

} // namespace

EmojiPictures *EmojiPictures::create(QQmlEngine *engine, QJSEngine *)
{
    // The engine takes ownership of the provider.
    engine->addImageProvider(providerName, new EmojiProvider);
    return new EmojiPictures(engine);
}

QUrl EmojiPictures::source(const QString &emoji)
{
    return emoji.isEmpty() ? QUrl()
                           : QUrl(QStringLiteral("image://") + providerName + QLatin1Char('/') + emoji);
}
