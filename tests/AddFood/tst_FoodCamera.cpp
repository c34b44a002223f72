/*
 * Leads pictures through the camera screens, from a barcode or a photo to a draft, a logged food
 * or a message. What the camera sees is a picture file named in an environment variable, set
 * before the flow starts; other pictures are dropped on the window or chosen in a dialog. Barcodes
 * are looked up at the flow's own backend, photos at a second one whose answers are queued in the
 * order in which they will be asked for. cleanup() resets both variables, so each test starts
 * without a camera and without a photo service.
 */
#include "Flow.h"
#include "tests/system/PrintedCode.h"

#include "AddFood/Camera/FoodCamera.h"
#include "Services/FoodDatabase/NutritionInfosManager.h"

#include <QDir>
#include <QMimeData>
#include <QPromise>
#include <QTest>

// A meal from a camera: the code on a pack, or a photo. Pictures stand in for the webcam, and a second
// backend for the service that recognises photos.
class tst_FoodCamera : public QObject
{
    Q_OBJECT

    static constexpr auto scanning = "ResultConfirmation; method: AddFoodMethod.ScanBarcode";
    static constexpr auto photographing = "ResultConfirmation; method: AddFoodMethod.TakePhoto";
    static inline const QString camera = QStringLiteral("foodCamera");
    static inline const QString analysis = QStringLiteral("/functions/analyzeImage");
    const QTemporaryDir m_folder;

    // Each call overwrites the same file, so a path is good only until the next picture is
    // written. The folder lasts as long as the test object.
    QString file(const QImage &picture)
    {
        const QString path = m_folder.filePath("seen.png");
        picture.save(path);
        return path;
    }
    void see(const QImage &picture) { qputenv("NOMIVO_CAMERA", file(picture).toUtf8()); }
    // A drag has to enter the window before it can be dropped there. sendEvent delivers at once,
    // so the data on the stack outlives both events.
    static void drop(Flow &flow, const QString &path)
    {
        QMimeData data;
        data.setUrls({QUrl::fromLocalFile(path)});
        const QPoint place(200, 400);
        QDragEnterEvent enter(place, Qt::CopyAction, &data, Qt::LeftButton, {});
        QCoreApplication::sendEvent(flow.window(), &enter);
        QDropEvent event(place, Qt::CopyAction, &data, Qt::LeftButton, {});
        QCoreApplication::sendEvent(flow.window(), &event);
    }

private Q_SLOTS:
    // Runs after each test, also after a failed one. The path leads to no picture, which the
    // screens take for a missing camera.
    void cleanup()
    {
        qputenv("NOMIVO_CAMERA", "/no/camera");
        qunsetenv("NOMIVO_ANALYSIS_URL");
    }
    // Qt Test calls cleanup() only after a test, so the first one needs this to start from the
    // same state.
    void initTestCase() { cleanup(); }

    void codeOnAPack()
    {
        see(printedCode("3017620422003"));
        Flow flow(scanning, camera);
        // The pack stays in view while it is looked up, but it is read once.
        QPromise<void> answer;
        // Holds the lookup open while the pack stays in front of the camera.
        flow.backend->disturbances().add(Flow::searchPath, {.until = answer.future()});
        flow.await("lookingUp");
        // Time for the camera to see the same code again. A second reading would show as a third
        // search or a second draft below.
        QTest::qWait(300);
        answer.finish();
        flow.await("review");
        QCOMPARE(flow.drafts().drafts()->size(), 1u);
        QCOMPARE(flow.searches(), 2); // what it is, and the food
        QVERIFY(flow.reads("Chocolate hazelnut spread"));
        flow.click("logToJournal");
        QTRY_COMPARE(flow.lunch(Flow::today).size(), 1u);
    }

    void unknownProduct()
    {
        see(printedCode("301762042299"));
        Flow flow(scanning, camera);
        flow.await("lookupMessage");
        QVERIFY(flow.reads("This product isn’t known yet"));
        // "Scan another one": it is read again.
        flow.click("secondary");
        // An unknown code costs one search, as there is no food to ask for afterwards. The second
        // search therefore comes from the second scan.
        QTRY_COMPARE(flow.searches(), 2);
        // No photo can be recognised here, so words are offered.
        flow.click("primary");
        flow.await("description");
        flow.type("a slice of toast");
        flow.click("continue");
        flow.await("review");
        QCOMPARE(flow.drafts().drafts()->size(), 1u);
    }

    void noAnswer_data()
    {
        QTest::addColumn<int>("status");
        QTest::addColumn<QByteArray>("answer");
        QTest::newRow("error of the service") << 500 << QByteArray();
        QTest::newRow("not what was asked for") << 200 << QByteArray("<html>");
    }
    void noAnswer()
    {
        QFETCH(const int, status);
        QFETCH(const QByteArray, answer);
        see(printedCode("3017620422003"));
        Flow flow(scanning, "close");
        // Only the first lookup is spoiled. The primary button repeats it without a new scan being
        // asked for, and this time it is answered.
        flow.backend->disturbances().add(Flow::searchPath, {.instead = BackendAnswer{status, answer}});
        flow.await("lookupMessage");
        QVERIFY(flow.reads("Search is not available right now"));
        flow.click("primary");
        flow.await("review");
        QCOMPARE(flow.drafts().drafts()->size(), 1u);
    }

    void serviceIsKilled()
    {
        see(printedCode("3017620422003"));
        Flow flow(scanning, "close");
        // The lookup stays open, so the backend disappears in the middle of it. The message must
        // be the same as for an error that the service reports.
        flow.backend->disturbances().add(Flow::searchPath, {.silent = true});
        flow.await("lookingUp");
        flow.backend.reset();
        flow.await("lookupMessage");
        QVERIFY(flow.reads("Search is not available right now"));
        flow.backend = LocalBackend::startForThisProcess({});
        flow.click("primary");
        flow.await("review");
        QCOMPARE(flow.drafts().drafts()->size(), 1u);
    }

    // Straight to a meal, where a late answer would be in the diary at once.
    void cancelled()
    {
        see(printedCode("3017620422003"));
        Flow flow(
            "StraightToMeal; mealType: 1; day: new Date(2026, 5, 16); method: AddFoodMethod.ScanBarcode",
            "close");
        QPromise<void> answer;
        flow.backend->disturbances().add(Flow::searchPath, {.until = answer.future()});
        flow.await("lookingUp");
        // The lookup has to have reached the backend before the flow is left; otherwise there
        // would be no late answer to ignore.
        QTRY_COMPARE(flow.searches(), 1);
        flow.press(Qt::Key_Escape, 2);
        QTRY_COMPARE(flow.closings(), 1);
        answer.finish();
        // What the code is and then its food: both would be answered before these.
        for (const char *food : {"09003", "09040"}) {
            const auto later = NutritionInfosManager::shared().food(QString::fromLatin1(food));
            QTRY_VERIFY(later.isFinished());
        }
        // One search for the code and two for the foods asked for here make three. A fourth would
        // mean that the abandoned lookup had gone on to fetch its food.
        QCOMPARE(flow.searches(), 3); // nobody asked for the food any more
        QVERIFY(flow.lunch().empty());
    }

    // A picture can be dropped although there is no camera. Each result is awaited before the next
    // drop, because the pictures share one file. The messages tell a picture without a code from a
    // file that can't be read.
    void pictureFromDisk()
    {
        Flow flow(scanning, camera);
        QVERIFY(flow.reads("No camera found"));
        QImage wall(400, 400, QImage::Format_RGB32);
        wall.fill(Qt::gray);
        drop(flow, file(wall));
        QTRY_VERIFY(flow.reads("No barcode found in this picture. Try a sharper one, taken from the front."));
        drop(flow, "/no/picture.png");
        QTRY_VERIFY(flow.reads(qtTrId("picture_unreadable")));
        // The code lies on its side here and still has to be read.
        drop(flow, file(printedCode("3017620422003").transformed(QTransform().rotate(90))));
        flow.await("review");
        QCOMPARE(flow.drafts().drafts()->size(), 1u);
    }

    void dialogForPictures()
    {
        // Saving doesn't create folders, so the one for pictures has to exist first.
        QDir().mkpath(QDir::homePath() + "/Pictures");
        QVERIFY(printedCode("3017620422003").save(QDir::homePath() + "/Pictures/pack.png"));
        Flow flow(scanning, camera);
        flow.click("choosePicture");
        QTRY_VERIFY(flow.reads("pack.png"));
        flow.click("file");
        flow.await("review");
    }

    // Six answers are queued and used up in turn: an error, no food, the salad, the pancakes, a
    // salad with a larger portion, and the first salad again. The picture remains the same all
    // along; only the answers differ.
    void photoOfAMeal()
    {
        see(printedCode("3017620422003"));
        LocalBackend service({});
        // The first serving, with 90 calories, is the one that gets logged. The portion with 297
        // is merely on offer.
        const QByteArray food =
            R"({"food_id":"plate-1","food_name":"Salad","food_type":"Generic","servings":{"serving":
            [{"measurement_description":"serving","metric_serving_amount":"200","metric_serving_unit":"g","calories":"90"},
            {"measurement_description":"portion","calories":"297"}]}})";
        service.disturbances().add(analysis, {.instead = BackendAnswer{503}});
        service.disturbances().add(
            analysis,
            {.instead = BackendAnswer{200, R"({"result":{"success":false,"errorKey":"image_not_food"}})"}});
        // Whatever it is, this service calls it "plate-1".
        const QByteArray other = QByteArray(food).replace("Salad", "Pancakes").replace("\"90\"", "600");
        // Only the portion that isn't chosen changes, from 297 to 412. Name, id and logged
        // calories are those of the first salad.
        const QByteArray larger = QByteArray(food).replace("297", "412");
        for (const QByteArray &seen : {food, other, larger, food}) {
            service.disturbances().add(
                analysis,
                {.instead = BackendAnswer{200, R"({"result":{"success":true,"food":)" + seen + "}}"}});
        }
        // The address has no closing slash here, while tst_DescribeFood writes one; the requests
        // arrive either way.
        qputenv("NOMIVO_ANALYSIS_URL", service.address().toString().toUtf8() + "/functions");

        Flow flow(photographing, camera);
        // A code in view is of no interest now.
        flow.click("takePhoto");
        flow.await("primary");
        QVERIFY(flow.reads("No answer this time"));
        flow.click("primary");
        QTRY_VERIFY(flow.reads("No food in this photo"));
        flow.click("primary");
        flow.awaitEnd("foodAnalysis");
        flow.click("takePhoto");
        flow.await("review");
        QVERIFY(flow.reads("Salad"));
        QCOMPARE(flow.drafts().drafts()->size(), 1u);
        // The error, the photo without food and the salad make three requests. The flow's own
        // backend isn't searched, so neither the barcode in view nor the recognised food is looked
        // up there.
        QCOMPARE(service.disturbances().requests(analysis), 3);
        QCOMPARE(flow.searches(), 0);

        // Each further photo adds a draft of its own, even when the service gives it a known id.
        for (const size_t count : {2, 3, 4}) {
            flow.click("review/addFood");
            flow.click("takePhoto");
            flow.await(camera);
            flow.click("foodCamera/takePhoto");
            QTRY_COMPARE(flow.drafts().drafts()->size(), count);
            flow.awaitEnd(camera);
        }
        flow.click("logToJournal");
        QTRY_COMPARE(flow.lunch(Flow::today).size(), 3u);
        // Four drafts become three entries. The first and the last salad are alike in everything
        // and add up to 2 × 90 = 180. The pancakes share only the id and stay apart with 600, and
        // so does the salad with the larger portion, with its own 90.
        QCOMPARE(flow.lunch(Flow::today).at(0).totalCalories(), 180.);
        QCOMPARE(flow.lunch(Flow::today).at(1).totalCalories(), 600.);
        QCOMPARE(flow.lunch(Flow::today).at(2).totalCalories(), 90.);
    }

    // A picture that is all length, more energy than there can be, and a list that nobody reads.
    void beyondAllMeasure()
    {
        LocalBackend service({});
        // Queues one answer whose food has the same serving as many times as asked for. Each copy
        // ends in a comma, and chopped(1) takes off the last one to keep the JSON valid.
        const auto answer = [&](const char *calories, int servings) {
            const QByteArray serving =
                QByteArray(R"({"measurement_description":"bowl","calories":"%1"},)").replace("%1", calories);
            QByteArray food =
                R"({"food_id":"1","food_name":"Soup","food_type":"Generic","servings":{"serving":[%1]}})";
            food.replace("%1", serving.repeated(servings).chopped(1));
            service.disturbances().add(
                analysis,
                {.instead = BackendAnswer{200, R"({"result":{"success":true,"food":)" + food + "}}"}});
        };
        // A number that can be parsed but is no possible energy: the answer is refused like an
        // unreadable one, and no draft is made.
        answer("1e308", 1);
        // Meant for the second try. Of the 20,000 servings the draft keeps 100.
        answer("90", 20'000);
        qputenv("NOMIVO_ANALYSIS_URL", service.address().toString().toUtf8() + "/functions");

        Flow flow(photographing, camera);
        // One pixel wide and 60,000 high. It must still get as far as the service, since both
        // queued answers are needed for what follows.
        QImage line(1, 60'000, QImage::Format_RGB32);
        line.fill(Qt::gray);
        drop(flow, file(line));
        flow.await("primary");
        QVERIFY(flow.reads("No answer this time"));
        QVERIFY(flow.drafts().drafts()->empty());
        flow.click("primary");
        flow.await("review");
        QCOMPARE(flow.drafts().drafts()->at(0).offeredServings().size(), 100);
    }

    // A camera is there, but no address for photos is set. The screen says so and leaves the
    // camera off, and a dropped picture isn't sent anywhere either; the search is the way on.
    void withoutAService()
    {
        see(printedCode("3017620422003"));
        Flow flow(photographing, camera);
        // NotDetermined below means that the camera wasn't even asked for, although see() has
        // provided a picture for it.
        QVERIFY(flow.reads("Photos aren’t set up yet"));
        // The lamp of a webcam stays dark.
        QCOMPARE(flow.find(camera)->findChild<FoodCamera *>()->status(), FoodCamera::NotDetermined);
        drop(flow, file(printedCode("3017620422003")));
        flow.click("searchInstead");
        flow.await("searchField");
        QCOMPARE(flow.backend->disturbances().requests(analysis), 0);
    }
};

QTEST_MAIN(tst_FoodCamera)
#include "tst_FoodCamera.moc"
