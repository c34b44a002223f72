/*
 * Plays a user who works the program through its window: a method stands for one thing somebody
 * does and is made of the clicks, key presses and waits of Stage. The ways of adding food share
 * beginsToAdd(), and a search, a description or a run ends by waiting until its input is gone, so
 * the next action meets a settled screen. World supplies what lies outside the program, a camera
 * picture and a photo service on a local server.
 */
#pragma once

#include "tests/Stage/Stage.h"
#include "tests/system/PrintedCode.h"

#include "Onboarding/Flow/OnboardingCoordinatorViewModel.h"
#include "backend/Server/LocalBackend.h"

#include <QTest>

// Somebody who uses the program day by day: what they do, as they do it. A webcam sees what they hold into
// it, and a service knows what is on their photos.
class Person : public Stage
{
public:
    // World is made as an argument because base classes are built before members. Made in the
    // initializer of m_world, it would come after Stage, and so would the environment variables it
    // sets.
    explicit Person(const QDateTime &firstStart) : Person(firstStart, std::make_unique<World>()) {}

    using Page = OnboardingCoordinatorViewModel::Page;
    // What they say to some questions; to the others the first answer.
    void answersTheQuestions(const std::map<int, std::function<void()>> &answers)
    {
        // With -1 any page passes as the first one; after that each round waits for a page other
        // than the one just answered. Nothing is pressed on the plan itself.
        for (int page = awaitPage(-1); page != Page::Plan; page = awaitPage(page)) {
            if (const auto answer = answers.find(page); answer != answers.end())
                answer->second();
            // Up to three times Return, each followed by agreeing to a popup if one shows. The
            // loop stops once the page has changed, or Return would answer the next question as
            // well.
            for (int i = 0; i < 3 && this->page() == page; ++i) {
                press(Qt::Key_Return);
                for (const char *yes : {"popupConfirm", "allow"}) {
                    if (sees(yes))
                        click(yes);
                }
            }
        }
    }
    // On a ruler.
    void chooses(const QString &figure)
    {
        type(figure);
        press(Qt::Key_Return); // the end of typing
    }
    void startsWithThePlan()
    {
        click("continue"); // Enter counts once the plan could be read
        await("calories");
    }

    void searches(const char *meal, const QString &words, const QString &amount)
    {
        beginsToAdd(meal, "searchFood", "searchField");
        type(words);
        click("searchResults/select");
        await("quantityEditor");
        type(amount);
        click("confirmQuantity");
        click("addSelected");
        awaitEnd("searchField");
    }
    void holdsAPackIntoTheCamera(const char *meal) { beginsToAdd(meal, "scanBarcode", nullptr); }
    void takesAPhoto(const char *meal)
    {
        beginsToAdd(meal, "takePhoto", "foodCamera");
        click("foodCamera/takePhoto");
    }
    void describes(const char *meal, const QString &words)
    {
        beginsToAdd(meal, "describeFood", "description");
        type(words);
        click("continue");
        awaitEnd("description");
    }
    void runs(const QString &minutes)
    {
        click("activity/add");
        click("running");
        await("duration");
        type(minutes);
        click("add");
        awaitEnd("duration");
    }

    // Until it can be read there.
    void verifySays(const char *where, const QString &words, const Place &place = Place::current())
    {
        // Polls, so callers needn't wait first. A failure is booked on `place`, and qFail()
        // returns: the steps after it still run.
        if (!awaitThat([&] { return text(where).contains(words); }))
            QTest::qFail(qPrintable(QStringLiteral("\"%1\" says \"%2\" and not \"%3\".")
                                        .arg(QLatin1StringView(where), text(where), words)),
                         place.file_name(), int(place.line()));
    }
    // Opens a sheet, looks at it, and closes it.
    void lookAt(const char *button, const char *sheet, const std::function<void()> &look)
    {
        click(button);
        await(sheet);
        look();
        press(Qt::Key_Escape);
        // Calls can be nested, because the inner sheet is gone before Escape is pressed for the
        // outer one.
        awaitEnd(sheet);
    }

private:
    struct World
    {
        World()
        {
            const QString pack = folder.filePath("pack.png");
            printedCode("3017620422003").save(pack);
            qputenv("NOMIVO_CAMERA", pack.toUtf8());
            const QByteArray salad =
                R"({"food_id":"plate-1","food_name":"Chicken salad","food_type":"Generic","servings":{"serving":[
                {"measurement_description":"serving","metric_serving_amount":"230","metric_serving_unit":"g",
                "calories":"287.4","protein":"21.35","carbohydrate":"12.45","fat":"16.55"}]}})";
            // Whatever the photo shows, the answer is this salad. The two braces at the end close
            // "result" and the outermost object.
            photos.disturbances().add(
                "/functions/analyzeImage",
                {.instead = BackendAnswer{200, R"({"result":{"success":true,"food":)" + salad + "}}"}});
            qputenv("NOMIVO_ANALYSIS_URL", photos.address().toString().toUtf8() + "/functions");
        }
        QTemporaryDir folder;
        LocalBackend photos{{}};
    };

    Person(const QDateTime &firstStart, std::unique_ptr<World> world)
        : Stage({.now = firstStart, .isFirstStart = true}), m_world(std::move(world))
    {
        open();
    }

    // The page of the questionnaire on which the keyboard stands.
    int page() const
    {
        // The focus may lie in a child of the page, so this climbs the parents up to the item
        // named "page". Without focus, or outside a page, the answer is -1, which awaitPage()
        // takes as not there yet.
        const QQuickItem *item = window()->activeFocusItem();
        while (item && item->objectName() != "page")
            item = item->parentItem();
        return item ? item->property("value").toInt() : -1;
    }
    int awaitPage(int before)
    {
        if (!awaitThat([&] { return page() >= 0 && page() != before; }))
            qFatal("The questionnaire stays on page %d.", before);
        return page();
    }
    void beginsToAdd(const char *meal, const char *way, const char *first)
    {
        click(QLatin1StringView(meal) + "/addFood");
        click(way);
        if (first)
            await(first);
    }

    const std::unique_ptr<World> m_world;
};
