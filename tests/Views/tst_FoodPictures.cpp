/*
 * Checks which pictures a food image shows, where they may come from and how they are drawn.
 * Requests are answered in the process by a handler that initTestCase installs before the other
 * tests, and m_asked keeps their paths across all tests, so a test compares its last entry or its
 * growth and not its total. Loading goes through a fresh Scene for each address, while drawing
 * hands bytes straight to PictureLoader::draw and looks at single pixels.
 */
#include "../Stage/Scene.h"

#include "Views/PictureLoader.h"
#include "system/Storage/AppPaths.h"

#include <QBuffer>
#include <QPainter>

// Pictures of foods, from a small server that counts what it is asked for.
class tst_FoodPictures : public QObject
{
    Q_OBJECT

    QStringList m_asked;

    static QByteArray file(QSize size, const char *format = "PNG")
    {
        QImage image(size, QImage::Format_RGB32);
        image.fill(Qt::red);
        QBuffer buffer;
        buffer.open(QIODevice::WriteOnly);
        image.save(&buffer, format);
        return buffer.data();
    }
    // Notes the path before it answers. Paths under /food bring a red picture twice as wide as
    // high; /missing fails by its status, and /text by its content although its status is 200.
    HttpResponse answer(const QString &path)
    {
        m_asked.append(path);
        return {
            path == "/missing" ? 404 : 200, path.startsWith("/food") ? file({200, 100}) : "no picture", {}};
    }
    // Shows the picture and answers whether it came, once that is settled.
    static bool comes(const QString &address)
    {
        Scene scene("import Nomivo.Views\nItem { FoodImageView { objectName: \"food\"; imageUrl: \"" +
                    address.toUtf8() + "\"; emoji: \"🥑\" } }");
        const auto children = scene.find(QStringLiteral("food"))->childItems();
        const QQuickItem *photo = children.constFirst();
        // Status 2 counts as still in between. Three seconds without leaving it end the whole run,
        // so a load that hangs can't pass for a picture that isn't there.
        if (!QTest::qWaitFor([photo] { return photo->property("status").toInt() != 2; }, 3000))
            qFatal("The picture stays in between.");
        return photo->property("there").toBool();
    }

private Q_SLOTS:
    void initTestCase()
    {
        // Without scheme and host, but fully encoded, the first address is noted as
        // /food/1.png?size=2&name=caf%C3%A9.
        HttpClient::answerOwnHost([this](const HttpRequest &request) {
            return QtFuture::makeReadyFuture(HttpResult(answer(
                request.url.toString(QUrl::RemoveScheme | QUrl::RemoveAuthority | QUrl::FullyEncoded))));
        });
    }

    void showsWhatThereIs_data()
    {
        QTest::addColumn<QString>("address");
        QTest::addColumn<bool>("there");
        QTest::newRow("a picture") << "http://nomivo.invalid/food/1.png?size=2&name=caf%C3%A9" << true;
        QTest::newRow("missing") << "http://nomivo.invalid/missing" << false;
        QTest::newRow("no picture") << "http://nomivo.invalid/text" << false;
        QTest::newRow("none") << "" << false;
    }
    void showsWhatThereIs()
    {
        QFETCH(QString, address);
        QTEST(comes(address), "there");
        // Shows that query and encoding reached the server unchanged. An empty address is left
        // out, since it has no request of its own to compare.
        if (!address.isEmpty())
            QVERIFY(address.endsWith(m_asked.constLast()));
    }

    void staysOnDisk()
    {
        const QString address = QStringLiteral("http://nomivo.invalid/food/kept.png");
        QVERIFY(comes(address));
        // Counted after the first showing, so it doesn't matter whether that one had to ask; the
        // second must not.
        const qsizetype asked = m_asked.size();
        QVERIFY(comes(address)); // to another engine, which knows nothing
        QCOMPARE(m_asked.size(), asked);
    }

    void readsNoFilesButItsOwn()
    {
        const QTemporaryDir elsewhere;
        const QString own = AppPaths::caches();
        for (const QString &folder : {elsewhere.path(), own}) {
            QFile local(folder + QStringLiteral("/a.png"));
            QVERIFY(local.open(QIODevice::WriteOnly));
            local.write(file({50, 50}));
            local.close();
            QCOMPARE(comes(QUrl::fromLocalFile(local.fileName()).toString()), folder == own);
        }
        // Begins with the folder for caches but climbs out of it again by way of "..", so
        // comparing the start of the path isn't enough. The file must exist, or its absence would
        // explain the refusal.
        const QString around =
            own + u'/' + QDir(own).relativeFilePath(elsewhere.filePath(QStringLiteral("a.png")));
        QVERIFY(QFile::exists(around));
        QVERIFY(!comes(QStringLiteral("file://") + around));
    }

    void isDrawnToSize()
    {
        // Padding and radius are shares of the size: 8/56 of 112 leaves 16 pixels on each side.
        // The 200 by 100 picture then fits into 80 by 40, in rows 36 to 76, so row 30 is white and
        // column 18 is already red.
        PictureRequest request{.address = {}, .size = {112, 112}, .padding = 8.0 / 56, .radius = 12.0 / 56};
        const QImage whole = PictureLoader::draw(file({200, 100}), request);
        QCOMPARE(whole.size(), QSize(112, 112));
        QCOMPARE(whole.pixelColor(0, 0).alpha(), 0); // round corners
        QCOMPARE(whole.pixelColor(56, 4), QColor(Qt::white));
        QCOMPARE(whole.pixelColor(56, 30), QColor(Qt::white)); // not cropped
        QCOMPARE(whole.pixelColor(56, 56), QColor(Qt::red));
        QCOMPARE(whole.pixelColor(18, 56), QColor(Qt::red));

        request.fills = true;
        request.padding = 0;
        const QImage filled = PictureLoader::draw(file({200, 100}), request);
        // Fitted in, the picture would begin at row 28; red in row 2 shows that it is cropped to
        // cover the square.
        QCOMPARE(filled.pixelColor(56, 2), QColor(Qt::red));
        QCOMPARE(filled.pixelColor(0, 0).alpha(), 0);

        // One with a palette, as many small pictures have, is as smooth as any other.
        QImage stripes(QSize(224, 224), QImage::Format_Indexed8);
        // Black and white rows take turns, and 224 rows become 112. Averaging two of them gives
        // about 127, while picking one would give 0 or 255.
        stripes.setColorTable({qRgb(0, 0, 0), qRgb(255, 255, 255)});
        for (int y = 0; y < stripes.height(); ++y)
            std::fill_n(stripes.scanLine(y), stripes.width(), uchar(y % 2));
        QBuffer buffer;
        buffer.open(QIODevice::WriteOnly);
        stripes.save(&buffer, "PNG");
        const int gray = PictureLoader::draw(buffer.data(), request).pixelColor(56, 56).red();
        QVERIFY(gray > 100 && gray < 155);

        // A mere line still shows, without the gigabytes that all of it would take at this size. What is far
        // too large is refused before it is read.
        const QImage line = PictureLoader::draw(file({1, 60'000}), request);
        // At a width of 112 the whole line would be 6,720,000 pixels high, about 3 GB at four
        // bytes each.
        QCOMPARE(line.pixelColor(56, 2), QColor(Qt::red));
        request.size.setHeight(0);
        // No height limits the result now, so the drawing itself has to keep it below 5000 rows.
        QVERIFY(PictureLoader::draw(file({1, 60'000}), request).height() < 5000);
        QVERIFY(PictureLoader::draw(file({9000, 9000}, "BMP"), request).isNull());
    }
};

QTEST_MAIN(tst_FoodPictures)
#include "tst_FoodPictures.moc"
