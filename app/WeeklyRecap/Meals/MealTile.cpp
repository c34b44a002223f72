/*
 * Draws a round plate into a square image from its number and side length, with no randomness and
 * no state, so the same number gives the same plate. The number decides between a photo and an
 * emoji on a pale ground, and which of them. The filling is clipped to a circle, and the white rim
 * is drawn last so that it covers the clipped edge.
 */
#include "MealTile.h"

#include "DesignSystem/Texts/Typography.h"
#include "TovuKoviUIKit/Kit/Picture.h"

#include <QImageReader>
#include <QPainter>
#include <QPainterPath>
#include <array>
#include <cmath>

namespace {

constexpr std::array<const char *, 9> pictures = {"meal_bowl",    "top_pasta",          "meal_salmon",
                                                  "meal_chicken", "meal_pancakes",      "meal_prep",
                                                  "meal_mash",    "meal_salmon_tomato", "meal_spread"};
constexpr std::array<const char *, 18> emoji = {"🥪", "🍗", "🥗", "🍳", "🥑", "🍌", "🍝", "🍎", "🥐",
                                                "🌯", "🍜", "🥞", "🍓", "🧀", "🥙", "🍕", "🍲", "🥜"};
constexpr std::array<QRgb, 4> grounds = {0xfffdefd9, 0xfffbe7d0, 0xfffff3e1, 0xfffcebd6};

bool showsPicture(int index)
{
    // The fraction left of a greatly enlarged sine scatters neighbouring numbers over 0 to 1, so
    // about a third become photos. Number 0 gives about 0.51 and gets an emoji.
    const double value = std::sin(index * 91.345 + 3.1) * 43758.5453;
    return value - std::floor(value) < 0.33;
}

} // namespace

QImage MealTile::paint(int index, int pixels)
{
    QImage image(pixels, pixels, QImage::Format_ARGB32_Premultiplied);
    image.fill(Qt::transparent);
    QPainter painter(&image);
    painter.setRenderHints(QPainter::Antialiasing | QPainter::SmoothPixmapTransform);
    const QRectF place = QRectF(image.rect()).adjusted(1, 1, -1, -1);
    // The rim is 4 wide on a plate of 104 and grows with it. Paths run half a rim inside, so that
    // the stroke isn't cut off.
    const double rim = pixels * 4 / 104.0;

    QPainterPath circle;
    circle.addEllipse(place.adjusted(rim / 2, rim / 2, -rim / 2, -rim / 2));
    painter.setClipPath(circle);
    if (showsPicture(index)) {
        QImageReader reader(
            Picture::file(QString::fromLatin1(pictures[size_t(index / 2) % pictures.size()])));
        reader.setScaledSize(image.size());
        painter.drawImage(image.rect(), reader.read());
    } else {
        // Seven shares no factor with 18, so all emoji come up before one repeats: 0, 7, 14, 3 and
        // so on.
        painter.fillRect(image.rect(), QColor(grounds[size_t(index) % grounds.size()]));
        painter.setFont(Typography::emoji(pixels * 0.42));
        painter.drawText(image.rect(), Qt::AlignCenter | Qt::TextDontClip,
                         QString::fromUtf8(emoji[size_t(index) * 7 % emoji.size()]));
    }
    painter.setClipping(false);
    painter.setPen(QPen(Qt::white, rim));
    painter.setBrush(Qt::NoBrush);
    painter.drawEllipse(place.adjusted(rim / 2, rim / 2, -rim / 2, -rim / 2));
    return image;
}
