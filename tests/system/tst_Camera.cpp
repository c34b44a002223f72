/*
 * Draws codes into pictures and checks that they are read back by three ways: straight from a
 * picture, through the reader that answers with a signal, and through a camera made from a film or
 * a folder. The signal and the camera's picture arrive while the event loop runs, so those tests
 * wait with QTRY_COMPARE before they look at the text.
 */
#include "PrintedCode.h"

#include "system/Camera/BarcodeReader.h"
#include "system/Camera/CameraSource.h"
#include "system/Camera/PictureSource.h"

#include <QSignalSpy>
#include <QTemporaryDir>
#include <QTest>

// What a camera sees, and the codes in it.
class tst_Camera : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void codes_data()
    {
        using enum ZXing::BarcodeFormat;
        QTest::addColumn<ZXing::BarcodeFormat>("format");
        QTest::addColumn<QString>("text");
        QTest::addColumn<QString>("code");
        QTest::newRow("EAN-13") << EAN13 << "3017620422003"
                                << "3017620422003";
        QTest::newRow("EAN-8") << EAN8 << "90162602"
                               << "90162602";
        // Twelve digits are the same product with a leading 0.
        QTest::newRow("UPC-A") << UPCA << "049000006346"
                               << "0049000006346";
        QTest::newRow("PDF417") << PDF417 << "a=1&b=\"2\""
                                << "a=1&b=\"2\"";
        // The digits are those of the EAN-13 row, so it is the format that leaves the result
        // empty, not the text.
        QTest::newRow("QR code") << QRCode << "3017620422003"
                                 << "";
        QTest::newRow("Code 128") << Code128 << "3017620422003"
                                  << "";
    }
    void codes()
    {
        QFETCH(const ZXing::BarcodeFormat, format);
        QFETCH(const QString, text);
        const QImage picture = printedCode(text.toStdString(), {1280, 720}, format);
        QTEST(BarcodeReader::codeIn(picture, false), "code");
    }

    void turnedOrTiny()
    {
        const QImage picture = printedCode("3017620422003");
        QCOMPARE(BarcodeReader::codeIn(picture.transformed(QTransform().rotate(90)), true), "3017620422003");
        QCOMPARE(BarcodeReader::codeIn(picture.scaled(3840, 2160), true), "3017620422003");
        // A null picture gives an empty text instead of an error.
        QCOMPARE(BarcodeReader::codeIn(QImage(), true), "");
    }

    void onlyInTheWindow()
    {
        BarcodeReader reader;
        const QSignalSpy found(&reader, &BarcodeReader::found);
        const QVideoFrame frame = PictureSource::frame(printedCode("3017620422003"));
        // The code covers about x 460 to 820 and y 280 to 440 of 1280 × 720. This window ends at y
        // = 216, the next begins at x = 768 and cuts the code, and the third holds it whole.
        reader.read(frame, {0, 0, 1, 0.3});
        reader.read(frame, {0.6, 0, 0.4, 1});
        reader.read(frame, {0.2, 0.2, 0.6, 0.6});
        QTRY_COMPARE(found.size(), 1);
        QCOMPARE(found.first().first().toString(), "3017620422003");
        // Given up in the middle.
        reader.read(frame, {0, 0, 1, 1});
        // If the read begun just before still reported its code, the last one found would be the
        // old product.
        reader.forget();
        reader.read(PictureSource::frame(printedCode("5449000000996")), {0, 0, 1, 1});
        QTRY_COMPARE(found.size(), 2);
        QCOMPARE(found.last().first().toString(), "5449000000996");
    }

    // Pictures one after the other are a film, too.
    void filmAsCamera()
    {
        const QTemporaryDir folder;
        QFile film(folder.filePath("film.mjpeg"));
        QVERIFY(film.open(QFile::WriteOnly));
        for (int i = 0; i < 50; ++i)
            QVERIFY(printedCode("3017620422003").save(&film, "JPG"));
        // Closed before the camera opens it by name, so that what is still buffered has reached
        // the file.
        film.close();
        const auto camera = CameraSource::make(film.fileName());
        QVideoSink sink;
        camera->setSink(&sink);
        camera->start();
        QTRY_COMPARE(camera->picture().size(), QSize(1280, 720));
        QCOMPARE(BarcodeReader::codeIn(camera->picture(), false), "3017620422003");
    }

    void picturesAsCamera()
    {
        const QTemporaryDir folder;
        QVERIFY(printedCode("3017620422003").save(folder.filePath("1.png")));
        const auto camera = CameraSource::make(folder.path());
        QCOMPARE(camera->status(), CameraSource::Status::authorized);
        QVideoSink sink;
        camera->setSink(&sink);
        camera->start();
        QTRY_COMPARE(camera->picture().size(), QSize(1280, 720));
        QCOMPARE(BarcodeReader::codeIn(camera->picture(), false), "3017620422003");

        const QTemporaryDir empty;
        // The status is settled by the folder's content before start(): one picture is enough for
        // authorized, none means restricted.
        QCOMPARE(CameraSource::make(empty.path())->status(), CameraSource::Status::restricted);
    }
};

QTEST_MAIN(tst_Camera)
#include "tst_Camera.moc"
