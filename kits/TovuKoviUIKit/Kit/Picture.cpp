/*
 * Finds the resource file behind a name and paints it into the item, or paints the name as a
 * symbol when no file exists. setName looks the file up once; paint and ground read it again
 * through drawing, which darkens it if that is wanted. The image is decoded at its size in device
 * pixels, then tinted, spread and placed, in that order.
 */
#include "Picture.h"

#include "DesignSystem/Symbols/Symbols.h"
#include "DesignSystem/Texts/Typography.h"

#include <QBuffer>
#include <QFile>
#include <QImageReader>
#include <QPainter>
#include <QRegularExpression>

namespace {

void tint(QImage &image, const QColor &color)
{
    // Needs alpha that isn't premultiplied: only then does qGray see the true colour of a half
    // transparent pixel, and the colour written below stays as it is.
    image.convertTo(QImage::Format_ARGB32);
    for (int y = 0; y < image.height(); ++y) {
        auto *line = reinterpret_cast<QRgb *>(image.scanLine(y));
        for (int x = 0; x < image.width(); ++x) {
            // Darkness becomes opacity: a grey up to 114 keeps full strength, 128 gives about 0.95
            // and white 0.45.
            const double strength = std::clamp(1.45 - qGray(line[x]) / 255.0, 0.3, 1.0);
            line[x] = qRgba(color.red(), color.green(), color.blue(),
                            int(qAlpha(line[x]) * strength * color.alphaF()));
        }
    }
}

// All of a drawing at the right, with its edges reaching to the sides.
QImage spread(const QImage &drawing, int width)
{
    QImage picture(width, drawing.height(), QImage::Format_ARGB32_Premultiplied);
    QPainter painter(&picture);
    // The new picture's memory is uninitialised, so its pixels are overwritten rather than blended
    // with.
    painter.setCompositionMode(QPainter::CompositionMode_Source);
    // The middle of the drawing goes to 74 % of the width: 200 wide in 1000, it covers 640 to 839.
    const QRect place(int(width * 0.74) - drawing.width() / 2, 0, drawing.width(), drawing.height());
    const QRect edge(0, 0, 1, drawing.height());
    painter.drawImage(QRect(0, 0, place.x(), place.height()), drawing, edge);
    if (place.right() < width)
        painter.drawImage(QRect(place.right(), 0, width - place.right(), place.height()), drawing,
                          edge.translated(drawing.width() - 1, 0));
    painter.drawImage(place, drawing);
    return picture;
}

// The ground gets a lightness of 20 %, and what else belongs to it keeps its distance from that.
QByteArray darkened(const QByteArray &drawing)
{
    static const QRegularExpression grounds(QStringLiteral("class=\"ground\"[^>]*fill=\"(#[0-9a-f]{6})\""));
    QString text = QString::fromUtf8(drawing);
    std::optional<float> ground; // its own lightness
    for (auto found = grounds.match(text); found.hasMatch();
         found = grounds.match(text, found.capturedEnd())) {
        const QColor bright = QColor(found.captured(1)).toHsl();
        if (!ground)
            ground = bright.lightnessF();
        // After a first ground of lightness 0.9, another one of 0.8 becomes 0.2 + 0.8 - 0.9 = 0.1.
        const QColor dark = QColor::fromHslF(bright.hslHueF(), std::min(0.35f, bright.hslSaturationF()),
                                             std::clamp(0.2f + bright.lightnessF() - *ground, 0.f, 1.f));
        // Old and new colour both have seven characters, so the end of the match is still the
        // right place to search on.
        text.replace(found.capturedStart(1), 7, dark.name());
    }
    // Without a ground the bytes go back untouched; those of a PNG wouldn't survive the way
    // through QString.
    return ground ? text.toUtf8() : drawing;
}

} // namespace

QString Picture::file(const QString &name)
{
    // An SVG wins over a PNG of the same name.
    for (const char *ending : {".svg", ".png"}) {
        const QString path = QStringLiteral(":/pictures/") + name + QLatin1String(ending);
        if (QFile::exists(path))
            return path;
    }
    return {};
}

void Picture::setName(const QString &name)
{
    if (name == m_name)
        return;
    m_name = name;
    m_file = file(name);
    const QSize size = m_file.isEmpty() ? QSize(24, 24) : QImageReader(m_file).size();
    setImplicitSize(size.width(), size.height());
    update();
    Q_EMIT nameChanged();
    Q_EMIT lookChanged();
}

QByteArray Picture::drawing() const
{
    QFile file(m_file);
    if (m_file.isEmpty() || !file.open(QIODevice::ReadOnly))
        return {};
    return m_darkGround ? darkened(file.readAll()) : file.readAll();
}

QColor Picture::ground() const
{
    QByteArray data = drawing();
    QBuffer buffer(&data);
    QImageReader reader(&buffer);
    reader.setScaledSize({16, 16});
    const QImage small = data.isEmpty() ? QImage() : reader.read();
    return small.isNull() ? QColor(Qt::transparent) : small.pixelColor(0, 0);
}

void Picture::paint(QPainter &painter) const
{
    if (m_name.isEmpty() || width() <= 0 || height() <= 0)
        return;
    if (m_file.isEmpty())
        return paintSymbol(painter);
    QByteArray data = drawing();
    QBuffer buffer(&data);
    QImageReader reader(&buffer);
    // A drawing of 200 x 100 is spread in an item of 400 x 100, as 40000 > 26000, but not in one
    // of 250 x 100.
    const bool isSpread =
        m_spreads && width() * reader.size().height() > 1.3 * height() * reader.size().width();
    QSizeF size = QSizeF(reader.size())
                      .scaled(boundingRect().size(),
                              m_fills && !isSpread ? Qt::KeepAspectRatioByExpanding : Qt::KeepAspectRatio);
    const qreal scale = painter.deviceTransform().m11();
    reader.setScaledSize((size * scale).toSize());
    QImage image = reader.read();
    if (m_tint.isValid())
        tint(image, m_tint);
    // A spread item is wider than its drawing, so the drawing was fitted to the full height and
    // the new picture covers the whole item.
    if (isSpread) {
        image = spread(image, int(width() * scale));
        size = boundingRect().size();
    }
    QRectF place({}, size);
    place.moveCenter(boundingRect().center());
    if (m_radius <= 0)
        return painter.drawImage(place, image);
    // As a brush, since clipping would leave the corners jagged.
    QBrush brush(image);
    // A brush starts at the origin and counts in image pixels. This moves it to the place and
    // scales it to item units, by 0.5 where the device has two pixels per unit.
    brush.setTransform(QTransform::fromTranslate(place.x(), place.y())
                           .scale(place.width() / image.width(), place.height() / image.height()));
    painter.setPen(Qt::NoPen);
    painter.setBrush(brush);
    painter.drawRoundedRect(boundingRect(), m_radius, m_radius);
}

void Picture::paintSymbol(QPainter &painter) const
{
    Typography::registerFonts();
    QFont font(Symbols::family());
    font.setPixelSize(std::max(1, int(std::min(width(), height()))));
    painter.setFont(font);
    painter.setPen(m_tint.isValid() ? m_tint : QColor(Qt::black));
    painter.drawText(boundingRect(), Qt::AlignCenter, Symbols::glyph(m_name));
}
