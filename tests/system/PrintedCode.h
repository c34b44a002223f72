#pragma once

#include <QPainter>

#define ZX_USE_UTF8 1 // texts as std::string
#include <ZXing/BitMatrix.h>
#include <ZXing/MultiFormatWriter.h>

// A code as it is printed on a pack, somewhere in a picture of this size.
inline QImage printedCode(const std::string &text, QSize size = {1280, 720},
                          ZXing::BarcodeFormat format = ZXing::BarcodeFormat::EAN13)
{
    const ZXing::BitMatrix code = ZXing::MultiFormatWriter(format).setMargin(10).encode(text, 360, 160);
    QImage picture(size, QImage::Format_RGB32);
    picture.fill(QColor(196, 178, 160));
    QPainter painter(&picture);
    painter.translate((size.width() - code.width()) / 2, (size.height() - code.height()) / 2);
    painter.fillRect(0, 0, code.width(), code.height(), Qt::white);
    for (int y = 0; y < code.height(); ++y) {
        for (int x = 0; x < code.width(); ++x) {
            if (code.get(x, y))
                painter.fillRect(x, y, 1, 1, Qt::black);
        }
    }
    return picture;
}
