/*
 * Checks how pictures are shrunk, turned and encoded as JPEGs below a byte limit. The tests make
 * their own images in memory or in a temporary folder, pass them to Photos directly or by file
 * name, and decode the result again to measure it. The encode calls return a future, and result()
 * waits for it, so failures arrive as values in the same way as pictures.
 */
#include "TovuUtils/Photos.h"

#include <QBuffer>
#include <QImageReader>
#include <QRandomGenerator>
#include <QTemporaryDir>
#include <QTest>

namespace {

// Nothing compresses worse.
QImage noise(int width, int height)
{
    QImage image(width, height, QImage::Format_RGB32);
    // The fixed seed gives the same pixels in each run; the exact width of 1156 expected below
    // depends on that.
    QRandomGenerator random(1);
    // RGB32 takes four bytes a pixel, so a row is filled by exactly width 32-bit numbers.
    for (int y = 0; y < height; ++y)
        random.fillRange(reinterpret_cast<quint32 *>(image.scanLine(y)), width);
    return image;
}

QSize sizeOf(const QByteArray &jpeg)
{
    return QImage::fromData(jpeg, "jpeg").size();
}

} // namespace

class TestPhotos : public QObject
{
    Q_OBJECT

    QTemporaryDir m_folder;

private Q_SLOTS:
    void sizes_data()
    {
        QTest::addColumn<QSize>("size");
        QTest::addColumn<QSize>("sent");
        QTest::newRow("photo") << QSize(4000, 3000) << QSize(1600, 1200);
        // The factor is 1600 / 4000 = 0.4, and 3001 × 0.4 = 1200.4 becomes 1200.
        QTest::newRow("upright photo") << QSize(3001, 4000) << QSize(1200, 1600);
        QTest::newRow("as large as allowed") << QSize(1600, 900) << QSize(1600, 900);
        QTest::newRow("small") << QSize(40, 30) << QSize(40, 30);
        // 2 × 0.4 is 0.8, which must become 1: a height of 0 would leave no picture.
        QTest::newRow("a thread") << QSize(4000, 2) << QSize(1600, 1);
    }
    void sizes()
    {
        QFETCH(QSize, size);
        QImage image(size, QImage::Format_RGB32);
        image.fill(Qt::darkGreen);
        const auto encoded = Photos::compressedJpeg(image, 3'500'000, 1600);
        QVERIFY(encoded);
        QTEST(sizeOf(*encoded), "sent");

        const QString path = m_folder.filePath(QString::fromLatin1(QTest::currentDataTag()) + ".png");
        QVERIFY(image.save(path));
        const auto read = Photos::read(path, 1600);
        QVERIFY(read);
        QTEST(read->size(), "sent");
    }

    void fitsTheLimit_data()
    {
        QTest::addColumn<qint64>("maxBytes");
        QTest::addColumn<int>("longestSide");
        QTest::newRow("lower quality is enough") << qint64(500'000) << 1600;
        // 1156 is 1600 × 0.85 × 0.85.
        QTest::newRow("smaller, too") << qint64(200'000) << 1156;
        // 0 stands for a failed encoding, as the test turns a missing result into that width.
        QTest::newRow("never") << qint64(1000) << 0;
    }
    void fitsTheLimit()
    {
        QFETCH(qint64, maxBytes);
        const auto future = Photos::encode(noise(1600, 1200), maxBytes, 1600);
        const Photos::Encoded encoded = future.result();
        // The noise is wider than high, so its width is the longest side.
        const int longestSide = encoded ? sizeOf(*encoded).width() : 0;
        QTEST(longestSide, "longestSide");
        if (encoded)
            QVERIFY(encoded->size() <= maxBytes);
        else
            QCOMPARE(encoded.error().maxBytes, maxBytes);
    }

    void turnsPhotosUpright()
    {
        // A lying JPEG whose camera says "turn me by 90 degrees".
        QImage lying(400, 200, QImage::Format_RGB32);
        lying.fill(Qt::blue);
        QByteArray jpeg;
        QBuffer buffer(&jpeg);
        lying.save(&buffer, "jpeg");
        const QByteArray turned = QByteArray::fromHex("ffe10022457869660000" // EXIF
                                                      "4d4d002a00000008"     // big-endian
                                                      "0001011200030000000100060000"
                                                      "00000000");
        // A JPEG starts with a two-byte marker, and the segment has to follow right behind it.
        jpeg.insert(2, turned);
        QFile file(m_folder.filePath("lying.jpg"));
        QVERIFY(file.open(QIODevice::WriteOnly) && file.write(jpeg) == jpeg.size());
        // Closing writes out what is buffered before the file is read again by name.
        file.close();

        const auto encoded = Photos::encode(file.fileName(), 3'500'000, 100).result();
        QVERIFY(encoded);
        // Upright, 400 × 200 becomes 200 × 400, and a longest side of 100 makes that 50 × 100.
        QCOMPARE(sizeOf(*encoded), QSize(50, 100));
    }

    void transparencyIsWhite()
    {
        // JPEG has no transparency, and Qt::transparent is black with zero alpha, so merely
        // dropping the alpha would give black.
        QImage clear(10, 10, QImage::Format_ARGB32);
        clear.fill(Qt::transparent);
        const auto encoded = Photos::compressedJpeg(clear, 10'000, 100);
        QVERIFY(encoded);
        QCOMPARE(QImage::fromData(*encoded).pixelColor(5, 5), QColor(Qt::white));
    }

    void saysWhatIsNoPicture()
    {
        const auto encoded = Photos::encode(m_folder.filePath("missing.jpg"), 1000, 100).result();
        QVERIFY(!encoded);
        QCOMPARE(encoded.error().kind, ImageEncodingError::Kind::Unreadable);
    }
};

QTEST_GUILESS_MAIN(TestPhotos)
#include "tst_Photos.moc"
