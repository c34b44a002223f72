#include "../Home/HomeStage.h"
#include "../TovuKoviUIKit/Scene.h"

#include "DesignSystem/Capture/QmlWarnings.h"
#include "DesignSystem/Capture/StillPicture.h"
#include "Onboarding/Flow/OnboardingCoordinatorViewModel.h"

#include <QDir>

using Flow = OnboardingCoordinatorViewModel;

// Every page of the questionnaire in windows of three kinds, drawn into the folder that NOMIVO_PICTURES names.
// NOMIVO_PAGES=Food,Plan draws these alone.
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
        const auto look = [&](const auto &self, const QQuickItem *item) -> void {
            if (!item->isVisible() || item->opacity() == 0)
                return;
            if (item->inherits("QQuickText") && !item->property("text").toString().isEmpty()) {
                const QRectF place = item->mapRectToScene(
                    QRectF(0, 0, item->property("contentWidth").toReal(), item->height()));
                const QRectF room = item->mapRectToScene(item->boundingRect());
                if (item->property("truncated").toBool() || place.width() > room.width() + 1 ||
                    room.left() < 0 || room.right() > window->width())
                    cut.append(item->property("text").toString());
            }
            for (const QQuickItem *child : item->childItems())
                self(self, child);
        };
        look(look, window->contentItem());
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

private Q_SLOTS:
    void showWholeTexts_data()
    {
        QTest::addColumn<int>("page");
        QTest::addColumn<int>("look");
        const QStringList wanted =
            qEnvironmentVariable("NOMIVO_PAGES").split(QLatin1Char(','), Qt::SkipEmptyParts);
        const QMetaEnum pages = QMetaEnum::fromType<Flow::Page>();
        for (int look = 0; look < 3; ++look) {
            for (int i = 0; i < pages.keyCount(); ++i) {
                const QString name = QString::fromLatin1(pages.key(i));
                const bool isThere =
                    QFile::exists(QStringLiteral(":/qt/qml/Nomivo/Onboarding/Pages/%1.qml")
                                      .arg(Flow::screen(Flow::Page(pages.value(i)))));
                if (isThere && (wanted.isEmpty() || wanted.contains(name)))
                    QTest::addRow("%s-%02d-%s", looks[look].name, i, pages.key(i)) << pages.value(i) << look;
            }
        }
    }
    void showWholeTexts()
    {
        QFETCH(int, page);
        QFETCH(int, look);
        const Look &seen = looks[look];
        QmlWarnings::watch();
        HomeStage stage;
        if (seen.language == QLatin1StringView("fr"))
            UserLocale::set(QLocale(QLocale::French, QLocale::France));
        Texts::install(QString::fromLatin1(seen.language));

        Flow flow(Flow::Onboarding, {Flow::Intro, Flow::Page(page), Flow::Plan});
        QVERIFY(flow.fillWithTestAnswers());
        QVERIFY(flow.answer(Flow::SmartWatch, {0}));
        if (page != Flow::Intro)
            flow.goToNextPage(Flow::Intro);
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
        scene.root()->setProperty("flow", QVariant::fromValue(&flow));
        draw(scene.window(), QString::fromLatin1(QTest::currentDataTag()));
        QCOMPARE(cutTexts(scene.window()), QStringList());
        QCOMPARE(QmlWarnings::count(), 0);
    }

private:
    static constexpr Look looks[] = {{"phone", {393, 852}, "en", false},
                                     {"small", {360, 600}, "fr", true},
                                     {"wide", {1280, 800}, "en", false}};
};

QTEST_MAIN(TestPages)
#include "tst_Pages.moc"
