#include "../Home/HomeStage.h"
#include "../TovuKoviUIKit/Scene.h"

#include "DesignSystem/Capture/QmlWarnings.h"
#include "DesignSystem/Capture/StillPicture.h"
#include "Onboarding/Flow/OnboardingCoordinatorViewModel.h"

#include <QDir>

using Flow = OnboardingCoordinatorViewModel;

// Every page of the questionnaire in windows of three kinds, drawn into the folder that NOMIVO_PICTURES
// names. NOMIVO_PAGES=Food,Plan draws these alone.
class TestPages : public QObject
{
    Q_OBJECT

    struct Look
    {
        const char *name;
        QSize size;
        const char *language;
        bool isDark;
    };

    // Texts that a person can't read whole.
    static QStringList cutTexts(const QQuickWindow *window)
    {
        QStringList cut;
        const auto look = [&](const auto &self, const QQuickItem *item, const QRectF &seen) -> void {
            // Rulers reach past the edge on purpose.
            if (!item->isVisible() || item->opacity() == 0 || item->inherits("RulerScroller"))
                return;
            if (item->inherits("QQuickText") && !item->property("text").toString().isEmpty()) {
                const QRectF place = item->mapRectToScene(
                    QRectF(0, 0, item->property("contentWidth").toReal(), item->height()));
                const QRectF room = item->mapRectToScene(item->boundingRect());
                const bool isBeside =
                    room.right() <= seen.left() || room.left() >= seen.right(); // another page
                if (item->property("truncated").toBool() || place.width() > room.width() + 1 ||
                    (!isBeside && (room.left() < 0 || room.right() > window->width())))
                    cut.append(item->property("text").toString());
            }
            const QRectF left = item->clip() ? item->mapRectToScene(item->boundingRect()) : seen;
            for (const QQuickItem *child : item->childItems())
                self(self, child, left);
        };
        look(look, window->contentItem(), window->contentItem()->boundingRect());
        return cut;
    }

    static void draw(QQuickWindow *window, const QString &name)
    {
        StillPicture camera;
        QImage picture;
        camera.take(window, [&](const QImage &taken) { picture = taken; });
        QTRY_VERIFY_WITH_TIMEOUT(!picture.isNull(), 20000);
        const QString folder = qEnvironmentVariable("NOMIVO_PICTURES");
        if (!folder.isEmpty()) {
            QDir().mkpath(folder);
            picture.save(folder + QLatin1Char('/') + name + QStringLiteral(".png"));
        }
    }

    static QList<Flow::Page> pages()
    {
        const QStringList wanted =
            qEnvironmentVariable("NOMIVO_PAGES").split(QLatin1Char(','), Qt::SkipEmptyParts);
        const QMetaEnum all = QMetaEnum::fromType<Flow::Page>();
        QList<Flow::Page> pages;
        for (int i = 0; i < all.keyCount(); ++i) {
            const auto page = Flow::Page(all.value(i));
            const QString file = QStringLiteral(":/qt/qml/Nomivo/Onboarding/Pages/") + Flow::screen(page);
            if (QFile::exists(file + QStringLiteral(".qml")) &&
                (wanted.isEmpty() || wanted.contains(QLatin1StringView(all.key(i)))))
                pages.append(page);
        }
        return pages;
    }

private Q_SLOTS:
    void showWholeTexts_data()
    {
        QTest::addColumn<int>("look");
        for (size_t i = 0; i < std::size(looks); ++i)
            QTest::newRow(looks[i].name) << int(i);
    }
    void showWholeTexts()
    {
        QFETCH(int, look);
        const Look &seen = looks[look];
        const int warnings = QmlWarnings::count();
        HomeStage stage;
        if (seen.language == QLatin1StringView("fr"))
            UserLocale::set(QLocale(QLocale::French, QLocale::France));
        Texts::install(QString::fromLatin1(seen.language));

        Scene scene(R"(import Nomivo.Onboarding
            Item {
                property OnboardingCoordinatorViewModel flow
                property string appearance
                onAppearanceChanged: Theme.appearance = appearance
                Loader {
                    anchors.fill: parent
                    focus: true
                    active: parent.flow
                    sourceComponent: OnboardingCoordinatorView { viewModel: parent.parent.flow }
                }
                ToastHost { }
                Component.onCompleted: Motion.reduced = true
            })",
                    seen.size);
        scene.root()->setProperty("appearance", seen.isDark ? "dark" : "light");
        QStringList cut;
        for (const Flow::Page page : pages()) {
            Flow flow(Flow::Onboarding, {Flow::Intro, page, Flow::Plan});
            QVERIFY(flow.fillWithTestAnswers());
            QVERIFY(flow.answer(Flow::SmartWatch, {0}));
            if (page != Flow::Intro)
                flow.goToNextPage(Flow::Intro);
            scene.root()->setProperty("flow", QVariant::fromValue(&flow));
            const QString name = QLatin1StringView(QMetaEnum::fromType<Flow::Page>().valueToKey(page));
            draw(scene.window(), QStringLiteral("%1-%2-%3")
                                     .arg(QLatin1StringView(seen.name))
                                     .arg(page, 2, 10, QLatin1Char('0'))
                                     .arg(name));
            for (const QString &text : cutTexts(scene.window()))
                cut.append(name + QStringLiteral(": ") + text);
            scene.root()->setProperty("flow", QVariant::fromValue<Flow *>(nullptr));
        }
        QVERIFY2(cut.isEmpty(), qPrintable(cut.join(QLatin1Char('\n'))));
        QCOMPARE(QmlWarnings::count(), warnings);
    }
    void initTestCase() { QmlWarnings::watch(); }

private:
    static constexpr Look looks[] = {{"phone", {393, 852}, "en", false},
                                     {"small", {360, 600}, "fr", true},
                                     {"wide", {1280, 800}, "en", false}};
};

QTEST_MAIN(TestPages)
#include "tst_Pages.moc"
