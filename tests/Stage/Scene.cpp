/*
 * Builds a window around a piece of QML and returns once it is active; QML that can't be created,
 * or a window that stays inactive, ends the program. On the offscreen platform a scene with full
 * movement gets its own animation driver, whose time runs ahead of the clock in even frames.
 */
#include "Scene.h"

#include "system/Storage/Settings.h"

#include <QAnimationDriver>
#include <QElapsedTimer>
#include <QGuiApplication>
#include <QQmlEngine>
#include <QQuickStyle>
#include <QTest>
#include <QTimer>

// Animations run ten times as fast, and pass through every frame however late the computer is.
class Scene::Haste : public QAnimationDriver
{
public:
    Haste()
    {
        connect(&m_frame, &QTimer::timeout, this, [this] {
            // Catches up frame by frame: after 5 ms the goal is 50, reached with four steps of 16.
            // advance() may end the last animation, hence isRunning().
            while (m_elapsed < 10 * m_time.elapsed() && isRunning()) {
                m_elapsed += 16;
                advance();
            }
        });
        connect(this, &QAnimationDriver::started, this, [this] {
            m_elapsed = 0;
            m_time.start();
            m_frame.start(1);
        });
        connect(this, &QAnimationDriver::stopped, &m_frame, &QTimer::stop);
        install();
    }

    qint64 elapsed() const override { return m_elapsed; }

private:
    QTimer m_frame;
    QElapsedTimer m_time;
    qint64 m_elapsed = 0;
};

Scene::Scene(const QByteArray &content, QSize size, Movement movement)
{
    // Elsewhere the window system gives the pace.
    if (movement == Movement::Full && QGuiApplication::platformName() == QLatin1StringView("offscreen"))
        m_haste = std::make_unique<Haste>();
    // Before the QML is created, so that its first bindings already find the chosen movement.
    Settings::useMemory();
    Settings::shared().set(QStringLiteral("reducedMotion"), movement == Movement::Reduced);
    QQuickStyle::setStyle(QStringLiteral("Basic"));
    m_view->engine()->addImportPath(QStringLiteral("qrc:/qt/qml"));
    QQmlComponent component(m_view->engine());
    component.setData("import QtQuick\nimport QtQuick.Controls.Basic\nimport DesignSystem\n"
                      "import TovuKoviUIKit\n" +
                          content,
                      {});
    QObject *root = component.create();
    if (!root)
        qFatal("%s", qPrintable(component.errorString()));
    m_view->setContent({}, nullptr, root);
    m_view->setResizeMode(QQuickView::SizeRootObjectToView);
    m_view->resize(size);
    m_view->show();
    m_view->requestActivate();
    if (!QTest::qWaitForWindowActive(m_view.get(), 15'000))
        qFatal("The window doesn't become active.");
}

// Defined here because the unique_ptr needs the complete Haste.
Scene::~Scene() = default;
